import type {DeliveryTypeChange, RenderedOrder} from '@/api/trade/checkout'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import {goodsOf, skusOf} from '../../shared/goods'
import {isFromStore} from './methods'

interface Now {
  /** None before the first answer. */
  method: DeliveryMethod | undefined
  /** What is sold so far, by which shops. */
  orders: RenderedOrder[]
  /** From which SKUs of the opener's these have come. */
  moved?: CheckoutCommonData['afterChangeMap']
  /** Where the buyer is. */
  location: DeliveryTypeChange['location']
}

/** What the buyer's choice of a way of delivery changes in the slot. */
export function methodChange(method: DeliveryMethod, now: Now): Partial<CheckoutCommonData> {
  const change = {selectedDeliveryMethod: method, deliveryTimeMap: {}, afterChangeMap: undefined}
  if (!now.method || now.method === method) return change
  if (isFromStore(method) === isFromStore(now.method)) return {...change, deliveryTypeChangeInfo: {}}
  return {...change, afterChangeMap: codesOf(now), deliveryTypeChangeInfo: shopTypeChange(method, now)}
}

/**
 * `shopTypeChange` names one SKU for each code. Other lines may have the same goods: from a second store, or moved to
 * this one. This leads all of them to the code.
 */
function codesOf({orders, moved = {}}: Now) {
  const codes: Record<string, string> = Object.fromEntries(
    skusOf(orders).flatMap(({id, generalCode}) => (id && generalCode ? [[id, generalCode]] : [])),
  )
  const before = Object.entries(moved).flatMap(([id, now]) => (codes[now] ? [[id, codes[now]] as const] : []))
  return {...Object.fromEntries(before), ...codes}
}

/** Asks for the same goods from shops of the other type. */
function shopTypeChange(method: DeliveryMethod, {orders, location}: Now): DeliveryTypeChange {
  const isToStore = isFromStore(method)
  const {varietyIds, generalCodeWithSkuMap} = goodsOf(orders)
  return {
    varietyIdList: varietyIds,
    generalCodeWithSkuMap,
    beforeTradeType: isToStore ? 'B2C' : 'O2O',
    afterTradeType: isToStore ? 'O2O' : 'B2C',
    location,
  }
}
