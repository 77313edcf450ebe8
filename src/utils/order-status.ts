import {message, type Message} from '@/constants/message'
import {ORDER_STATUS_ICONS} from '@/constants/order-status'

type Status = string | number | null | undefined
type Labels = Record<string, Message | undefined>

const UNKNOWN = message('common.helper.orderUnknownStatus', '未知状态')
const completed = message('common.helper.orderCompleted', '已完成')
const pendingSelfPick = message('common.helper.orderPendingSelfPick', '待自提')

const LABELS: Labels = {
  CLOSED: message('common.helper.orderClose', '已关闭'),
  CANCELED: message('common.helper.orderCancelling', '取消中'), // the order is still being cancelled
  CANCEL_ALL: message('common.helper.orderCancel', '已取消'),
  COMPLETE: completed,
  PENDING_PAY: message('common.helper.orderWaitPay', '待付款'),
  PAY_PENDING: message('common.helper.payPending', '支付中'),
  UN_DELIVERY: message('common.helper.orderWaitShip', '待发货'),
  UN_RECEIVED: message('common.helper.orderToReceive', '待收货'),
  PENDING_USE: message('common.helper.orderPendingUse', '待使用'),
  REVERSING: message('common.helper.orderInAfterSales', '售后处理中'),
  PARTIAL_RECEIVED: message('common.helper.orderPartialReceipt', '部分收货'),
  PARTIAL_DELIVERY: message('common.helper.orderPartialDelivery', '部分发货'),
  PENDING_RECEIVE_ORDER: message('common.helper.orderPendingReceive', '待接单'),
  PENDING_CARRIER_ACCEPT: message('common.helper.orderPendingCarrierAccept', '待骑手接单'),
  PENDING_DELIVER: message('common.helper.orderPendingDeliver', '待商家配送'),
  PENDING_CARRIER_PICK: message('common.helper.orderPendingCarrierPick', '待骑手取货'),
  CARRIER_DELIVERING: message('common.helper.orderCarrierDelivering', '待骑手配送'),
  DELIVERING: message('common.helper.orderDelivering', '配送中'),
  PENDING_DEPOSIT: message('common.helper.orderToPayDeposit', '待支付定金'),
  PENDING_BALANCE: message('common.helper.orderFinalPaymentReady', '待支付尾款'),
  PENDING_PICK: message('common.helper.orderToBePicked', '待拣货'),
  PICKING: message('common.helper.orderInPicking', '拣货中'),
  403: message('common.helper.orderPickedUp', '已提货'),
  504: message('common.helper.orderDeleted', '订单已删除'),
  506: message('common.helper.orderReturning', '退款中'),
  GROUPING: message('common.helper.orderGroup', '待成团'),
  WAIT_CUSTOMS_CLEARANCE: message('common.helper.orderWaitingClearance', '待清关'),
  CUSTOMS_CLEARANCE: message('common.helper.orderClearance', '清关中'),
  CUSTOMS_CLEARANCE_SUCCESS: message('common.helper.orderClearanceFinish', '清关成功'),
  CUSTOMS_CLEARANCE_FAILED: message('common.helper.orderClearanceFailed', '清关失败'),
  GROUP_EXPIRED: message('common.helper.orderGroupExpired', '拼团过期'),
}

/** Orders that the shopper collects at a store. */
const PICK_UP_LABELS: Labels = {
  COMPLETE: completed,
  UN_DELIVERY: message('common.helper.orderToBeStoked', '待备货'),
  UN_RECEIVED: pendingSelfPick,
  PENDING_SELF_DELIVER: pendingSelfPick,
}

const packageIsComing = message('common.orderTip.packageIsComing', '包裹正在飞奔而来')
const inPicking = message('common.orderTip.inPicking', '稍安勿躁，包裹正在分拣中…')
const contactUs = message('common.orderTip.contactUs', '任何意见和建议，都欢迎联系我们')

const TIPS: Labels = {
  CLOSED: message('common.orderTip.closed', '订单已关闭'),
  REVERSING: message('common.orderTip.afterSalesProcessing', '售后中, 请稍候'),
  UN_RECEIVED: packageIsComing,
  PARTIAL_DELIVERY: packageIsComing,
  DELIVERING: packageIsComing,
  COMPLETE: message('common.orderTip.finished', '订单已完成，感谢您的支持'),
  PARTIAL_RECEIVED: message('common.orderTip.restIsComing', '剩余包裹正在飞奔而来'),
  UN_DELIVERY: inPicking,
  PICKING: inPicking,
  PENDING_PICK: inPicking,
  PENDING_DELIVER: message('common.orderTip.pendingDeliver', '包裹已打包完成，等待商家配送'),
  CANCELED: contactUs,
  CANCEL_ALL: contactUs,
  CANCEL_SOME: contactUs,
  PENDING_REFUND: contactUs,
  PENDING_USE: contactUs,
  PENDING_PAY: message('common.orderTip.payRequired', '请尽快支付，超时订单将自动关闭'),
  PENDING_SELF_DELIVER: message('common.orderTip.pendingSelfDeliver', '包裹分拣完成，等待买家到店取货'),
  PENDING_RECEIVE_ORDER: message('common.orderTip.pendingReceiveOrder', '正在等待商家接单'),
  PENDING_CARRIER_ACCEPT: message('common.orderTip.pendingCarrieAccept', '裹已打包完成，正在呼叫骑手'),
  PENDING_CARRIER_PICK: message('common.orderTip.pendingCarrierPick', '骑手已接单，等待骑手到店取货'),
  CARRIER_DELIVERING: message('common.orderTip.carrierDelivering', '骑手已取货，等待骑手配送'),
  WAIT_CUSTOMS_CLEARANCE: message('common.orderTip.waitCustomsClearance', '您的包裹信息正在等待海关检验'),
  CUSTOMS_CLEARANCE: message('common.orderTip.customsClearance', '您的包裹正在清关，请耐心等待'),
  CUSTOMS_CLEARANCE_FAILED: message('common.orderTip.customClearanceFailed', '您的包裹清关失败，我们将为您发起退款'),
  GROUP_EXPIRED: message('common.orderTip.groupExpired', '拼团活动已过期'),
  PAY_PENDING: message('common.orderTip.payPending', '订单正在支付中'),
}

/** What the status of an order, or of one of its lines, is called. Without a status there is nothing to say: "". */
export function getBuyerOrderStatus(
  status: Status,
  {deliveryMode}: {deliveryMode?: string | null | undefined; isPreSale?: boolean} = {},
): Message | '' {
  if (!status) return ''
  return (deliveryMode === 'SITE_PICK_UP' && PICK_UP_LABELS[status]) || LABELS[status] || UNKNOWN
}

/** The sentence under the status. */
export const getBuyerOrderStatusTip = (status: Status) => (status ? TIPS[status] : undefined)

const PICTURE_HEIGHT = 113

/** The picture beside the status. A status without one still has its place: then `path` is an empty source. */
export function getOrderStatusIcon(status: Status) {
  const icon = ORDER_STATUS_ICONS.find((entry) => entry.status.includes(status!))
  const {width, height} = icon?.size ?? {width: 1, height: 1}
  return {path: icon?.path ?? {}, size: {width: Math.round((width / height) * PICTURE_HEIGHT), height: PICTURE_HEIGHT}}
}
