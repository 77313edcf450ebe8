import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    InternalPurchase: {
      tabIndex?: number
      /** Of the orders: which ones show first, and how many a page. */
      tab?: string
      pageSize?: number
    }
  }
}

export default function StaffMall() {
  return (
    <PageContainer title={t('user.home.service.staffMall')}>
      <NoData />
    </PageContainer>
  )
}
