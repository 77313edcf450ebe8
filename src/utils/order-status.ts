/*
 * Turns the status of an order into a label, a tip and a picture. Labels and tips are message ids,
 * which the caller has to look up in the person's language. For orders picked up on site, both
 * lookups try a smaller table first and then the general one. A status without a label gets the
 * one for unknown statuses, while a status without a tip gives undefined. The tables don't depend
 * on each other, so a new status needs an entry in each that should know it.
 */
import {ORDER_STATUS_ICONS} from '@/constants/order-status'
import type {MessageId} from '@/locales/zh-cn'

/**
 * A number works as well as a text, since 403 and "403" find the same key in the tables.
 */
type Status = string | number | null | undefined
/**
 * The values include undefined, so that the compiler makes every lookup deal with a status that
 * isn't listed.
 */
type Labels = Record<string, MessageId | undefined>

const UNKNOWN = 'common.helper.orderUnknownStatus'
const completed = 'common.helper.orderCompleted'
const pendingSelfPick = 'common.helper.orderPendingSelfPick'

const LABELS: Labels = {
  CLOSED: 'common.helper.orderClose',
  CANCELED: 'common.helper.orderCancelling', // The order is still being cancelled.
  CANCEL_ALL: 'common.helper.orderCancel',
  COMPLETE: completed,
  PENDING_PAY: 'common.helper.orderWaitPay',
  PAY_PENDING: 'common.helper.payPending',
  UN_DELIVERY: 'common.helper.orderWaitShip',
  UN_RECEIVED: 'common.helper.orderToReceive',
  PENDING_USE: 'common.helper.orderPendingUse',
  REVERSING: 'common.helper.orderInAfterSales',
  PARTIAL_RECEIVED: 'common.helper.orderPartialReceipt',
  PARTIAL_DELIVERY: 'common.helper.orderPartialDelivery',
  PENDING_RECEIVE_ORDER: 'common.helper.orderPendingReceive',
  PENDING_CARRIER_ACCEPT: 'common.helper.orderPendingCarrierAccept',
  PENDING_DELIVER: 'common.helper.orderPendingDeliver',
  PENDING_CARRIER_PICK: 'common.helper.orderPendingCarrierPick',
  CARRIER_DELIVERING: 'common.helper.orderCarrierDelivering',
  DELIVERING: 'common.helper.orderDelivering',
  PENDING_DEPOSIT: 'common.helper.orderToPayDeposit',
  PENDING_BALANCE: 'common.helper.orderFinalPaymentReady',
  PENDING_PICK: 'common.helper.orderToBePicked',
  PICKING: 'common.helper.orderInPicking',
  403: 'common.helper.orderPickedUp',
  504: 'common.helper.orderDeleted',
  506: 'common.helper.orderReturning',
  GROUPING: 'common.helper.orderGroup',
  WAIT_CUSTOMS_CLEARANCE: 'common.helper.orderWaitingClearance',
  CUSTOMS_CLEARANCE: 'common.helper.orderClearance',
  CUSTOMS_CLEARANCE_SUCCESS: 'common.helper.orderClearanceFinish',
  CUSTOMS_CLEARANCE_FAILED: 'common.helper.orderClearanceFailed',
  GROUP_EXPIRED: 'common.helper.orderGroupExpired',
}

/**
 * Holds the statuses that read differently when the buyer fetches the order; others fall through
 * to `LABELS`. PENDING_SELF_DELIVER is listed only here, so with another delivery mode its label
 * is the one for unknown statuses.
 */
const PICK_UP_LABELS: Labels = {
  COMPLETE: completed,
  UN_DELIVERY: 'common.helper.orderToBeStoked',
  UN_RECEIVED: pendingSelfPick,
  PENDING_SELF_DELIVER: pendingSelfPick,
}

const packageIsComing = 'common.orderTip.packageIsComing'
const pendingSelfDeliver = 'common.orderTip.pendingSelfDeliver'
const inPicking = 'common.orderTip.inPicking'
const contactUs = 'common.orderTip.contactUs'

/**
 * Doesn't list the same statuses as `LABELS`: CANCEL_SOME has a tip but no label, and GROUPING has
 * a label but no tip.
 */
