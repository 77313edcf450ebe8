import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderManagement: {
      /** An `ORDER_TYPE`: the tab that shows first. */
      tab?: string
      pageSize?: number
    }
  }
}

export default function OrderDesk() {
  return (
    <PageContainer title={t('user.home.service.stores')}>
      <NoData />
    </PageContainer>
  )
}
