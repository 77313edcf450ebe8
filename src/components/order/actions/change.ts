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
import {followNewGoods} from '@/hooks/pending-changes'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {findIfLost} from '@/services/failures'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {openCart} from '@/services/shopping-mode'
import {askYesNo} from '@/utils/dialogs'
import {isCancelledOrder} from '@/utils/order-status'
import {orderNameOf} from '../order-name'
import type {Job} from './types'

// These operations change an order. A failed request ends the operation, and the request layer shows the message.

/** The other button says "think again", because "cancel" could also mean to cancel the order. */
const askToCancel = (question: MessageId, {order, signal}: Job) =>
  askYesNo(t(question), '', {
    about: orderNameOf(order),
    okText: t('trade.order.CancelOrder'),
    cancelText: t('trade.order.thinkAgain'),
    signal,
  })

/**
 * If only the answer is lost, the order is cancelled all the same. A buyer who read that the request has failed would
 * press again, and another order may stand there by then.
 */
const sendCancellation = (request: Promise<unknown>, {id, tradeContractId}: Job['order']) =>
  findIfLost(request, async () => {
    const found = await postApiTradeOrderContractQueryForPay({tradeContractId})
    const order = found?.tradeOrderList?.find((one) => one.id === id)
    return isCancelledOrder(order?.displayStatus)
  })

export async function cancelUnpaid(job: Job) {
  if (await askToCancel('trade.order.cancelUnpaidOrder', job)) await cancelContract(job)
}

/** Cancels all orders that were placed together. */
export async function cancelContract({order, refreshData}: Pick<Job, 'order' | 'refreshData'>) {
  await sendCancellation(postApiTradeOrderCancel({tradeContractId: order.tradeContractId}), order)
  Toast.success(t('trade.order.OrderCanceledSuccessfully'))
  await refreshData()
}

export async function cancelTogether({order: {tradeContractId}, openSheet, isStillShown}: Job) {
  const contract = await postApiTradeOrderContractQueryForPay({tradeContractId})
  if (await isStillShown()) openSheet({together: 'cancel', contract})
}

export async function cancelPaid(job: Job) {
  if (!(await askToCancel('trade.order.cancelOrder', job))) return
  const {order, source, refreshData} = job
  await sendCancellation(postApiTradeOrderReject({tradeOrderId: order.id}), order)
  // The backend needs a moment to close the order.
  await new Promise<void>((resolve) => Toast.success(t('trade.order.OrderCanceledSuccessfully'), 1, resolve))
  await refreshData(source === 'detail' ? 1000 : undefined)
}

const ENDED_BY_DELETION = ['buyerApplyReverse', 'buyerApplyInvoice', 'viewInvoice', 'buyerCheckVATInvoice']

export async function deleteOrder({order, signal, refreshData}: Job) {
  const texts = {about: orderNameOf(order), okText: t('trade.order.deleteOrder'), signal}
  const endsMore = order.operationList?.some(({operation}) => ENDED_BY_DELETION.includes(operation))
  const remark = endsMore ? t('trade.order.deletionEnds') : ''
  if (!(await askYesNo(t('trade.order.confirmDeleteOrder'), remark, texts))) return
  await postApiTradeOrderDelete({tradeOrderId: order.id})
  Toast.success(t('trade.order.OrderDeletedSuccessfully'))
  await refreshData()
}

export async function postpone({order, signal, refreshData}: Job) {
  const okText = t('trade.order.ExtendedReceipt')
  const about = orderNameOf(order)
  if (!(await askYesNo(okText, t('trade.order.prolongConfirmationTip'), {about, okText, signal}))) return
  const day = await postApiTradeFulfillmentPackagesToPostponeOrder({orderId: order.id})
  Toast.success(day ? t('trade.order.action.SuccessfulPostpone', {day}) : t('trade.order.SuccessfulExtensionReceipt'))
  await refreshData()
}

/**
 * Parcels are confirmed one by one on a page of their own. A cold delivery is handed over as a whole, so it is
 * confirmed here.
 */
export async function confirmReceipt({order, parcel, signal, refreshData}: Job) {
  const isCold = order.orderType === ORDER_DELIVERY_METHOD.cold
  if (!parcel && !isCold) return NavigationService.navigate('OrderConfirm', {orderId: order.id})
  const okText = t('trade.afterSales.confirmReceipt')
  const waybill = [parcel?.serviceProvider?.name, parcel?.serviceCode].filter(Boolean).join(' ')
  const about = [orderNameOf(order), waybill].filter(Boolean).join('\n')
  if (!(await askYesNo(okText, t('trade.order.confirmReceipt'), {about, okText, signal}))) return
  await postApiTradeFulfillmentPackagesToSign({packageId: parcel?.id ?? order.shipmentInfoId, orderId: order.id})
  await refreshData()
}

export async function buyAgain({order, isStillShown}: Job) {
  await followNewGoods(postApiTradeOrderBuyAgain({tradeOrderId: order.id}))
  if (await isStillShown()) openCart()
}
