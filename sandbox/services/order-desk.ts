import type {
  callCourier,
  callDeliveryRider,
  getCarrierAccountList,
  getCarrierList,
  selfDelivery,
  selfToExpressDelivery,
} from '@/api/order-management/delivery'
import type {getPartReview, getPartReviewInfo, partRefund, postApiGetLotNo} from '@/api/order-management/goods'
import type {
  agreeReverse,
  auditOfflinePrescription,
  auditPrescription,
  cancelOrder,
  getReasonList,
  goodsRuleChange,
  OmsOrderQuery,
  queryTabNumber,
  queryUserStore,
  refuseReceiveGoods,
  rejectReverse,
  verifyPickupCode,
} from '@/api/order-management/orders'
import type {Order} from '../records/trade'
import {carriers, lotsOf, reasons} from '../sample/desk'
import {byId, fail, page, type Call, type CallOf, type Service} from '../service'
import {agree, cancelPaid, refundPart, refuse, takeStep as goOnWithClaim} from '../trade/after-sale-steps'
import {
  checkStore,
  claimOperationsOf,
  claimsAt,
  deskTypeOf,
  operationsOf,
  ordersAt,
  tabsOf,
  type DeskType,
} from '../trade/desk'
import {goTo, pickUpCodeOf, takeStep, wake} from '../trade/orders'
import {
  deskClaimView,
  deskOrderView,
  orderIdOf,
  paperCodeOf,
  paperPrescriptionView,
  parcelTrack,
  refundLineView,
  senderView,
  thingsOf,
  wordsOf,
} from '../views/desk'

type Caller = Pick<Call<unknown>, 'data' | 'account' | 'now'>

interface Ids {
  fulfilmentOrderId?: number
  allotOrderId?: number
}

/** Of a store that this member of staff manages. */
function orderOf({data, account}: Caller, {fulfilmentOrderId, allotOrderId}: Ids) {
  const order = byId(data.orders, orderIdOf(allotOrderId ?? fulfilmentOrderId))
  checkStore(account, order.shopId)
  return order
}

/** The same, if it offers that. Whoever presses twice, or too late, is told so. */
function orderFor(call: Caller, ids: Ids, operation: string) {
  const order = orderOf(call, ids)
  if (!operationsOf(call.data, order).includes(operation)) {
    fail('oms.order.changed', '订单状态已变化，请刷新后再试')
  }
  return order
}

function claimFor({data, account}: Caller, id: number, operation: string) {
  const claim = byId(data.afterSales, id)
  checkStore(account, data.orders[claim.orderId].shopId)
  if (!claimOperationsOf(claim).includes(operation)) fail('oms.reverse.changed', '售后单状态已变化，请刷新后再试')
  return claim
}

const papersAt = ({data}: Caller, storeId: number) =>
  Object.values(data.paperPrescriptions).filter(({shopId, answer}) => shopId === storeId && !answer)

const ordersOf = ({data}: Caller, storeId: number, type: string) =>
  ordersAt(data, storeId).filter((order) => deskTypeOf(order) === type)

const claimsOf = ({data}: Caller, storeId: number, type: string) =>
  claimsAt(data, storeId).filter(({orderId}) => deskTypeOf(data.orders[orderId]) === type)

function findRows(call: CallOf<(query: OmsOrderQuery) => unknown>) {
  const {data, account, body} = call
  const {storeId = 0, orderType, tabType, queryParams: word = ''} = body
  checkStore(account, storeId)
  const codes = [body.fulfilmentOrderCode, body.allotOrderCode?.replace('AO', 'FO')].filter(Boolean)
  const isFound = (order: Order) => {
    const words = wordsOf(order)
    return codes.length ? codes.includes(words[0]) : words.some((one) => one.includes(word.trim()))
  }
  if (orderType === 'OFFLINE') {
    const found = papersAt(call, storeId).filter((paper) =>
      paperCodeOf(paper).includes(body.prescriptionOMSCode ?? word),
    )
    return pageOf(found, body, paperPrescriptionView)
  }
  if (tabType === 'REVERSE') {
    const found = claimsOf(call, storeId, orderType).filter(({orderId}) => isFound(data.orders[orderId]))
    return pageOf(found, body, (claim) => deskClaimView(data, claim))
  }
  const found = ordersOf(call, storeId, orderType).filter(
    (order) => isFound(order) && tabsOf(data, order).includes(tabType),
  )
  return pageOf(found, body, (order) => deskOrderView(data, order))
}

