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

/** Pays an order that was left unpaid. Presses until the backend has said how the last payment stands count as one. */
export const secondaryHelper = (order: UnpaidOrder) =>
  (running ??= payAgain(order).finally(() => (running = undefined)))

async function payAgain({isBlance, ...order}: UnpaidOrder) {
  const {tradeId, contractId} = order
  const last = await postApiTradeOrderPaySecondaryPay({contractId, payUniqueKey: tradeId})
  const openCashier = () => {
    const insurance = isBlance
      ? {needDaLianHipp: false, medicalType: undefined}
      : {needDaLianHipp: order.needDaLianHipp ?? false}
    // The result of the last attempt gives way: nobody should come back to it after the next one.
    const isResult = NavigationService.getCurrentNav()?.name === 'Checkout'
    const go = isResult ? NavigationService.replace : NavigationService.navigate
    go('Cashier', {...order, ...insurance})
  }

  if (last?.paymentRecordStatus === PAYMENT_STATUS.SUCCESS && !isBlance) {
    NavigationService.navigate('Checkout', {tradeId, contractId, status: PAYMENT_RESULT_STATUS.SUCCESS})
  } else if (last?.paymentRecordStatus === PAYMENT_STATUS.PENDING) {
    const closeLast = {paymentRecordId: last.paymentRecordId, tradeContractId: contractId}
    showConfirmDialog(t('trade.order.action.attention'), t('trade.order.action.attentionContent'), () => {
      // With the last payment still open there is no second one. The failure's message is shown already.
      postApiTradeOrderPayCloseRecord(closeLast).then(openCashier, () => {})
    })
  } else openCashier()
}
