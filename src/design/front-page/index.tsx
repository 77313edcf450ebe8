import {memo} from 'react'
import {LoadFailed} from '@/components/common/load-failed'
import {PageUnavailable} from '@/design/engine/page-unavailable'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {useHasBeen} from '@/hooks/use-has-been'
import {useRouteParams} from '@/hooks/use-route-params'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {DesignPage} from '../page'
import type {DesignPageProps} from '../page'
import {Shapes} from './shapes'

type Props = Pick<DesignPageProps, 'path' | 'scope' | 'currentPageName' | 'onDrawn' | 'onRetry'>

const loading = <Shapes />

/** The first page of a site, as a tab shows it. */
export const FrontPage = memo(function FrontPage(page: Props) {
  const {url} = useCurrentRoute()
  const preview = useRouteParams()._pre_ === '1'
  // Below a page that a link has opened, this page waits, and leaves network and processor to the other one.
  const wasShown = useHasBeen(useIsScreenShownDeferred())
  if (!wasShown) return loading
  return (
    <DesignPage
      {...page}
      {...{loading, preview}}
      isFront
      currentUrl={url}
      failed={(retry, error) => (retry ? <LoadFailed error={error} onRetry={retry} /> : <PageUnavailable />)}
    />
  )
})
