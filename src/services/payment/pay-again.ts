import {postApiTradeOrderPayCloseRecord, postApiTradeOrderPaySecondaryPay} from '@/api/trade/payment'
import {PAYMENT_RESULT_STATUS, PAYMENT_STATUS} from '@/constants/payment'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import type {CashierParams} from './types'

interface UnpaidOrder extends CashierParams {
  /** Part of the order was paid by a medical insurance: the cashier takes the rest, like any other amount. */
  isBlance?: boolean
}

let running: Promise<void> | undefined

const once = (step: () => Promise<void>) => (running ??= step().finally(() => (running = undefined)))

/** Pays an order that was left unpaid. Presses until the backend has answered count as one, and end with the page. */
export const secondaryHelper = (order: UnpaidOrder) => once(() => payAgain(order))

async function payAgain({isBlance, ...order}: UnpaidOrder) {
  const {tradeId, contractId} = order
  const page = NavigationService.getCurrentNav()?.name
  const hasLeft = () => NavigationService.getCurrentNav()?.name !== page
  const last = await postApiTradeOrderPaySecondaryPay({contractId, payUniqueKey: tradeId})
  if (hasLeft()) return

  const openCashier = () => {
    const insurance = isBlance
      ? {needDaLianHipp: false, medicalType: undefined}
      : {needDaLianHipp: order.needDaLianHipp ?? false}
    // The result of the last attempt gives way: nobody should come back to it after the next one.
    const go = page === 'Checkout' ? NavigationService.replace : NavigationService.navigate
    go('Cashier', {...order, ...insurance})
  }

  if (last?.paymentRecordStatus === PAYMENT_STATUS.SUCCESS && !isBlance) {
    NavigationService.navigate('Checkout', {tradeId, contractId, status: PAYMENT_RESULT_STATUS.SUCCESS})
  } else if (last?.paymentRecordStatus === PAYMENT_STATUS.PENDING) {
    const closeLast = {paymentRecordId: last.paymentRecordId, tradeContractId: contractId}
    const payAnew = async () => {
      await postApiTradeOrderPayCloseRecord(closeLast)
      if (!hasLeft()) openCashier()
    }
    showConfirmDialog(t('trade.order.action.attention'), t('trade.order.action.attentionContent'), () => {
      // With the last payment still open there is no second one. The failure's message is shown already.
      once(payAnew).catch(() => {})
    })
  } else openCashier()
}
