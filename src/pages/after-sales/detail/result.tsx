/*
 * Shows how a finished after-sale was settled: its type, the money and gift card amounts refunded,
 * and an explanation if there is one. Before that it shows nothing, so a refund isn't announced
 * too early.
 */
import type {ReverseOrderDetail} from '@/api/trade/after-sales'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {REVERSE_TYPE_MAP} from '@/constants/after-sales'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

const DONE = ['REFUND_DONE', 'REQUEST_DONE']

export function Result({detail: {reverseTradeOrder, currentKey}}: {detail: ReverseOrderDetail}) {
  const {reverseTradeOrderStatus, reverseTradeOrderType: code, baseDataInfo} = reverseTradeOrder ?? {}
  if (!DONE.includes(reverseTradeOrderStatus ?? '')) return null
  const {actualRefundAmt, refundCardDiscountAmount} = reverseTradeOrder ?? {}
  // The flag outranks the type's code: a SALE_RETURN that began as an exchange is named after that
  // change.
  const type = baseDataInfo?.operationFlag?.exchangeToRefund
    ? 'trade.afterSales.type.exchangeToRefund'
    : REVERSE_TYPE_MAP[code ?? '']
  // A refund shows its amount even if it is missing, as ¥0.00. Other types need an amount that
  // isn't zero. An exchange counts as a refund only if its current step is REFUND.
  const isRefund =
    code === 'SALE_RETURN' || code === 'SALE_REFUND' || (code === 'SALE_EXCHANGE' && currentKey === 'REFUND')
  const explanation = baseDataInfo?.notes?.auditRejectReason
  return (
    <Section title={t('trade.afterSales.dealResult')}>
      <InfoRow label={t('trade.afterSales.type')} value={type ? t(type) : '-'} />
      {(isRefund || !!actualRefundAmt) && (
        <InfoRow
          label={t('trade.afterSales.refundAmount')}
          value={formatPrice({price: actualRefundAmt ?? 0})}
          valueStyle={styles.refund}
        />
      )}
      {!!refundCardDiscountAmount && (
        <InfoRow
          label={t('trade.afterSales.giftCardActualRefund')}
          value={formatPrice({price: refundCardDiscountAmount})}
          valueStyle={styles.amount}
        />
      )}
      {!!explanation && <InfoRow label={t('trade.afterSales.dealDescribe')} value={explanation} />}
    </Section>
  )
}
