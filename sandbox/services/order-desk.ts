/*
 * Lets the staff of a store find its orders, claims and paper prescriptions and take the next step
 * with them. Searches and counts draw on the same three lists, papersAt, ordersOf and claimsOf,
 * which keeps the number on a tab in line with its rows. A change to an order goes through
 * orderFor and a change to a claim through claimFor: these check the store and whether the
 * operation is still offered. The steps themselves are then left to the helpers for orders and
 * claims. Prescriptions on paper have their own check.
 */
import type {
  agreeReverse,
  auditOfflinePrescription,
  auditPrescription,
  cancelOrder,
  getReasonList,
  OmsOrderQuery,
  queryTabNumber,
  queryUserStore,
  refuseReceiveGoods,
  rejectReverse,
  verifyPickupCode,
} from '@/api/order-management/orders'
import type {Order} from '../records/trade'
import {reasons} from '../sample/desk'
import {byId, fail, page, refuseRequest, type Call, type CallOf, type Service} from '../service'
import {agree, cancelPaid, refuse, takeClaimStep} from '../trade/after-sale-steps'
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
import {goTo, pickUpCodeOf, wake} from '../trade/orders'
import {
  deskClaimView,
  deskIdOf,
  deskOrderView,
  orderIdOf,
  paperCodeOf,
  paperPrescriptionView,
  searchCodesOf,
} from '../views/desk'

/**
 * Lookups need no more than these fields, so a handler can pass its call whatever the type of its
 * body.
 */
type Caller = Pick<Call<unknown>, 'data' | 'account' | 'now'>

export interface Ids {
  fulfilmentOrderId?: number
  allotOrderId?: number
}

/**
 * The id from the desk is turned into an order id, and the store is checked before anything else
 * about the order. The id is then derived back from the order and compared, so an order cannot be
 * reached by an id that belongs to another type.
 */
export function orderOf({data, account}: Caller, {fulfilmentOrderId, allotOrderId}: Ids) {
  const order = byId(data.orders, orderIdOf(allotOrderId ?? fulfilmentOrderId))
  checkStore(account, order.shopId)
  const id = deskIdOf(order)
  // The id of a parcel can come together with that of its order.
  const isRight = allotOrderId
    ? allotOrderId === id && deskTypeOf(order) !== 'FLASH' && (fulfilmentOrderId ?? order.id) === order.id
    : fulfilmentOrderId === id
  // A flash order asked for by allotOrderId ends here. For a parcel, fulfilmentOrderId may be
  // missing, but if it is sent it must be the order's own id.
  if (!isRight)
    refuseRequest(`The desk knows the order ${order.id} by another id than ${allotOrderId ?? fulfilmentOrderId}`)
  return order
}

/**
 * Operations are worked out from the present state of the order. A screen that is out of date, or
 * a second press of the same button, therefore fails here before anything changes.
 */
export function orderFor(call: Caller, ids: Ids, operation: string) {
  const order = orderOf(call, ids)
  if (!operationsOf(call.data, order).includes(operation)) {
    fail('oms.order.changed', '订单状态已变化，请刷新后再试')
  }
  return order
}

/**
 * A claim has no store of its own, so the store of its order decides who may handle it.
 */
function claimFor({data, account}: Caller, id: number, operation: string) {
  const claim = byId(data.afterSales, id)
  checkStore(account, data.orders[claim.orderId].shopId)
  if (!claimOperationsOf(claim).includes(operation)) fail('oms.reverse.changed', '售后单状态已变化，请刷新后再试')
  return claim
}

/**
 * A prescription leaves this list once it has an answer, which also lowers the count of its tab.
 */
const papersAt = ({data}: Caller, storeId: number) =>
  Object.values(data.paperPrescriptions).filter(({shopId, answer}) => shopId === storeId && !answer)

const ordersOf = ({data}: Caller, storeId: number, type: string) =>
  ordersAt(data, storeId).filter((order) => deskTypeOf(order) === type)

/**
 * A claim is listed under the type of the order it belongs to.
 */
const claimsOf = ({data}: Caller, storeId: number, type: string) =>
  claimsAt(data, storeId).filter(({orderId}) => deskTypeOf(data.orders[orderId]) === type)

