import {postApiTradeOrderPayCloseRecord, postApiTradeOrderPaySecondaryPay} from '@/api/trade/payment'
import {t} from '@/services/intl'
import {NavigationService, createStillWanted} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import {endOf} from './end'
import type {CashierParams} from './types'

interface UnpaidOrder extends CashierParams {
  /** The medical insurance has paid its part of the order. The cashier takes the rest, like any other amount. */
  isBlance?: boolean
  /** Closes the question whether to pay again, because the last payment may go through after all. */
  signal: AbortSignal
}

export async function payUnpaidOrder({isBlance, signal, ...order}: UnpaidOrder) {
  const {tradeId, contractId} = order
  const isStillShown = createStillWanted()
  // The result of the last attempt is replaced, so that nobody comes back to it after the next one.
  const go =
    NavigationService.getCurrentNav()?.name === 'Checkout' ? NavigationService.replace : NavigationService.navigate
  const last = await postApiTradeOrderPaySecondaryPay({contractId, payUniqueKey: tradeId})
  if (!(await isStillShown())) return

  const status = last?.paymentRecordStatus
  if (endOf(status) === 'success' && !isBlance) return go('Checkout', {tradeId, contractId})
  if (last && status && !endOf(status)) {
    const isSure = await askYesNo(t('trade.order.action.attention'), t('trade.order.action.attentionContent'), {
      okText: t('trade.pay.cancelModal.onText'),
      cancelText: t('trade.order.thinkAgain'),
      signal,
    })
    if (!isSure) return
    // There can be a second payment only after the last one is closed.
    await postApiTradeOrderPayCloseRecord({paymentRecordId: last.paymentRecordId, tradeContractId: contractId})
    if (!(await isStillShown())) return
  }
  const insurance = isBlance
    ? {needDaLianHipp: false, medicalType: undefined}
    : {needDaLianHipp: order.needDaLianHipp ?? false}
  go('Cashier', {...order, ...insurance})
}
