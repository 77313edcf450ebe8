/*
 * Holds the rows that the ordinary and the presale payment sections share: the facts of the order
 * and those of one payment.
 */
import type {TradeOrder} from '@/api/trade/order'
import {InfoRow} from '@/components/common/info-row'
import {PAY_CHANNEL} from '@/constants/payment'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {styles} from '../style'

export const OrderFacts = ({order}: {order: TradeOrder}) => (
  <>
    <InfoRow label={t('trade.order.orderNumber')} value={order.orderCode} copy />
    <InfoRow label={t('trade.order.createTime')} value={formatDate(order.timeline?.orderedTime)} />
  </>
)

interface Props {
  record: NonNullable<TradeOrder['paymentRecord']>[number] | undefined
  /**
   * The time comes from the order's timeline and not from the record, so the caller has to pair
   * the two.
   */
  paidTime: number | null | undefined
  numberLabel: string
}

export function PaymentFacts({record, paidTime, numberLabel}: Props) {
  // A missing record or an unknown code falls back to the general name for online payment.
  const channel = PAY_CHANNEL[record?.payProductCode ?? ''] ?? 'trade.order.OnlinePayment'
  return (
    <>
      <InfoRow label={t('trade.order.PaymentTime')} value={formatDate(paidTime)} />
      <InfoRow label={t('trade.order.PaymentMethod')} value={t(channel)} />
      <InfoRow label={numberLabel} value={record?.gatewaySerialNo} valueStyle={styles.serial} />
    </>
  )
}
