import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderAudit: {
      /** Of an order, or of an after-sale. */
      id: number
      orderType?: string
      tabType?: string
      // One of these: an order or a prescription is audited, and no after-sale.
      allotOrderCode?: string | undefined
      fulfilmentOrderCode?: string | undefined
      prescriptionOMSCode?: string | undefined
      /** Knows the reasons for a refusal. */
      channelId?: number | undefined
    }
  }
}

export default function OrderAudit() {
  return (
    <PageContainer title={t('trade.order.management1')}>
      <NoData />
    </PageContainer>
  )
}
