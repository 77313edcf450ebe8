import type {ComponentType} from 'react'
import {useVisitReports} from '@/components/common/page-container/page-view'
import {useCurrentRoute} from '@/hooks/use-current-route'

/** `PageContainer` reports each visit under the page's title. This reports the visit under the route's name too. */
export const withPageViewTracking = <Props extends object>(Page: ComponentType<Props>) =>
  function TrackedPage(props: Props) {
    const {routeName = '', params} = useCurrentRoute()
    const {itemId = ''} = (params ?? {}) as {itemId?: number | string}
    useVisitReports(routeName, String(itemId))
    return <Page {...props} />
  }
