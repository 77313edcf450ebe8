import {
  postApiTradeOrderBuyAgain,
  postApiTradeOrderCancel,
  postApiTradeOrderDelete,
  postApiTradeOrderReject,
} from '@/api/trade/order'
import {
  postApiTradeFulfillmentPackagesToPostponeOrder,
  postApiTradeFulfillmentPackagesToSign,
} from '@/api/trade/packages'
import {postApiTradeOrderContractQueryForPay} from '@/api/trade/payment'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {openCart} from '@/services/shopping-mode'
import {askYesNo} from '@/utils/dialogs'
import type {Job} from './types'

// These operations change an order. A failed request ends the operation, and the request layer shows the message.

/** The other button says "think again", because "cancel" could also mean to cancel the order. */
const askToCancel = (question: MessageId) =>
  askYesNo(t(question), '', {okText: t('trade.order.CancelOrder'), cancelText: t('trade.order.thinkAgain')})

export async function cancelUnpaid(job: Job) {
  if (await askToCancel('trade.order.cancelUnpaidOrder')) await cancelContract(job)
}

/** Cancels all orders that were placed together. */
export async function cancelContract({order, refreshData}: Pick<Job, 'order' | 'refreshData'>) {
  await postApiTradeOrderCancel({tradeContractId: order.tradeContractId})
  Toast.success(t('trade.order.OrderCanceledSuccessfully'))
  await refreshData()
}

export async function cancelTogether({order: {tradeContractId}, openSheet, isStillShown}: Job) {
  const contract = await postApiTradeOrderContractQueryForPay({tradeContractId})
  if (await isStillShown()) openSheet({together: 'cancel', contract})
}

export async function cancelPaid({order, source, refreshData}: Job) {
  if (!(await askToCancel('trade.order.cancelOrder'))) return
  await postApiTradeOrderReject({tradeOrderId: order.id})
  // The backend needs a moment to close the order.
  await new Promise<void>((resolve) => Toast.success(t('trade.order.OrderCanceledSuccessfully'), 1, resolve))
  await refreshData(source === 'detail' ? 1000 : undefined)
}

export async function deleteOrder({order, refreshData}: Job) {
  if (!(await askYesNo(t('trade.order.confirmDeleteOrder'), '', {okText: t('trade.order.deleteOrder')}))) return
  await postApiTradeOrderDelete({tradeOrderId: order.id})
  Toast.success(t('trade.order.OrderDeletedSuccessfully'))
  await refreshData()
}

export async function postpone({order, refreshData}: Job) {
  const okText = t('trade.order.ExtendedReceipt')
  if (!(await askYesNo(okText, t('trade.order.prolongConfirmationTip'), {okText}))) return
  const day = await postApiTradeFulfillmentPackagesToPostponeOrder({orderId: order.id})
  Toast.success(day ? t('trade.order.action.SuccessfulPostpone', {day}) : t('trade.order.SuccessfulExtensionReceipt'))
  await refreshData()
}

/**
 * Parcels are confirmed one by one on a page of their own. A cold delivery is handed over as a whole, so it is
 * confirmed here.
 */
export async function confirmReceipt({order, parcelId, refreshData}: Job) {
  const isCold = order.orderType === ORDER_DELIVERY_METHOD.cold
  if (!parcelId && !isCold) return NavigationService.navigate('OrderConfirm', {orderId: order.id})
  const okText = t('trade.afterSales.confirmReceipt')
  if (!(await askYesNo(okText, t('trade.order.confirmReceipt'), {okText}))) return
  await postApiTradeFulfillmentPackagesToSign({packageId: parcelId ?? order.shipmentInfoId, orderId: order.id})
  await refreshData()
}

export async function buyAgain({order, isStillShown}: Job) {
  const answer = await postApiTradeOrderBuyAgain({tradeOrderId: order.id})
  if (answer === null || answer === false) Toast.info(t('trade.order.operationFailed'))
  else if (await isStillShown()) await openCart()
}
