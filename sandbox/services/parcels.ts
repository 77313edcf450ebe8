/*
 * Shows the parcels of an order or a return, and lets the buyer confirm a parcel or postpone the
 * deadline for confirming. Each handler reaches parcels only through an order or after-sale that
 * passed its ownership lookup. The two handlers that change something also check the order's
 * current offers.
 */
import type {
  postApiTradeFulfillmentPackagesAllSearch,
  postApiTradeFulfillmentPackagesSignSearch,
  postApiTradeFulfillmentPackagesToPostponeOrder,
  postApiTradeFulfillmentPackagesToSign,
} from '@/api/trade/packages'
import {byId, fail, type CallOf, type Service} from '../service'
import {sign} from '../trade/orders'
import {parcelToSign, parcelView, returnedParcelView} from '../views/parcel'
import {ownAfterSale} from './after-sales'
import {checkOffer, ownOrder} from './orders'

const POSTPONED_DAYS = 3

function findParcels(call: CallOf<typeof postApiTradeFulfillmentPackagesAllSearch>) {
  const {data, body, now} = call
  // The presence of the key decides, not its value: a body with reverseTradeOrderId asks about
  // goods sent back.
  if ('reverseTradeOrderId' in body) return returnedParcelView(data, ownAfterSale(call, body.reverseTradeOrderId), now)
  const order = ownOrder(call, body.tradeOrderId)
  return order.parcels.map((parcel) => parcelView(data, order, parcel, now))
}

function findUnsigned(call: CallOf<typeof postApiTradeFulfillmentPackagesSignSearch>) {
  const order = ownOrder(call, call.body.tradeOrderId)
  return order.parcels.filter(({signedAt}) => !signedAt).map((parcel) => parcelToSign(call.data, order, parcel))
}

function confirm(call: CallOf<typeof postApiTradeFulfillmentPackagesToSign>) {
  const order = ownOrder(call, call.body.orderId)
  const parcel = byId(order.parcels, call.body.packageId ?? 0)
  // A parcel that is already signed skips the offer check, so confirming it twice isn't refused
  // because the order has moved on.
  if (!parcel.signedAt) checkOffer(call, order, 'confirm')
  sign(order, parcel, call.now)
  return true
}

function postpone(call: CallOf<typeof postApiTradeFulfillmentPackagesToPostponeOrder>) {
  const order = ownOrder(call, call.body.orderId)
  // Comes before the offer check, so that a second attempt gets this more precise message.
  if (order.isPostponed) fail('trade.order.postponed', '每笔订单只能延长一次收货时间')
  checkOffer(call, order, 'buyerPostponeConfirmDeadline')
  order.isPostponed = true
  // The answer is the number of days gained, not a plain success flag.
  return POSTPONED_DAYS
}

export const parcels: Service = {
  'POST /api/trade/fulfillment/packages/all/search': findParcels,
  'POST /api/trade/fulfillment/packages/sign/search': findUnsigned,
  'POST /api/trade/fulfillment/packages/to-sign': confirm,
  'POST /api/trade/fulfillment/packages/to-postpone/order': postpone,
}
