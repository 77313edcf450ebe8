import type {DesignWidgetProps} from '@/design/engine/types'
import {Toast} from '@/kit/toast'

/** The gallery's own margins, for a widget that works out its width. */
export const galleryMargins = {marginLeft: '12px', marginRight: '12px'}

export const demoProps = <Settings, Data = never>(
  designContext: DesignWidgetProps<Settings>['designContext'],
  data?: Data,
): DesignWidgetProps<Settings, Data> => ({
  id: 'demo',
  designContext,
  serviceDatas: {_DATA_: data},
  gotoPage: (link) => void Toast.info(link),
})
