import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderCallExpress: {roleCategory?: string; allotOrderId: number}
  }
}

export default function CallCourier() {
  return (
    <PageContainer title={t('orderManagement.action.callCourier')}>
      <NoData />
    </PageContainer>
  )
}
