import {cancelExpress, cancelIntercept, delivered, expressDeliver} from '@/api/order-management/delivery'
import {confirmReceiveGoods} from '@/api/order-management/orders'
import type {OmsOrder} from '@/api/order-management/orders'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import type {Job} from './types'

// What changes an order once the staff are sure. A request that fails has shown its message, and ends the deed there.

const onceSure =
  (question: MessageId, done: MessageId, send: (order: OmsOrder) => Promise<unknown>) =>
  async ({order, change}: Job) => {
    if (!(await askYesNo(t(question), ''))) return
    await change(send(order))
    Toast.info(t(done))
  }

const parcelOf = ({id, fulfilmentOrder}: OmsOrder) => ({allotOrderId: id, fulfilmentOrderId: fulfilmentOrder?.id})

export const deliver = onceSure('orderManagement.deliver.ask', 'orderManagement.deliver.done', ({id}) =>
  expressDeliver({allotOrderId: id}),
)
export const cancelCourier = onceSure(
  'orderManagement.cancelCourier.ask',
  'orderManagement.cancelCourier.done',
  (order) => cancelExpress(parcelOf(order)),
)
export const cancelInterception = onceSure(
  'orderManagement.cancelInterception.ask',
  'orderManagement.cancelInterception.done',
  (order) => cancelIntercept(parcelOf(order)),
)
export const reached = onceSure('orderManagement.reached.ask', 'orderManagement.reached.done', ({id}) =>
  delivered({fulfilmentOrderId: id}),
)
export const receiveGoods = onceSure('orderManagement.receiveGoods.ask', 'orderManagement.receiveGoods.done', ({id}) =>
  confirmReceiveGoods({reverseApplyOrderId: id}),
)
