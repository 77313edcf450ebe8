import type {MessageId} from '@/locales/zh-cn'
import type {Checkout} from '../context'
import type {CheckoutParams} from '../params'
import {depositPresaleOf} from '../shop-order/presale'

/** A presale is paid in two steps. The footer names what is due now. */
export function textsOf({orders, params}: Pick<Checkout, 'orders' | 'params'>) {
  if (!depositPresaleOf(orders[0])) {
    return {label: 'trade.preorder.footer.amountLabel', button: 'trade.preorder.footer.submitOrderBtn'} as const
  }
  return params.isBalance
    ? ({label: 'trade.preorder.footer.balanceLabel', button: 'trade.preorder.footer.payBalanceBtn'} as const)
    : ({label: 'trade.preorder.footer.depositLabel', button: 'trade.preorder.footer.submitOrderBtn'} as const)
}

type Outcome = 'unsent' | 'refused' | 'placed' | 'paid'

const ofOrder: Record<Outcome, MessageId> = {
  unsent: 'trade.preorder.late.refused',
  refused: 'trade.preorder.late.refused',
  placed: 'trade.preorder.late.placed',
  paid: 'trade.preorder.late.placed',
}

const ofBalance: Record<Outcome, MessageId> = {
  unsent: 'common.helper.orderFinalPaymentReady',
  refused: 'trade.payment.resultFailedTip',
  placed: 'common.helper.orderFinalPaymentReady',
  paid: 'trade.payment.resultSuccessTip',
}

/** For buyers who have left the checkout. The order of a balance was placed long ago, so only its payment is news. */
export const lateTextsOf = ({isBalance}: CheckoutParams) => (isBalance ? ofBalance : ofOrder)