function pageOf<Row, View>(rows: Row[], {pageNo, pageSize}: OmsOrderQuery, view: (row: Row) => View) {
  const {total, data} = page(rows, {pageNo, pageSize})
  return {total, data: data.map((row) => view(row))}
}

/** Every store checks its goods: that tab always has a count. */
function countTabs(call: CallOf<typeof queryTabNumber>) {
  const {data, account, body} = call
  checkStore(account, body.storeId)
  const countsOf = (type: DeskType) => {
    const tabs = ordersOf(call, body.storeId, type).map((order) => tabsOf(data, order))
    const claims = claimsOf(call, body.storeId, type).length
    const counts: Record<string, number> = {WAIT_REVIEW: 0, REVERSE: claims}
    for (const tab of tabs.flat()) counts[tab] = (counts[tab] ?? 0) + 1
    return {...counts, [type]: tabs.filter(({length}) => length).length + claims}
  }
  return {
    pickUpNumMap: countsOf('PICK_UP'),
    flashNumMap: countsOf('FLASH'),
    expressNumMap: countsOf('EXPRESS'),
    offlineNumMap: {OFFLINE: papersAt(call, body.storeId).length},
  }
}

function audit(call: CallOf<typeof auditPrescription>) {
  const order = orderFor(call, call.body, 'AUDIT_PRESCRIPTION_ORDER')
  if (!call.body.auditResult) return stop(call, order)
  order.isAudited = true
  wake(order, call.now)
  return true
}

function stop({data, now}: Caller, order: Order) {
  wake(order, now)
  cancelPaid(data, order, now)
  return true
}

function auditPaper(call: CallOf<typeof auditOfflinePrescription>) {
  const {data, account, body} = call
  const paper = Object.values(data.paperPrescriptions).find((one) => paperCodeOf(one) === body.prescriptionOMSCode)
  if (!paper || paper.answer) fail('oms.prescription.changed', '该处方已审核，请刷新后再试')
  checkStore(account, paper.shopId)
  paper.answer = body.auditOperationTypeDict
  return true
}

function handOut(call: CallOf<typeof verifyPickupCode>) {
  const order = orderFor(call, call.body, 'VERIFY_PICK_UP_CODE')
  const code = pickUpCodeOf(order)
  if (String(call.body.pickupCode).trim() !== code) fail('oms.code.wrong', `自提码不正确，这笔订单的自提码是 ${code}`)
  goTo(call.data, order, 'COMPLETE', call.now)
  return true
}

function takeGoodsBack(call: Call<{reverseApplyOrderId: number}>) {
  const claim = claimFor(call, call.body.reverseApplyOrderId, 'CONFIRM_RECEIVE_GOODS')
  delete claim.isResting
  goOnWithClaim(call.data, claim, call.now)
  return true
}

/** To riders: by the store's rules, or to a company that the staff have chosen. */
function callRider(call: CallOf<typeof callDeliveryRider | typeof selfToExpressDelivery>, operation: string) {
  const {body, data, now} = call
  const order = orderFor(call, body, operation)
  const name =
    body.callType === 'CUSTOM' && carriers.find(({entity}) => entity.id === body.carrierId)?.entity.entityName
  order.carrier = name ? {name} : undefined
  delete order.trouble
  wake(order, now)
  goTo(data, order, 'PENDING_CARRIER_ACCEPT', now)
  return true
}

function deliverOurselves(call: CallOf<typeof selfDelivery>, operation: string) {
  const {body, data, now} = call
  const order = orderFor(call, body, operation)
  order.carrier = {name: `门店配送员 ${body.expressDriverName}`, isOwnStaff: true}
  delete order.trouble
  wake(order, now)
  goTo(data, order, order.riders === 'COLD_CHAIN_SELF_RAPID' ? 'DELIVERING' : 'CARRIER_DELIVERING', now)
  order.isResting = true // until the staff say that it is there
  return true
}

