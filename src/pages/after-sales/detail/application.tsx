/*
 * Shows what the buyer applied for: the number, type, time, amounts, reason, description and
 * pictures. The codes for type and reason are looked up as translation keys, and a dash stands in
 * for a code without an entry. The amounts follow different rules: the refund applied for depends
 * on the type and may be zero, while the amounts for cards and shipping appear only when they are
 * not zero.
 */
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {isCancelled} from '@/components/after-sales/status'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {EvaluationPictures} from '@/components/evaluation/content/pictures'
import {AFTERSALES_REASON_TYPE, REVERSE_TYPE_MAP} from '@/constants/after-sales'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

/**
 * For these types the refund row is shown even without an amount, as ¥0.00. A refund that goes
 * only to gift cards relies on this, since the backend may leave out zeros. An exchange is not in
 * the list and gets no such row.
 */
const REFUNDED = ['SALE_CANCEL_AFTER_PAID', 'SALE_REFUND', 'SALE_RETURN', 'SALE_CANCEL_BEFORE_SHIP']

export function Application({afterSale}: {afterSale: ReverseTradeOrder}) {
  const {
    reverseTradeOrderType,
    createdAt,
    applyRefundAmt,
    confirmShipRefundAmt,
    refundCardDiscountAmount,
    reverseReason,
  } = afterSale
  const type = REVERSE_TYPE_MAP[reverseTradeOrderType ?? '']
  const reason = AFTERSALES_REASON_TYPE[reverseReason ?? '']
  // Only the first remark is read. If there is none, both values are undefined: the description
  // becomes a dash, urls is an empty list and no pictures are drawn.
  const {remark, attachmentList} = afterSale.baseDataInfo?.remarkList?.[0] ?? {}
  const urls = attachmentList?.files?.map(({url}) => url) ?? []
  return (
    <Section title={t('trade.afterSales.afterSaleInfo')}>
      <InfoRow label={t('trade.afterSales.afterSaleNumber')} value={afterSale.reverseTradeOrderCode} copy />
      <InfoRow label={t('trade.afterSales.type')} value={type ? t(type) : '-'} />
      <InfoRow label={t('trade.afterSales.applyTime')} value={formatDate(createdAt)} />
      {REFUNDED.includes(reverseTradeOrderType ?? '') && (
        <InfoRow
          label={t('trade.afterSales.applyRefundAmount')}
          value={formatPrice({price: applyRefundAmt ?? 0})}
          valueStyle={styles.refund}
        />
      )}
      {!isCancelled(afterSale) && !!refundCardDiscountAmount && (
        <InfoRow
          label={t('trade.order.refundToCards')}
          value={formatPrice({price: refundCardDiscountAmount})}
          valueStyle={styles.amount}
        />
      )}
      {!!confirmShipRefundAmt && (
        <InfoRow
          label={t('trade.afterSales.applyRefundShippingAmt')}
          value={formatPrice({price: confirmShipRefundAmt})}
          valueStyle={styles.amount}
        />
      )}
      <InfoRow label={t('trade.afterSales.applyReason')} value={reason ? t(reason) : '-'} />
      <InfoRow label={t('trade.afterSales.problemDescribe')} value={remark || '-'} />
      <InfoRow label={t('trade.afterSales.pictureProof')} />
      {urls.length > 0 && <EvaluationPictures urls={urls} size={58} description={null} />}
    </Section>
  )
}
