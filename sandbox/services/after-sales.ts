/*
 * Answers the app's requests about refunds, returns and exchanges, and leaves the rules of trade
 * to the functions in `trade`. Usually the app first asks for a calculation, which stores nothing,
 * and then applies with the id that it got. Later requests find the stored after-sale by its id,
 * to show it, to report the parcel sent back or to withdraw it. Each request passes through
 * `ownOrder`, `ownAfterSale` or a filter by user, so that people reach only what is theirs. Times
 * come from the call's `now`.
 */
import {orderBy} from 'es-toolkit'
import type {
  postApiTradeReverseBuyerApply,
  postApiTradeReverseBuyerRender,
  postApiTradeReverseBuyerReturn,
  postApiTradeReverseBuyerRevoke,
  postApiTradeReverseBuyPage,
  postApiTradeReverseBuySelectItem,
} from '@/api/trade/after-sales'
import {toFen} from '../money'
import type {AfterSale} from '../records/trade'
import {byId, fail, newId, page, type Call, type CallOf, type Service} from '../service'
import {exchangesFor} from '../trade/after-sales'
import {apply, reckonClaim, sendBack, typesFor, withdraw} from '../trade/after-sale-steps'
import {claimableQuantity} from '../trade/vouchers'
import {postedPicture} from '../uploads'
import {afterSaleDetail, afterSaleView, applicationView} from '../views/after-sale'
import {boughtSku} from '../views/order-line'
import {checkArchive, ownOrder, searchTextOf} from './orders'

/**
 * An unknown id and somebody else's after-sale get the same failure, so the answer doesn't reveal
 * which ids exist.
 */
export function ownAfterSale({data, user}: Pick<Call<unknown>, 'data' | 'user'>, id: unknown) {
  const afterSale = data.afterSales[Number(id)]
  return afterSale?.userId === user.profile.id ? afterSale : fail('trade.reverse.unknown', '没有找到这笔售后')
}

/**
 * The conditions must hold together. The code that is searched for may be that of the after-sale
 * or of its order, and the free text is looked up in both codes' surroundings as one string. In
 * the staff's own mall only after-sales of in-house orders are listed.
 */
function findAfterSales({data, user, body, mall}: CallOf<typeof postApiTradeReverseBuyPage>) {
  // An empty word is contained in every text, so a missing filter lets everything through.
  const word = body.reverseTradeOrderCode ?? ''
  const found = Object.values(data.afterSales).filter(
    ({userId, code, orderId, archivedAt}) =>
      userId === user.profile.id &&
      !!archivedAt === !!body.isArchived &&
      (mall !== 'in-house' || data.orders[orderId].isInHouse) &&
      (code.includes(word) || data.orders[orderId].code.includes(word)) &&
      `${code} ${searchTextOf(data, data.orders[orderId])}`.includes(body.fuzzyValue?.value ?? ''),
  )
  // The first step is the application, so its time gives the order, newest first. The id decides
  // between equal times and keeps pages stable.
  const latest = orderBy(found, [({steps}) => steps[0].at, 'id'], ['desc', 'desc'])
  const paging = page(latest, body, (one) => afterSaleView(data, one))
  return {reverseTradeOrderPaging: {...paging, count: paging.total}}
}

function findAfterSale(call: Call<unknown>) {
  const afterSale = ownAfterSale(call, call.params.id)
  // Values in the query are texts, so only the exact word "true" asks for the archive.
  checkArchive(afterSale, call.query.isArchived === 'true')
  return afterSaleDetail(call.data, afterSale, call.locale)
}

type Lines = {tradeOrderLineId?: number; reverseQty?: number | null}[]

/**
 * Works out what a claim would bring, without storing it. `create` later receives what the
 * customer made of this proposal.
 */
function calculate(call: CallOf<typeof postApiTradeReverseBuyerRender>) {
  const {data, body} = call
  const {tradeOrderId, reverseTradeOrderType, reverseTradeOrderLineList} = body.reverseTradeOrder
  const order = ownOrder(call, tradeOrderId)
  const types = typesFor(data, order)
  // A requested type counts only if the order allows it now. Without a request the first allowed
  // type is taken. If the order allows SALE_REFUND and SALE_RETURN, no type gives SALE_REFUND,
  // while SALE_EXCHANGE gives undefined and is refused below.
  const type = types.find((one) => one === reverseTradeOrderType) ?? (reverseTradeOrderType ? undefined : types.at(0))
  if (!type) fail('reverse.type.refused', '订单状态已变化，暂时不能申请这类售后')
  const asked: Lines = reverseTradeOrderLineList
  const lines = asked.map(({tradeOrderLineId = 0, reverseQty}) => {
    const line = byId(order.lines, tradeOrderLineId)
    // Null and a missing quantity both mean as much as can still be claimed. A quantity of 0 stays
    // 0.
    return {orderLineId: line.id, quantity: reverseQty ?? claimableQuantity(data, order, line)}
  })
  // Each calculation hands out a new id. The app sends it back when it applies, and the after-sale
  // is then stored under it.
  return applicationView(data, order, {id: newId(), type, claim: reckonClaim(data, order, lines)})
}