function findRows(call: CallOf<(query: OmsOrderQuery) => unknown>) {
  const {data, account, body} = call
  const {storeId = 0, orderType, tabType, queryParams: word = '', pageNo, pageSize} = body
  const asked = {pageNo, pageSize}
  checkStore(account, storeId)
  // The code of a parcel is compared in the form of an order code: 'AO123' becomes 'FO123'. Empty
  // codes are removed, so that an empty list means that none was asked for.
  const codes = [body.fulfilmentOrderCode, body.allotOrderCode?.replace('AO', 'FO')].filter(Boolean)
  // An empty word is part of every text, so a search without a word keeps the orders that have a
  // search code.
  const hasWord = (order: Order) => searchCodesOf(order).some((one) => one.includes(word.trim()))
  if (orderType === 'OFFLINE') {
    // A prescription code takes the place of the word if both are sent. Part of the code is
    // enough.
    const found = papersAt(call, storeId).filter((paper) =>
      paperCodeOf(paper).includes(body.prescriptionOMSCode ?? word),
    )
    return page(found, asked, paperPrescriptionView)
  }
  if (tabType === 'REVERSE') {
    const found = claimsOf(call, storeId, orderType).filter(({orderId}) => hasWord(data.orders[orderId]))
    return page(found, asked, (claim) => deskClaimView(data, claim))
  }
  // A full code must equal the first search code of the order, while a word may match a part of
  // any of them. In both cases the order must also be in the tab.
  const found = ordersOf(call, storeId, orderType).filter(
    (order) =>
      (codes.length ? codes.includes(searchCodesOf(order)[0]) : hasWord(order)) &&
      tabsOf(data, order).includes(tabType),
  )
  return page(found, asked, (order) => deskOrderView(data, order))
}

/** The tab in which goods are checked always has a count, even if it is 0. */
function countTabs(call: CallOf<typeof queryTabNumber>) {
  const {data, account, body} = call
  checkStore(account, body.storeId)
  const countsOf = (type: DeskType) => {
    // An order can be in several tabs or in none, so this is a list of lists.
    const tabs = ordersOf(call, body.storeId, type).map((order) => tabsOf(data, order))
    const claims = claimsOf(call, body.storeId, type).length
    const counts: Record<string, number> = {WAIT_REVIEW: 0, REVERSE: claims}
    for (const tab of tabs.flat()) counts[tab] = (counts[tab] ?? 0) + 1
    // The total counts an order once, however many tabs it is in, and skips one that is in none.
    // Three orders with the tabs [A, B], [A] and [] and one claim give A 2, B 1 and a total of 2 +
    // 1 = 3.
    return {...counts, [type]: tabs.filter(({length}) => length).length + claims}
  }
  return {
    pickUpNumMap: countsOf('PICK_UP'),
    flashNumMap: countsOf('FLASH'),
    expressNumMap: countsOf('EXPRESS'),
    offlineNumMap: {OFFLINE: papersAt(call, body.storeId).length},
  }
}

/**
 * A refused prescription ends the order in the same way as a cancellation. For an accepted one,
 * the mark is set before wake is called, so wake already finds the order audited.
 */
function audit(call: CallOf<typeof auditPrescription>) {
  const order = orderFor(call, call.body, 'AUDIT_PRESCRIPTION_ORDER')
  if (!call.body.auditResult) return stop(call, order)
  order.isAudited = true
  wake(order, call.now)
  return true
}

/**
 * Nothing is checked here: callers must pass an order that orderFor has let through.
 */
function stop({data, now}: Caller, order: Order) {
  wake(order, now)
  cancelPaid(data, order, now)
  return true
}

function auditPaper(call: CallOf<typeof auditOfflinePrescription>) {
  const {data, account, body} = call
  const paper = Object.values(data.paperPrescriptions).find((one) => paperCodeOf(one) === body.prescriptionOMSCode)
  // An answer is final. This also covers a code that matches no prescription.
  if (!paper || paper.answer) fail('oms.prescription.changed', '该处方已审核，请刷新后再试')
  checkStore(account, paper.shopId)
  paper.answer = body.auditOperationTypeDict
  return true
}

function handOut(call: CallOf<typeof verifyPickupCode>) {
  const order = orderFor(call, call.body, 'VERIFY_PICK_UP_CODE')
  const code = pickUpCodeOf(order)
  // The code may be sent as a number or with spaces around it, since it is compared as a trimmed
  // text.
  if (String(call.body.pickupCode).trim() !== code) fail('oms.code.wrong', `自提码不正确，这笔订单的自提码是 ${code}`)
  // Completing the order takes this operation away from it, and that is what makes a code work
  // once.
  goTo(call.data, order, 'COMPLETE', call.now)
  return true
}

function takeGoodsBack(call: Call<{reverseApplyOrderId: number}>) {
  const claim = claimFor(call, call.body.reverseApplyOrderId, 'CONFIRM_RECEIVE_GOODS')
  // The mark is removed first, so takeClaimStep gets the claim without it.
  delete claim.isResting
  takeClaimStep(call.data, claim, call.now)
  return true
}

/**
 * A key is the method and path of a request, and the value returned becomes the data of the
 * answer. A search for stores without a name keeps all the stores of the account.
 */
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
    // claimFor runs while the arguments are being prepared, so a claim in the wrong state fails
    // before agree is called.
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
    // The helper is the same as for a rejected application. What differs is the operation that the
    // claim must offer, here the one for goods that were sent back.
    refuse(call.data, claimFor(call, reverseApplyOrderId, 'REFUSE_RECEIVE_GOODS'), reasonContent, call.now)
    return true
  },
}