function bookCourier(call: CallOf<typeof callCourier>) {
  const {body} = call
  const order = orderFor(call, body, 'CALL_COURIER')
  const carrier =
    body.callType === 'CUSTOM'
      ? carriers.find(({entity}) => entity.id === body.carrierId)
      : carriers.find(({accounts}) => accounts.some(({id}) => id === body.carrierAccountId))
  if (!carrier) fail('oms.carrier.unknown', '请选择承运商')
  const code = body.callType === 'CUSTOM' ? body.expressOrderCode : `SG${7_500_000_000 + order.id}`
  order.carrier = {name: carrier.entity.entityName, code}
  order.isResting = true // until the staff hand it over
  return true
}

function refundSome(call: CallOf<typeof partRefund>) {
  const {data, body, now} = call
  const order = orderFor(call, body, 'PART_REFUND')
  const lines = body.partRefundLineTOList.map((line) => ({
    orderLineId: 'fulfillmentLineId' in line ? line.fulfillmentLineId : line.allotOrderLineId,
    quantity: line.refundNum,
  }))
  const isSent = order.parcels.length > 0
  const type = !isSent ? 'SALE_CANCEL_BEFORE_SHIP' : body.applyType === 'RETURN' ? 'SALE_RETURN' : 'SALE_REFUND'
  refundPart(data, order, {type, lines, withFreight: body.isRefundShipAmt}, now)
  return true
}

const reviewInfo = (call: CallOf<typeof getPartReviewInfo>) => {
  const order = orderFor(call, {fulfilmentOrderId: call.body.fulfilmentOrderCode}, 'ORDER_REVIEW')
  return {allotOrderId: order.id, thingsToCharge: thingsOf(call.data, order)}
}

/** A piece is sold once. */
function review(call: CallOf<typeof getPartReview>) {
  const {data, body, now} = call
  const order = orderFor(call, {fulfilmentOrderId: body.allotOrderId ?? 0}, 'ORDER_REVIEW')
  const codes = body.thingsToCharge.flatMap(({traceCode}) => traceCode || [])
  const sold = codes.filter((code) => data.soldTraceCodes.includes(code))
  if (sold.length) return {isSuccess: false, errorMsg: sold.map((code) => `${code}:该追溯码已销售`).join('\r\n')}
  const checked = body.thingsToCharge.filter(({lotIdModel}) => lotIdModel?.lotId)
  if (checked.length < thingsOf(data, order).length) fail('oms.review.incomplete', '还有商品未复核')
  data.soldTraceCodes.push(...codes)
  order.isReviewed = true
  wake(order, now)
  if (order.steps.at(-1)?.stage === 'PENDING_PICK') takeStep(data, order, now)
  return {isSuccess: true}
}

/** The line of an order, or that of an after-sale about it. */
function changeRule({data, account, body}: CallOf<typeof goodsRuleChange>) {
  const claimed = Object.values(data.afterSales).flatMap(({lines}) => lines)
  const id = claimed.find((line) => line.id === body.id)?.orderLineId ?? body.id
  const order = Object.values(data.orders).find(({lines}) => lines.some((line) => line.id === id))
  if (!order) fail('oms.line.unknown', '没有找到这件商品')
  checkStore(account, order.shopId)
  byId(order.lines, id).needsNoCodes = true
  return true
}

