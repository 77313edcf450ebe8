import type {DesignWidgetProps} from '@/design/engine/types'
import {Toast} from '@/kit/toast'

/** For a widget in the gallery, where no page stands around it. */
export const demoProps = <Settings, Data = never>(
  designContext: DesignWidgetProps<Settings>['designContext'],
  data?: Data,
): DesignWidgetProps<Settings, Data> => ({
  id: 'demo',
  designContext,
  serviceDatas: {_DATA_: data},
  gotoPage: (link) => void Toast.info(link),
})
