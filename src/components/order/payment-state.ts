import type {TradeOrder} from '@/api/trade/order'

const DUE = ['PENDING_PAY', 'PAY_PENDING', 'PENDING_DEPOSIT', 'PENDING_BALANCE']

/**
 * Whether the buyer has paid the order, or still has to pay it or a part of it. Undefined if it was closed before, or if
 * nothing tells.
 */
export function paymentStateOf({payStatus, displayStatus, timeline}: TradeOrder): 'paid' | 'due' | undefined {
  if (payStatus === 'PAID') return 'paid'
  if (DUE.includes(displayStatus ?? '')) return 'due'
  return timeline?.paidTime ? 'paid' : undefined
}

/** What the buyer has to pay next. */
export function dueOf(order: TradeOrder) {
  const {displayStatus, notFirstTime, preSaleInfo} = order
  // Coupons and the freight become part of the balance when the buyer confirms it in the checkout.
  if (displayStatus === 'PENDING_BALANCE' && !notFirstTime) return preSaleInfo?.balanceSaleAmount
  if (displayStatus === 'PENDING_DEPOSIT') return preSaleInfo?.preSaleAmount
  // Some backends leave out the buyer's part of an insured order in lists.
  return (order.ebaoAmt ? order.thirdAmt : undefined) ?? order.needPayAmt
}
