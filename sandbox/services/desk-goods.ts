/*
 * Handles the goods of an order at the store's desk: partial refunds, the review of what was
 * picked, and the rule on trace codes. A review compares the submitted lots and codes with the
 * order, and the codes it accepts go into soldTraceCodes, shared by all orders, so that later
 * reviews refuse them. Changes start with a check of the operation or of the store.
 */
import type {getPartReview, getPartReviewInfo, partRefund, postApiGetLotNo} from '@/api/order-management/goods'
import type {goodsRuleChange} from '@/api/order-management/orders'
import {lotsOf} from '../sample/desk'
import {byId, fail, page, type Call, type CallOf, type Service} from '../service'
import {refundPart} from '../trade/after-sale-steps'
import {checkStore} from '../trade/desk'
import {takeStep, wake} from '../trade/orders'
import {deskIdOf, refundLineView, thingsOf} from '../views/desk'
import {orderFor, orderOf, type Ids} from './order-desk'

function refundSome(call: CallOf<typeof partRefund>) {
  const {data, body, now} = call
  const order = orderFor(call, body, 'PART_REFUND')
  // The lines come in two shapes, with a fulfilment line id or an allot line id, and both are
  // brought to one form for refundPart.
  const lines = body.partRefundLineTOList.map((line) => ({
    orderLineId: 'fulfillmentLineId' in line ? line.fulfillmentLineId : line.allotOrderLineId,
    quantity: line.refundNum,
  }))
  const isSent = order.parcels.length > 0
  // Before there is a parcel, the refund is a cancellation whatever applyType says. After that,
  // RETURN means that goods come back, and anything else is a refund alone.
  const type = !isSent ? 'SALE_CANCEL_BEFORE_SHIP' : body.applyType === 'RETURN' ? 'SALE_RETURN' : 'SALE_REFUND'
  refundPart(data, order, {type, lines, withFreight: body.isRefundShipAmt}, now)
  return true
}

const reviewInfo = (call: CallOf<typeof getPartReviewInfo>) => {
  // The review request calls the id a code, so it is passed on under the name that orderFor
  // expects.
  const order = orderFor(call, {fulfilmentOrderId: call.body.fulfilmentOrderCode}, 'ORDER_REVIEW')
  return {allotOrderId: deskIdOf(order), thingsToCharge: thingsOf(call.data, order)}
}

function review(call: CallOf<typeof getPartReview>) {
  const {data, body, now} = call
  const order = orderFor(call, {fulfilmentOrderId: body.allotOrderId ?? 0}, 'ORDER_REVIEW')
  // Things without a trace code add nothing to the list.
  const codes = body.thingsToCharge.flatMap(({traceCode}) => traceCode || [])
  const sold = codes.filter((code) => data.soldTraceCodes.includes(code))
  // Codes sold before are reported in the answer and not as a failure, one line for each. Nothing
  // has been changed at this point.
  if (sold.length) return {isSuccess: false, errorMsg: sold.map((code) => `${code}:该追溯码已销售`).join('\r\n')}
  const checked = body.thingsToCharge.filter(({lotIdModel}) => lotIdModel?.lotId)
  // A thing counts as checked once it has a lot. If the order has three things and two have lots,
  // the review is refused.
  if (checked.length < thingsOf(data, order).length) fail('oms.review.incomplete', '还有商品未复核')
  // The codes are recorded only after both checks, because a refused review would otherwise block
  // its own codes on the next try.
  data.soldTraceCodes.push(...codes)
  order.isReviewed = true
  wake(order, now)
  // Only an order still waiting to be picked moves on. In any other stage it is just marked as
  // reviewed.
  if (order.steps.at(-1)?.stage === 'PENDING_PICK') takeStep(data, order, now)
  return {isSuccess: true}
}

/** The id belongs to a line of an order, or to a line of an after-sale. */
function changeRule({data, account, body}: CallOf<typeof goodsRuleChange>) {
  const claimed = Object.values(data.afterSales).flatMap(({lines}) => lines)
  // The id of an after-sale line is translated to its order line. An id that matches none is taken
  // as an order line's own.
  const id = claimed.find((line) => line.id === body.id)?.orderLineId ?? body.id
  const order = Object.values(data.orders).find(({lines}) => lines.some((line) => line.id === id))
  if (!order) fail('oms.line.unknown', '没有找到这件商品')
  // The request names no order, so the store can be checked only once the line has led to one, and
  // this must come before the change.
  checkStore(account, order.shopId)
  byId(order.lines, id).needsNoTraceCodes = true
  return true
}

export const deskGoods: Service = {
  'POST /api/order/getPartRefund': (call: Call<Ids>) => {
    const order = orderOf(call, call.body)
    const lines = order.lines.map((line) => refundLineView(call.data, order, line))
    // The lines are the same in both cases, but the caller expects them under the name that fits
    // the kind of id it sent.
    return call.body.fulfilmentOrderId ? {fulfilmentOrderLineBOList: lines} : {allotOrderLineBOList: lines}
  },
  'POST /api/order/partRefund': refundSome,
  'POST /api/order/get/reviewInfo': reviewInfo,
  'POST /api/order/get/lotNo': ({body}: CallOf<typeof postApiGetLotNo>) => page(lotsOf(body.posCode), body),
  'POST /api/order/review': review,
  'POST /api/order/rule/change': changeRule,
}
