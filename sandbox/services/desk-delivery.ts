/*
 * Handles how the staff of a store send out an order: by rider, by their own staff or by courier.
 * Handlers that change an order get it from orderFor with the name of the operation, while those
 * that only read use orderOf. The carrier, trouble and isResting fields of the order record the
 * choice, and wake, goTo and takeStep move it along its stages.
 */
import type {
  callCourier,
  callDeliveryRider,
  getCarrierAccountList,
  getCarrierList,
  selfDelivery,
  selfToExpressDelivery,
} from '@/api/order-management/delivery'
import type {Order} from '../records/trade'
import {carriers} from '../sample/desk'
import {fail, refuseRequest, type Call, type CallOf, type Service} from '../service'
import {goTo, takeStep, wake} from '../trade/orders'
import {parcelTrack, senderView} from '../views/desk'
import {orderFor, orderOf, type Ids} from './order-desk'

const isColdChain = ({riders}: Order) => riders === 'COLD_CHAIN_SELF_RAPID'

/**
 * Serves both a first call for a rider and the switch from own staff to a rider, which differ only
 * in the operation's name.
 */
function callRider(call: CallOf<typeof callDeliveryRider | typeof selfToExpressDelivery>, operation: string) {
  const {body, data, now} = call
  const order = orderFor(call, body, operation)
  if (body.callType === 'CUSTOM') {
    const carrier = carriers.find(({entity}) => entity.id === body.carrierId)
    // Catches an unknown carrier as well as an account that belongs to another one. This comes
    // before any change to the order.
    if (!carrier?.accounts.some(({id}) => id === body.carrierAccountId)) {
      fail('oms.carrier.unknown', '承运商账号不属于该承运商')
    }
    order.carrier = {name: carrier.entity.entityName}
  } else delete order.carrier
  delete order.trouble
  wake(order, now)
  // A cold delivery goes straight to DELIVERING, while other orders first wait for a carrier to
  // accept them.
  goTo(data, order, isColdChain(order) ? 'DELIVERING' : 'PENDING_CARRIER_ACCEPT', now)
  return true
}

/**
 * Also serves the switch from a rider to own staff. The new carrier replaces the old one as a
 * whole, and isOwnStaff marks it as a person from the store.
 */
function deliverOurselves(call: CallOf<typeof selfDelivery>, operation: string) {
  const {body, data, now} = call
  const order = orderFor(call, body, operation)
  order.carrier = {name: `门店配送员 ${body.expressDriverName}`, isOwnStaff: true}
  delete order.trouble
  wake(order, now)
  goTo(data, order, isColdChain(order) ? 'DELIVERING' : 'CARRIER_DELIVERING', now)
  // Set last, after wake and goTo have dealt with the order, so that it rests in its new stage.
  order.isResting = true // The order waits until the staff confirm its arrival.
  return true
}

function bookCourier(call: CallOf<typeof callCourier>) {
  const {body} = call
  const order = orderFor(call, body, 'CALL_COURIER')
  // A CUSTOM call names the carrier itself. Otherwise the carrier is the one that holds the given
  // account.
  const carrier =
    body.callType === 'CUSTOM'
      ? carriers.find(({entity}) => entity.id === body.carrierId)
      : carriers.find(({accounts}) => accounts.some(({id}) => id === body.carrierAccountId))
  if (!carrier) fail('oms.carrier.unknown', '请选择承运商')
  // The staff type in the code of a CUSTOM parcel. For the rest it is made from the order's id,
  // which keeps it distinct: order 701300 gets SG7500701300.
  const code = body.callType === 'CUSTOM' ? body.expressOrderCode : `SG${7_500_000_000 + order.id}`
  // Only a CUSTOM call can get here without a code. The carrier isn't stored yet, so the order
  // stays unchanged.
  if (!code) refuseRequest('"expressOrderCode" is missing')
  order.carrier = {name: carrier.entity.entityName, code}
  // Booking changes no stage. The order moves on with the expressDeliver request, which wakes it
  // and takes the next step.
  order.isResting = true // The order waits until the staff hand it to the courier.
  return true
}

/**
 * Maps the paths of the delivery requests to their handlers. Short ones are written in place, and
 * those shared by two paths are given the operation that tells them apart.
 */
export const deskDelivery: Service = {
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
    // The order is looked up for this operation before its carrier is removed. Its stage is left
    // alone.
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
    // The staff confirm the arrival of an order that may have been resting since they took it out,
    // so it is woken first and then completed.
    goTo(call.data, order, 'COMPLETE', call.now)
    return true
  },
}
