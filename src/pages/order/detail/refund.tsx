/*
 * Loads the after-sales of an order and shows a section for each refund that belongs to it and
 * wasn't cancelled. `Refunds` handles loading, failure and the choice of the target, and `Refund`
 * picks the amount and the label by the state of the refund.
 */
import {uniq} from 'es-toolkit/array/uniq'
import {postApiTradeReverseBuyPage} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import type {TradeOrder} from '@/api/trade/order'
import {isCancelled, statusLabelOf} from '@/components/after-sales/status'
import {InfoRow} from '@/components/common/info-row'
import {LoadFailed} from '@/components/common/load-failed'
import {Section} from '@/components/common/section'
import {PAY_CHANNEL} from '@/constants/payment'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatPrice} from '@/utils/price'

/**
 * The refunds of a paid order that was cancelled. The order itself doesn't contain them, so its after-sales are loaded.
 */
export function Refunds({order}: {order: TradeOrder}) {
  const {id, orderCode, archivedTime, paymentRecord} = order
  // The search goes by the order code, and the result is filtered by the order's id below. Only
  // the first 20 results are loaded.
  const query = {pageNo: 1, pageSize: 20, reverseTradeOrderCode: orderCode, isArchived: !!archivedTime}
  const {data, isPending, isError, error, refetch} = useAnswer(orderCode ? postApiTradeReverseBuyPage : null, query, {
    isLive: true,
  })
  // The deposit and the balance of a presale can be paid in two ways, and each part returns to its own.
  const [code = '', ...otherCodes] = uniq((paymentRecord ?? []).map(({payProductCode}) => payProductCode ?? ''))
  // A single channel can be named. With two different ones, or an unknown code, the text falls
  // back to the original way of payment.
  const channel = otherCodes.length ? undefined : PAY_CHANNEL[code]
  // The rows appear without values while the answer is pending.
  if (isPending) {
    return (
      <Section title={t('trade.order.refund')}>
        <InfoRow label={t('trade.afterSales.refundAmount')} />
        <InfoRow label={t('trade.order.refundTo')} />
      </Section>
    )
  }
  // If a later request fails, the refunds that are already loaded stay on the screen.
  if (isError && !data) {
    return (
      <Section title={t('trade.order.refund')}>
        <LoadFailed size="small" error={error} onRetry={refetch} />
      </Section>
    )
  }
  // A cancelled after-sale returns no money, so it isn't shown as a refund.
  const refunds = (data?.reverseTradeOrderPaging?.data ?? []).filter(
    (afterSale) => afterSale.tradeOrderId === id && !isCancelled(afterSale),
  )
  return refunds.map((afterSale) => (
    <Refund key={afterSale.id} afterSale={afterSale} goesTo={t(channel ?? 'trade.order.refundToSource')} />
  ))
}

interface Props {
  afterSale: ReverseTradeOrder
  goesTo: string
}

function Refund({afterSale, goesTo}: Props) {
  const {id, archivedTime, reverseTradeOrderStatus, refundCardDiscountAmount: toCards} = afterSale
  const isDone = reverseTradeOrderStatus === 'REFUND_DONE'
  // Until the refund is done, only the amount applied for can be shown. With 1 applied for and 2
  // refunded, the section changes from ¥1.00 to ¥2.00.
  const amount = isDone ? afterSale.actualRefundAmt : afterSale.applyRefundAmt
  const status = isDone ? 'trade.order.refundDone' : statusLabelOf(afterSale).text
  // An amount of 0 hides its row and the target, so a refund that goes only to gift cards shows
  // just the cards. The archive time is passed on only if there is one.
  return (
    <Section
      title={t('trade.order.refund')}
      extra={status && t(status)}
      onTitlePress={() => NavigationService.navigate('ASDetail', {asid: id, ...(archivedTime && {archivedTime})})}
    >
      {!!amount && (
        <>
          <InfoRow label={t('trade.afterSales.refundAmount')} value={formatPrice({price: amount})} />
          <InfoRow label={t('trade.order.refundTo')} value={goesTo} />
        </>
      )}
      {!!toCards && <InfoRow label={t('trade.order.refundToCards')} value={formatPrice({price: toCards})} />}
    </Section>
  )
}
