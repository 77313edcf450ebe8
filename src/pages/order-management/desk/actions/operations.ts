import {partition} from 'es-toolkit/array/partition'
import type {OmsOrder} from '@/api/order-management/orders'
import type {MessageId} from '@/locales/zh-cn'
import * as change from './change'
import * as open from './open'
import type {Job} from './types'

export interface Operation {
  text: MessageId
  /** What the order waits for: it stands out, and before all others. */
  isNext?: true
  act: (job: Job) => unknown
}

/** By what the backend calls them. */
// oxfmt-ignore
const operations: Record<string, Operation | undefined> = {
  AUDIT_PRESCRIPTION_ORDER: {text: 'orderManagement.action.audit', isNext: true, act: open.auditOrder},
  AUDIT_APPLY_REVERSE_ORDER: {text: 'orderManagement.action.audit', isNext: true, act: open.auditAfterSale},
  AUDIT_OFFLINE_PRESCRIPTION: {text: 'orderManagement.action.audit', isNext: true, act: open.auditPaper},
  CHECK_PRESCRIPTION: {text: 'orderManagement.action.viewPrescription', act: (job) => job.showPrescription()},
  CHECK_OFFLINE_PRESCRIPTION: {text: 'orderManagement.action.viewPrescription', act: (job) => job.showPrescription()},
  VERIFY_PICK_UP_CODE: {text: 'orderManagement.action.checkPickUpCode', isNext: true, act: (job) => job.askPickUpCode()},
  ORDER_REVIEW: {text: 'orderManagement.action.review', act: open.review},
  PART_REFUND: {text: 'orderManagement.action.partRefund', act: open.partRefund},
  CANCEL_FULFILMENT: {text: 'trade.order.CancelOrder', act: (job) => job.askReason('cancel')},

  // By riders, or the store's own staff
  CALL_DELIVERY_RIDER: {text: 'orderManagement.action.callRider', isNext: true, act: open.riderCall},
  SELF_EMP: {text: 'orderManagement.action.selfDelivery', act: open.ownDelivery},
  TO_SELF_EMP: {text: 'orderManagement.action.toSelf', act: open.ownDeliveryAfterAll},
  TO_SELF_ZHONGBAO: {text: 'orderManagement.action.toCrowd', act: open.crowdDelivery},
  REACHED: {text: 'orderManagement.action.reached', act: change.reached},

  // By courier
  CALL_COURIER: {text: 'orderManagement.action.callCourier', isNext: true, act: open.courierCall},
  DELIVER: {text: 'orderManagement.action.deliver', isNext: true, act: change.deliver},
  CANCEL_EXPRESS: {text: 'orderManagement.action.cancelCourier', act: change.cancelCourier},
  CANCEL_INTERCEPT: {text: 'orderManagement.action.cancelInterception', act: change.cancelInterception},
  CHECK_LOGISTICS: {text: 'order.logistics.logisticsDetail', act: open.tracking},

  // Goods that come back
  CONFIRM_RECEIVE_GOODS: {text: 'trade.afterSales.confirmReceipt', act: change.receiveGoods},
  REFUSE_RECEIVE_GOODS: {text: 'orderManagement.action.refuseGoods', act: (job) => job.askReason('refuseGoods')},
}

const MOST_BUTTONS = 3
const NOT_ONCE_REVIEWED = ['CANCEL_FULFILMENT', 'PART_REFUND']

const isKnown = (operation: Operation | undefined) => !!operation

/** The first have buttons, the rest a menu. A code that this version doesn't know keeps its place, and shows nothing. */
export function offersOf({operationList, isReviewed}: OmsOrder) {
  const codes = (operationList ?? []).filter((code) => !(isReviewed && NOT_ONCE_REVIEWED.includes(code)))
  const [next, others] = partition(
    codes.map((code) => operations[code]),
    (operation) => !!operation?.isNext,
  )
  const offered = [...next.toReversed(), ...others]
  return {
    buttons: offered.slice(0, MOST_BUTTONS).filter(isKnown),
    menu: offered.slice(MOST_BUTTONS).filter(isKnown),
  }
}
