import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionCustomer: {
      /** Part of the distributor's note. */
      keyword?: string
      /** "direct", "indirect" or "all". */
      tab?: string
      pageSize?: number
    }
    DistributionCustomeSearch: RouteParams['DistributionCustomer']
  }
}

export default function Customers() {
  return (
    <PageContainer title={t('distribution.customer.title')}>
      <NoData />
    </PageContainer>
  )
}
