import type {ComponentType} from 'react'
import {useVisitReports} from '@/components/common/page-container/page-view'
import {useCurrentRoute} from '@/hooks/use-current-route'

/** Reports each visit to the page under its route's name too, beside the title that its container reports. */
export const withPageViewTracking = <Props extends object>(Page: ComponentType<Props>) =>
  function TrackedPage(props: Props) {
    const {routeName = '', params} = useCurrentRoute()
    const {itemId = ''} = (params ?? {}) as {itemId?: number | string}
    useVisitReports(routeName, String(itemId))
    return <Page {...props} />
  }