const TIPS: Labels = {
  CLOSED: 'common.orderTip.closed',
  REVERSING: 'common.orderTip.afterSalesProcessing',
  UN_RECEIVED: packageIsComing,
  PARTIAL_DELIVERY: packageIsComing,
  DELIVERING: packageIsComing,
  COMPLETE: 'common.orderTip.finished',
  PARTIAL_RECEIVED: 'common.orderTip.restIsComing',
  UN_DELIVERY: inPicking,
  PICKING: inPicking,
  PENDING_PICK: inPicking,
  PENDING_DELIVER: 'common.orderTip.pendingDeliver',
  CANCELED: contactUs,
  CANCEL_ALL: contactUs,
  CANCEL_SOME: contactUs,
  PENDING_REFUND: contactUs,
  PENDING_USE: contactUs,
  PENDING_PAY: 'common.orderTip.payRequired',
  PENDING_SELF_DELIVER: pendingSelfDeliver,
  PENDING_RECEIVE_ORDER: 'common.orderTip.pendingReceiveOrder',
  PENDING_CARRIER_ACCEPT: 'common.orderTip.pendingCarrieAccept',
  PENDING_CARRIER_PICK: 'common.orderTip.pendingCarrierPick',
  CARRIER_DELIVERING: 'common.orderTip.carrierDelivering',
  WAIT_CUSTOMS_CLEARANCE: 'common.orderTip.waitCustomsClearance',
  CUSTOMS_CLEARANCE: 'common.orderTip.customsClearance',
  CUSTOMS_CLEARANCE_FAILED: 'common.orderTip.customClearanceFailed',
  GROUP_EXPIRED: 'common.orderTip.groupExpired',
  PAY_PENDING: 'common.orderTip.payPending',
}

/**
 * UN_DELIVERY is left out, so an order still being prepared shows the same tip whether it is sent
 * or picked up.
 */
const PICK_UP_TIPS: Labels = {
  UN_RECEIVED: pendingSelfDeliver,
  PARTIAL_DELIVERY: pendingSelfDeliver,
  DELIVERING: pendingSelfDeliver,
  PARTIAL_RECEIVED: pendingSelfDeliver,
}

interface Options {
  deliveryMode?: string | null | undefined
}

/** The label of an order's status, or of an order line's. Without a status it is "". */
export function getBuyerOrderStatus(status: Status, {deliveryMode}: Options = {}): MessageId | '' {
  // Also catches "" and the number 0, which are treated as no status and not as an unknown one.
  if (!status) return ''
  // The first entry found wins. For a pick-up, UN_DELIVERY is found in the small table,
  // PENDING_PAY only in the general one, and a code in neither ends in `UNKNOWN`.
  return (deliveryMode === 'SITE_PICK_UP' && PICK_UP_LABELS[status]) || LABELS[status] || UNKNOWN
}

/**
 * CANCELED belongs here although the cancellation is still running. The wide element type lets
 * `includes` take any status, even a missing one, which gives false.
 */
const CANCELLED: readonly Status[] = ['CLOSED', 'CANCELED', 'CANCEL_ALL']

export const isCancelledOrder = (status: Status) => CANCELLED.includes(status)

/**
 * Works like `getBuyerOrderStatus` but has no fallback: undefined means that there is no tip to
 * show.
 */
export function getBuyerOrderStatusTip(status: Status, {deliveryMode}: Options = {}) {
  if (!status) return undefined
  return (deliveryMode === 'SITE_PICK_UP' && PICK_UP_TIPS[status]) || TIPS[status]
}

const PICTURE_HEIGHT = 113

/** The picture beside the status. If the status has none, `path` is an empty source that takes up the same height. */
export function getOrderStatusIcon(status: Status) {
  // If several entries listed the same status, the first would win. The "!" only satisfies the
  // compiler: a missing status may get here.
  const icon = ORDER_STATUS_ICONS.find((entry) => entry.status.includes(status!))
  // Equal sides stand in for a missing picture, which makes the empty space a square of 113 by
  // 113.
  const {width, height} = icon?.size ?? {width: 1, height: 1}
  // The width follows from the proportions of the picture: 200 by 100 becomes 226 by 113.
  return {path: icon?.path ?? {}, size: {width: Math.round((width / height) * PICTURE_HEIGHT), height: PICTURE_HEIGHT}}
}
