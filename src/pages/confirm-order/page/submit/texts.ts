import type {Checkout} from '../context'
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
