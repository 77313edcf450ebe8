import type {TradeRenderResult} from '@/api/trade/checkout'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {MessageId} from '@/locales/zh-cn'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import type {CheckoutParams} from '../params'

const {online, quickonline, pickup} = ORDER_DELIVERY_METHOD

export const methodTitles: Record<DeliveryMethod, MessageId> = {
  [online]: 'trade.preorder.tab.express',
  [quickonline]: 'trade.preorder.tab.quick',
  [pickup]: 'trade.preorder.tab.pickUpAtStore',
}

/** Riders are one way to ship, as the backend sees it. */
export const toFulfillment = (method: string) => (method === quickonline ? online : method)

/**
 * The ways of delivery that the buyer can choose from. `ways` are those that the goods allowed when the checkout was
 * opened: a switch to another store must not take the way back away.
 */
export function methodsOf(ways: string[], params: CheckoutParams, answer: TradeRenderResult): DeliveryMethod[] {
  const isInsured = !!answer.renderTradeContractRspVO?.medicalInsuranceOrder
  if (params.isPointsO2o) return isInsured ? [quickonline, pickup] : [quickonline, pickup, online]
  const methods = ways.flatMap((way): DeliveryMethod[] => {
    if (way === online) return params.isO2o ? [online, quickonline] : [online]
    return way === pickup ? [pickup] : []
  })
  // What can only be fetched from this store can still be sent by another shop.
  const all = ways.length === 1 && methods[0] === pickup ? [online, ...methods] : methods
  return isInsured ? all.filter((method) => method !== online) : all
}

interface Asked {
  fulfillmentType?: string
  isFirst: boolean
}

/** The way of delivery that fits an answer, unless the buyer has asked for one. */
export function methodFor(
  answer: TradeRenderResult,
  offered: DeliveryMethod[],
  {redirect, isO2o, isPointsO2o}: CheckoutParams,
  slot: CheckoutCommonData,
  {fulfillmentType, isFirst}: Asked,
): DeliveryMethod | undefined {
  const ways = answer.renderTradeContractRspVO?.bizArea ?? []
  if (ways.length === 1 && ways[0] === pickup) return pickup
  if (isPointsO2o) return quickonline
  if (isO2o && isFirst) return redirect.overCoveredArea && ways.includes(pickup) ? pickup : quickonline
  return slot.selectedDeliveryMethod ?? offered.find((method) => method === fulfillmentType) ?? offered[0]
}
