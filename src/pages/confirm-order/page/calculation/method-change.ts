import type {CalculatedOrder, DeliveryTypeChange} from '@/api/trade/checkout'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import {goodsOf, skusOf} from '../../shared/goods'
import {isFromStore} from './methods'

interface Now {
  method: DeliveryMethod | undefined
  orders: CalculatedOrder[]
  /** Maps the SKUs with which the checkout was opened to the current ones. */
  moved?: CheckoutCommonData['afterChangeMap']
  location: DeliveryTypeChange['location']
}

/** The changes in the slot `preOrderCommonData` when the buyer chooses another way of delivery. */
export function methodChange(method: DeliveryMethod, now: Now): Partial<CheckoutCommonData> {
  const change = {selectedDeliveryMethod: method, deliveryTimeMap: {}, afterChangeMap: undefined}
  if (!now.method) return change
  if (isFromStore(method) === isFromStore(now.method)) return {...change, deliveryTypeChangeInfo: {}}
  return {...change, afterChangeMap: codesOf(now), deliveryTypeChangeInfo: shopTypeChange(method, now)}
}

/**
 * Maps SKUs to their general codes. `shopTypeChange` names only one SKU for each code, but several lines may hold the
 * same goods, from a second store or after a switch of stores. This map covers all of them.
 */
function codesOf({orders, moved = {}}: Now) {
  const codes: Record<string, string> = Object.fromEntries(
    skusOf(orders).flatMap(({id, generalCode}) => (id && generalCode ? [[id, generalCode]] : [])),
  )
  const before = Object.entries(moved).flatMap(([id, now]) => (codes[now] ? [[id, codes[now]] as const] : []))
  return {...Object.fromEntries(before), ...codes}
}

/** Asks for the same goods from the other type of shop: stores nearby instead of the online mall, or the reverse. */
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
