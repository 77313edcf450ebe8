import type {CalculatedOrder, Calculation} from '@/api/trade/checkout'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {MessageId} from '@/locales/zh-cn'
import type {DeliveryMethod} from '@/services/checkout'
import type {Answered} from '../context'
import type {CheckoutParams} from '../params'

const {online, quickonline, pickup, cold} = ORDER_DELIVERY_METHOD

export const methodTitles: Record<DeliveryMethod, MessageId> = {
  [online]: 'trade.preorder.tab.express',
  [quickonline]: 'trade.preorder.tab.quick',
  [pickup]: 'trade.preorder.tab.pickUpAtStore',
}

/** The backend treats riders as a kind of shipping. */
export const toFulfillment = (method: string) => (method === quickonline ? online : method)

/** Stores serve buyers who want riders or collect their goods. Parcels come from other shops. */
export const isFromStore = (method: DeliveryMethod) => method !== online

/**
 * Tells whether a store's riders bring the order of this shop. If a warehouse sends the other goods, the checkout's way
 * of delivery is that of the parcel. The answer alone doesn't tell, because shops that send parcels can have riders too.
 */
export const isByRider = (
  {rapidDistributeTypeList, shop}: CalculatedOrder,
  method: DeliveryMethod | undefined,
  {input, isNearby}: CheckoutParams,
) =>
  method === quickonline ||
  (method === online && !isNearby && !!rapidDistributeTypeList?.length && !!input.storeIds?.includes(String(shop?.id)))

export const isChilled = ({rapidDistributeType}: CalculatedOrder) => rapidDistributeType === cold

/** Tells whether this order is delivered or collected at a certain time. */
export function hasTime(
  order: CalculatedOrder,
  {choices: {selectedDeliveryMethod: method}, answer}: Pick<Answered, 'choices' | 'answer'>,
  params: CheckoutParams,
) {
  const {pickupTimeVisible, deliveryTimeVisible} = answer.visibleTO ?? {}
  if (method === pickup) return !!pickupTimeVisible
  return !!deliveryTimeVisible && !!order.shopScheduleTimeList?.length && isByRider(order, method, params)
}

/** All ways of delivery that the goods have allowed since the checkout was opened. `method` is what the buyer wanted. */
export function waysAfter(
  {renderTradeContractRspVO: contract}: Calculation,
  before: string[],
  method: DeliveryMethod | undefined,
  {isNearby}: CheckoutParams,
) {
  // If a store's goods are sent as a parcel, the answer is about a warehouse, and not about the store's riders.
  if (before.length && (!method || isFromStore(method) !== isNearby)) return before
  return [online, pickup].filter((way) => before.includes(way) || contract?.bizArea?.includes(way))
}

/**
 * The ways of delivery that the buyer can choose from. `ways` are all those that the goods have allowed so far, so a
 * buyer who has switched to another store can still switch back.
 */
export function methodsOf(ways: string[], params: CheckoutParams, answer: Calculation): DeliveryMethod[] {
  const isInsured = !!answer.renderTradeContractRspVO?.medicalInsuranceOrder
  if (params.isPointsMall && params.isNearby) return isInsured ? [quickonline, pickup] : [quickonline, pickup, online]
  const methods = ways.flatMap((way): DeliveryMethod[] => {
    if (way === online) return params.isNearby ? [online, quickonline] : [online]
    return way === pickup ? [pickup] : []
  })
  // Goods that this store doesn't deliver can still be sent by another shop.
  const all = ways.length === 1 && methods[0] === pickup ? [online, ...methods] : methods
  return isInsured ? all.filter((method) => method !== online) : all
}

interface Asked {
  method: DeliveryMethod | undefined
  fulfillmentType: string
}

/** The way of delivery after an answer: the one that was asked for, unless the goods don't allow it. */
export function methodAfter(
  answer: Calculation,
  offered: DeliveryMethod[],
  params: CheckoutParams,
  asked: Asked,
): DeliveryMethod | undefined {
  const ways = answer.renderTradeContractRspVO?.bizArea ?? []
  const isAllowed = (method: DeliveryMethod) => ways.includes(toFulfillment(method))
  const method = asked.method ?? firstMethod(ways, offered, params, asked.fulfillmentType)
  if (!method || params.isPointsMall || isAllowed(method)) return method
  const others = offered.filter(isAllowed)
  return others.find((other) => isFromStore(other) === isFromStore(method)) ?? others[0] ?? method
}

function firstMethod(
  ways: string[],
  offered: DeliveryMethod[],
  {input, isNearby, isPointsMall}: CheckoutParams,
  fulfillmentType: string,
) {
  if (ways.length === 1 && ways[0] === pickup) return pickup
  if (isNearby) return !isPointsMall && input.overCoveredArea && ways.includes(pickup) ? pickup : quickonline
  return offered.find((method) => method === fulfillmentType) ?? offered[0]
}