/**
 * The anchors make the whole text match, and the return type lets the claim below use `type` as
 * one of the known types.
 */
const isType = (type: string): type is AfterSale['type'] =>
  /^SALE_(REFUND|RETURN|EXCHANGE|CANCEL_BEFORE_SHIP)$/.test(type)

function create(call: CallOf<typeof postApiTradeReverseBuyerApply>) {
  const {data, body, now} = call
  const {id, tradeOrderId, reverseTradeOrderType: type, applyRefundAmt, ...given} = body.reverseTradeOrder
  const order = ownOrder(call, tradeOrderId)
  if (!isType(type)) fail('reverse.type.unknown', '请选择售后类型')
  if (!given.reverseReason) fail('reverse.reason.missing', '请选择售后原因')
  // Takes digits with at most two decimals: "12", "12." and "12.34" pass, while "12.345", "-1" and
  // "1e3" don't. A missing amount is allowed and stays undefined in the claim.
  const isAmount = applyRefundAmt === undefined || /^\d+(\.\d{0,2})?$/.test(String(applyRefundAmt))
  if (!isAmount) fail('reverse.amount.invalid', '退款金额不正确')
  // Only the first remark is read. If the list is empty, the claim gets an empty text and no
  // pictures.
  const [remark] = given.baseDataInfo.remarkList
  // Translates the app's names into those of the records. The amount is converted by `toFen`, and
  // a replacement is passed on only for an exchange, even if the app sends one with another type.
  const claim = {
    id: id ?? newId(),
    type,
    reason: given.reverseReason,
    text: remark?.remark ?? '',
    pictures: remark?.attachmentList?.files?.map(({url}) => postedPicture(call, url)) ?? [],
    amount: applyRefundAmt === undefined ? undefined : toFen(Number(applyRefundAmt)),
    lines: given.reverseTradeOrderLineList.map(({tradeOrderLineId = 0, reverseQty, derivativeShopSku}) => ({
      orderLineId: tradeOrderLineId,
      quantity: Number(reverseQty),
      exchangeSkuId: type === 'SALE_EXCHANGE' ? derivativeShopSku?.id : undefined,
    })),
  }
  apply(data, order, claim, now)
  return {operationFlag: true}
}

function findExchanges(call: CallOf<typeof postApiTradeReverseBuySelectItem>) {
  const {data, body} = call
  // The line is looked up within the caller's own order, so a line of a foreign order can't be
  // found.
  const line = byId(ownOrder(call, body.orderId).lines, body.orderLineId ?? 0)
  return {shopSkuList: exchangesFor(data, line).map((id) => boughtSku(data, id))}
}

function returnGoods(call: CallOf<typeof postApiTradeReverseBuyerReturn>) {
  const {serviceCode, serviceProvider} = call.body.packageInfo
  // The carrier and the parcel's code come from the customer. `as const` keeps the mode as a
  // literal, which a plain string would not be.
  const returned = {mode: 'SELF_DELIVERY', carrier: serviceProvider.name, code: serviceCode, at: call.now} as const
  sendBack(ownAfterSale(call, call.body.id), returned)
  return true
}

function revoke(call: CallOf<typeof postApiTradeReverseBuyerRevoke>) {
  // Ownership is checked while the arguments are evaluated, so `withdraw` isn't reached for a
  // foreign after-sale.
  withdraw(call.data, ownAfterSale(call, call.body.id), call.now)
  return true
}

export const afterSales: Service = {
  'POST /api/trade/reverse/buy/page': findAfterSales,
  'POST /api/trade/reverse/buy/detail/:id': findAfterSale,
  'POST /api/trade/reverse/buy/select-item': findExchanges,
  'POST /api/trade/reverse/buyer/render': calculate,
  'POST /api/trade/reverse/buyer/apply': create,
  'POST /api/trade/reverse/buyer/return': returnGoods,
  'POST /api/trade/reverse/buyer/revoke': revoke,
}