/** The desk of a store. All of it is refused to whoever doesn't manage that store. */
export const orderDesk: Service = {
  'POST /api/mobile/common/queryUserStore': ({data, account, body}: CallOf<typeof queryUserStore>) =>
    account.storeIds
      .map((id) => data.shops[id])
      .filter(({name}) => name.includes(body.name?.trim() ?? ''))
      .map(({id, name, address, detailAddress}) => ({id, name, fullAddress: `${address}${detailAddress}`})),
  'POST /api/order/queryTabNumber': countTabs,
  'POST /api/order/search': findRows,
  'POST /api/order/getReasonList': ({body}: CallOf<typeof getReasonList>) => ({
    data: reasons[body.reverseReasonConfigTypeDict ?? body.reasonConfigTypeDict],
  }),

  'POST /api/order/auditPrescription': audit,
  'POST /api/order/auditOfflinePrescription': auditPaper,
  'POST /api/order/cancel': (call: CallOf<typeof cancelOrder>) =>
    stop(call, orderFor(call, call.body, 'CANCEL_FULFILMENT')),
  'POST /api/order/verifyPickupCode': handOut,

  'POST /api/order/agreeReverse': (call: CallOf<typeof agreeReverse>) => {
    const {reverseApplyOrderId, isRefundShipAmt} = call.body
    agree(call.data, claimFor(call, reverseApplyOrderId, 'AUDIT_APPLY_REVERSE_ORDER'), isRefundShipAmt, call.now)
    return true
  },
  'POST /api/order/rejectReverse': (call: CallOf<typeof rejectReverse>) => {
    const {reverseApplyOrderId, reasonContent} = call.body
    refuse(call.data, claimFor(call, reverseApplyOrderId, 'AUDIT_APPLY_REVERSE_ORDER'), reasonContent, call.now)
    return true
  },
  'POST /api/order/confirmReceiveGoods': takeGoodsBack,
  'POST /api/order/refuseReceiveGoods': (call: CallOf<typeof refuseReceiveGoods>) => {
    const {reverseApplyOrderId, reasonContent} = call.body
    refuse(call.data, claimFor(call, reverseApplyOrderId, 'REFUSE_RECEIVE_GOODS'), reasonContent, call.now)
    return true
  },

  'POST /api/order/getDeliveryInfo': (call: Call<Ids>) => senderView(call.data.shops[orderOf(call, call.body).shopId]),
  'POST /api/order/getCarrierList': ({body}: CallOf<typeof getCarrierList>) => ({
    data: carriers.filter(({type}) => type === body.roleCategory).map(({id, entity}) => ({id, entity})),
  }),
  'POST /api/order/getCarrierAccountList': ({body}: CallOf<typeof getCarrierAccountList>) => ({
    data: carriers.find(({id, type}) => id === body.carrierId && type === body.roleCategory)?.accounts ?? [],
  }),
  'POST /api/order/getCourierByAllotOrderId': () => ({id: carriers[0].id}),
  'POST /api/order/callCourier': bookCourier,
  'POST /api/order/expressDeliver': (call: Call<Ids>) => {
    const order = orderFor(call, call.body, 'DELIVER')
    wake(order, call.now)
    takeStep(call.data, order, call.now)
    return true
  },
  'POST /api/order/cancelExpress': (call: Call<Ids>) => {
    delete orderFor(call, call.body, 'CANCEL_EXPRESS').carrier
    return true
  },
  'POST /api/order/cancelIntercept': (call: Call<Ids>) => {
    delete orderFor(call, call.body, 'CANCEL_INTERCEPT').trouble
    return true
  },
  'POST /api/order/getLogisticsDetail': (call: Call<Ids>) => parcelTrack(orderOf(call, call.body), call.now),

  'POST /api/order/callDeliveryRider': (call: CallOf<typeof callDeliveryRider>) =>
    callRider(call, 'CALL_DELIVERY_RIDER'),
  'POST /api/order/selfToExpressDelivery': (call: CallOf<typeof selfToExpressDelivery>) =>
    callRider(call, 'TO_SELF_ZHONGBAO'),
  'POST /api/order/selfDelivery': (call: CallOf<typeof selfDelivery>) => deliverOurselves(call, 'SELF_EMP'),
  'POST /api/order/expressToSelfDelivery': (call: CallOf<typeof selfDelivery>) => deliverOurselves(call, 'TO_SELF_EMP'),
  'POST /api/order/delivered': (call: Call<Ids>) => {
    const order = orderFor(call, call.body, 'REACHED')
    wake(order, call.now)
    goTo(call.data, order, 'COMPLETE', call.now)
    return true
  },

  'POST /api/order/getPartRefund': (call: Call<Ids>) => {
    const order = orderOf(call, call.body)
    const lines = order.lines.map((line) => refundLineView(call.data, order, line))
    const left = lines.filter(({dealQty}) => dealQty)
    return call.body.fulfilmentOrderId ? {fulfilmentOrderLineBOList: left} : {allotOrderLineBOList: left}
  },
  'POST /api/order/partRefund': refundSome,
  'POST /api/order/get/reviewInfo': reviewInfo,
  'POST /api/order/get/lotNo': ({body}: CallOf<typeof postApiGetLotNo>) => page(lotsOf(body.posCode), body),
  'POST /api/order/review': review,
  'POST /api/order/rule/change': changeRule,
}
