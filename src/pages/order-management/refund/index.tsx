import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** One of the two ids. */
    OmsRefund: {
      fulfilmentOrderId?: number
      allotOrderId?: number
      /** The goods are on their way. */
      hasDelivery?: boolean
      /** "WAIT_DELIVERY": they are checked, not refunded. */
      from?: string
    }
  }
}

export default function OrderGoods() {
  return (
    <PageContainer title={t('orderManagement.refund.title')}>
      <NoData />
    </PageContainer>
  )
}
