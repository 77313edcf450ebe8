/*
 * Draws the first tab of the mall for staff: search row and quota on top, and below them the
 * designed page of the site, an error with a retry, a loading state or a notice.
 */
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {pageLoading} from '@/design/engine/page-view'
import {DesignPage} from '@/design/page'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {MallHead} from '@/pages/employee/shared/mall-head'
import {t} from '@/services/intl'
import {QuotaCard} from './quota-card'
import {PATH, SCOPE, useInHouseSite} from './use-in-house-site'

export function MallHome() {
  const {hasSite, isError, error, isPending, retry} = useInHouseSite()
  const {url} = useCurrentRoute()
  const title = t('user.home.service.staffMall')
  // The site is tested first, so a page that can be shown stays even if a later lookup fails or is
  // still running.
  return (
    <>
      <MallHead from="internal" />
      <QuotaCard />
      {hasSite ? (
        <DesignPage path={PATH} scope={SCOPE} currentUrl={url} currentPageName={title} />
      ) : isError ? (
        <LoadFailed error={error} onRetry={retry} />
      ) : isPending ? (
        pageLoading
      ) : (
        <NoData kind="shops" text={t('employee.mall.notHere')} hint={t('employee.mall.elsewhere')} />
      )}
    </>
  )
}
