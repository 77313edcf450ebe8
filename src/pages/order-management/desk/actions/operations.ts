import {partition} from 'es-toolkit/array/partition'
import type {OmsRecord} from '@/api/order-management/orders'
import type {Action} from '@/components/common/action-buttons'
import type {MessageId} from '@/locales/zh-cn'
import * as change from './change'
import * as open from './open'
import type {Job} from './types'

export interface Operation {
  text: MessageId
  /** "main" marks operations that the order is waiting for. They come before all others. */
  kind?: Action['kind']
  /**
   * The backend offers each operation only for the records that it fits. So `act` may ask for one kind: `Job<DeskParcel>`.
   */
  act(job: Job): unknown
}

// oxfmt-ignore
const operations: Record<string, Operation | undefined> = {
  AUDIT_PRESCRIPTION_ORDER: {text: 'orderManagement.action.audit', kind: 'main', act: open.auditOrder},
  AUDIT_APPLY_REVERSE_ORDER: {text: 'orderManagement.action.audit', kind: 'main', act: open.auditAfterSale},
  AUDIT_OFFLINE_PRESCRIPTION: {text: 'orderManagement.action.audit', kind: 'main', act: open.auditPaper},
  CHECK_PRESCRIPTION: {text: 'orderManagement.action.viewPrescription', act: (job) => job.showPrescription()},
  CHECK_OFFLINE_PRESCRIPTION: {text: 'orderManagement.action.viewPrescription', act: (job) => job.showPrescription()},
  VERIFY_PICK_UP_CODE: {text: 'orderManagement.action.checkPickUpCode', kind: 'main', act: (job) => job.askPickUpCode()},
  ORDER_REVIEW: {text: 'orderManagement.action.review', act: open.review},
  PART_REFUND: {text: 'orderManagement.action.partRefund', act: open.partRefund},
  CANCEL_FULFILMENT: {text: 'trade.order.CancelOrder', kind: 'undo', act: (job) => job.askReason()},

  // Deliveries by riders or by the store's own staff.
  CALL_DELIVERY_RIDER: {text: 'orderManagement.action.callRider', kind: 'main', act: open.riderCall},
  SELF_EMP: {text: 'orderManagement.action.selfDelivery', act: open.ownDelivery},
  TO_SELF_EMP: {text: 'orderManagement.action.toSelf', act: open.ownDeliveryAfterAll},
  TO_SELF_ZHONGBAO: {text: 'orderManagement.action.toCrowd', act: open.crowdDelivery},
  REACHED: {text: 'orderManagement.action.reached', act: change.reached},

  // Deliveries by courier.
  CALL_COURIER: {text: 'orderManagement.action.callCourier', kind: 'main', act: open.courierCall},
  DELIVER: {text: 'orderManagement.action.deliver', kind: 'main', act: change.deliver},
  CANCEL_EXPRESS: {text: 'orderManagement.action.cancelCourier', kind: 'undo', act: change.cancelCourier},
  CANCEL_INTERCEPT: {text: 'orderManagement.action.cancelInterception', act: change.cancelInterception},
  CHECK_LOGISTICS: {text: 'order.logistics.logisticsDetail', act: open.tracking},

  // Goods that the buyer returns.
  CONFIRM_RECEIVE_GOODS: {text: 'trade.afterSales.confirmReceipt', act: change.receiveGoods},
  REFUSE_RECEIVE_GOODS: {text: 'orderManagement.action.refuseGoods', kind: 'undo', act: (job) => job.askReason()},
}

const MOST_BUTTONS = 3
const NOT_ONCE_REVIEWED = ['CANCEL_FULFILMENT', 'PART_REFUND']

const isKnown = (operation: Operation | undefined) => !!operation

/**
 * The first operations get buttons, the rest a menu. A code that this version doesn't know keeps its place and shows
 * nothing.
 */
export function offersOf({operationList, isReviewed}: OmsRecord) {
  const codes = (operationList ?? []).filter((code) => !(isReviewed && NOT_ONCE_REVIEWED.includes(code)))
  const [next, others] = partition(
    codes.map((code) => operations[code]),
    (operation) => operation?.kind === 'main',
  )
  const offered = [...next.toReversed(), ...others]
  return {
    buttons: offered.slice(0, MOST_BUTTONS).filter(isKnown),
    menu: offered.slice(MOST_BUTTONS).filter(isKnown),
  }
}
