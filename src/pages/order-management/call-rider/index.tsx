import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OmsCallRider: {roleCategory?: string; fulfilmentOrderId: number}
  }
}

export default function CallRider() {
  return (
    <PageContainer title={t('orderManagement.action.callRider')}>
      <NoData />
    </PageContainer>
  )
}
