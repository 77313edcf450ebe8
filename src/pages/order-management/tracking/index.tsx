import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OmsExpressLogistics: {allotOrderId: number}
  }
}

export default function ParcelTracking() {
  return (
    <PageContainer title={t('order.logistics.logisticsDetail')}>
      <NoData />
    </PageContainer>
  )
}
