/*
 * Builds the operations that ask the staff to confirm and then send one request. They share the
 * same path: look the record up, ask the question, look it up again, and hand the request to the
 * job's `change`, which reports the result. The exports differ in their operation code, their
 * texts, the kind of record they accept and the id they send.
 */
import {cancelExpress, cancelIntercept, delivered, expressDeliver} from '@/api/order-management/delivery'
import {confirmReceiveGoods} from '@/api/order-management/orders'
import {asOfNow} from '@/hooks/as-of-now'
import type {MessageId} from '@/locales/zh-cn'
import {recordNameOf} from '@/pages/order-management/shared/record-name'
import type {DeskAfterSale, DeskOrder, DeskParcel, DeskRecord} from '@/pages/order-management/shared/search-desk'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import type {Job} from './types'

// Operations that change an order, after a confirmation. A request that fails has shown its message, and ends the
// operation.

const withConfirmation =
  <Order extends DeskRecord>(
    operation: string,
    action: MessageId,
    question: MessageId,
    done: MessageId,
    send: (order: Order) => Promise<unknown>,
  ) =>
  async ({order, change, findNewest, isStillShown}: Job<Order>) => {
    // Undefined means that the record has changed: `findNewest` has then started a reload, so
    // there is nothing left to do here.
    const newest = await findNewest(operation)
    if (!newest || !(await isStillShown())) return
    const options = {about: recordNameOf(newest), okText: t(action), cancelText: t('trade.order.thinkAgain')}
    if (!(await askYesNo(t(question), '', options))) return
    const sendAsOfNow = asOfNow(() => send(order)) // The staff may leave the page during the next request.
    // Passing `newest` compares with the record that the question named, not with the one the desk
    // loaded. So a change made while the question was open stops the request.
    if (await findNewest(operation, newest)) await change(operation, sendAsOfNow, done)
  }

/**
 * Both requests that use this want the parcel and its order: `{id: 7, fulfilmentOrder: {id: 3}}`
 * gives `{allotOrderId: 7, fulfilmentOrderId: 3}`. Without an order the second id is undefined.
 */
const parcelOf = ({id, fulfilmentOrder}: DeskParcel) => ({allotOrderId: id, fulfilmentOrderId: fulfilmentOrder?.id})

export const deliver = withConfirmation(
  'DELIVER',
  'orderManagement.action.deliver',
  'orderManagement.deliver.ask',
  'orderManagement.deliver.done',
  ({id}: DeskParcel) => expressDeliver({allotOrderId: id}),
)
export const cancelCourier = withConfirmation(
  'CANCEL_EXPRESS',
  'orderManagement.action.cancelCourier',
  'orderManagement.cancelCourier.ask',
  'orderManagement.cancelCourier.done',
  (order: DeskParcel) => cancelExpress(parcelOf(order)),
)
export const cancelInterception = withConfirmation(
  'CANCEL_INTERCEPT',
  'orderManagement.action.cancelInterception',
  'orderManagement.cancelInterception.ask',
  'orderManagement.cancelInterception.done',
  (order: DeskParcel) => cancelIntercept(parcelOf(order)),
)
export const reached = withConfirmation(
  'REACHED',
  'orderManagement.action.reached',
  'orderManagement.reached.ask',
  'orderManagement.reached.done',
  ({id}: DeskOrder) => delivered({fulfilmentOrderId: id}),
)
/**
 * For an after-sale record `findNewest` returns the desk's own record at once, so neither lookup
 * can stop this operation.
 */
export const receiveGoods = withConfirmation(
  'CONFIRM_RECEIVE_GOODS',
  'trade.afterSales.confirmReceipt',
  'orderManagement.receiveGoods.ask',
  'orderManagement.receiveGoods.done',
  ({id}: DeskAfterSale) => confirmReceiveGoods({reverseApplyOrderId: id}),
)
