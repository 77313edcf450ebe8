import {cancelExpress, cancelIntercept, delivered, expressDeliver} from '@/api/order-management/delivery'
import {confirmReceiveGoods} from '@/api/order-management/orders'
import type {OmsOrder} from '@/api/order-management/orders'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import type {Job} from './types'

// Operations that change an order, after a confirmation. A request that fails has shown its message, and ends the
// operation.

const withConfirmation =
  (action: MessageId, question: MessageId, done: MessageId, send: (order: OmsOrder) => Promise<unknown>) =>
  async ({order, change}: Job) => {
    if (!(await askYesNo(t(question), '', {okText: t(action), cancelText: t('trade.order.thinkAgain')}))) return
    await change(send(order))
    Toast.info(t(done))
  }

const parcelOf = ({id, fulfilmentOrder}: OmsOrder) => ({allotOrderId: id, fulfilmentOrderId: fulfilmentOrder?.id})

export const deliver = withConfirmation(
  'orderManagement.action.deliver',
  'orderManagement.deliver.ask',
  'orderManagement.deliver.done',
  ({id}) => expressDeliver({allotOrderId: id}),
)
export const cancelCourier = withConfirmation(
  'orderManagement.action.cancelCourier',
  'orderManagement.cancelCourier.ask',
  'orderManagement.cancelCourier.done',
  (order) => cancelExpress(parcelOf(order)),
)
export const cancelInterception = withConfirmation(
  'orderManagement.action.cancelInterception',
  'orderManagement.cancelInterception.ask',
  'orderManagement.cancelInterception.done',
  (order) => cancelIntercept(parcelOf(order)),
)
export const reached = withConfirmation(
  'orderManagement.action.reached',
  'orderManagement.reached.ask',
  'orderManagement.reached.done',
  ({id}) => delivered({fulfilmentOrderId: id}),
)
export const receiveGoods = withConfirmation(
  'trade.afterSales.confirmReceipt',
  'orderManagement.receiveGoods.ask',
  'orderManagement.receiveGoods.done',
  ({id}) => confirmReceiveGoods({reverseApplyOrderId: id}),
)
