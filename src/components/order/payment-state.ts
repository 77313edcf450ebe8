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
