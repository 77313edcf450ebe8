import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `tab`: "all", "unfinished" or "finished". */
    DistributionOrders: {tab?: string; keyword?: string}
  }
}

export default function DistributionOrders() {
  return (
    <PageContainer title={t('distribution.order.title')}>
      <NoData />
    </PageContainer>
  )
}
