/*
 * Answers the shopper's requests about a cold delivery at the door: show the receipt, accept the
 * goods or refuse them. The three handlers first find the order through ownOrder, with the id from
 * the request. Accepting signs for the parcels, while refusing relies on an after-sale made
 * beforehand and signs only for what is left over.
 */
import type {coldChainDetail, coldChainReject, coldChainSign} from '@/api/trade/cold-chain'
import {fail, type CallOf, type Service} from '../service'
import {afterSalesOf, isOver, quantityLeft} from '../trade/after-sales'
import {sign} from '../trade/orders'
import {coldChainReceipt} from '../views/cold-chain'
import {checkOffer, ownOrder} from './orders'

/**
 * The offer is checked before any parcel is signed, so a refused request leaves the order as it
 * was.
 */
function accept(call: CallOf<typeof coldChainSign>) {
  const order = ownOrder(call, call.body.tradeOrderId)
  checkOffer(call, order, 'coldChainReceiptOrder')
  for (const parcel of order.parcels) sign(order, parcel, call.now)
  return true
}

const REJECT_TYPES = {all: '1', part: '2', onReceipt: '3'}

/**
 * The app has already made an after-sale of what the buyer refuses. If that is only a part, the buyer has received the
 * rest.
 */
function refuse(call: CallOf<typeof coldChainReject>) {
  const {data, body, now} = call
  const order = ownOrder(call, body.tradeOrderId)
  if (!Object.values(REJECT_TYPES).includes(body.rejectType)) fail('trade.cold.chain.reject', '请选择拒收类型')
  // One after-sale that isn't over is enough. Finished ones don't count, so an old claim can't
  // back a new refusal.
  if (!afterSalesOf(data, order).some((claim) => !isOver(claim))) fail('trade.cold.chain.reject', '请先申请售后')
  const hasRest = order.lines.some((line) => quantityLeft(data, order, line) > 0)
  // With two packs and one claimed, one is left and the parcels are signed. The other two types
  // sign nothing here.
  if (body.rejectType === REJECT_TYPES.part && hasRest) for (const parcel of order.parcels) sign(order, parcel, now)
  return true
}

export const coldChain: Service = {
  'POST /api/trade/order/coldChain/detail': (call: CallOf<typeof coldChainDetail>) =>
    coldChainReceipt(call.data, ownOrder(call, call.body.tradeOrderId)),
  'POST /api/trade/order/coldChain/sign': accept,
  'POST /api/trade/order/coldChain/reject': refuse,
}
