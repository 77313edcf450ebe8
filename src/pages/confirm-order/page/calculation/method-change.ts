import type {CalculatedOrder, DeliveryTypeChange} from '@/api/trade/checkout'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import {getCommonData} from '@/services/common-data'
import {goodsOf, ordersOf, skusOf} from '../../shared/goods'
import type {Answered} from '../context'
import {isFromStore} from './methods'

/**
 * The changes in the slot `preOrderCommonData` when the buyer chooses another way of delivery. The answer must belong to
 * the choices, because it tells which goods may have to come from other shops.
 */
export function methodChange(
  method: DeliveryMethod,
  {choices, answer}: Pick<Answered, 'choices' | 'answer'>,
): CheckoutCommonData {
  const {selectedDeliveryMethod: last, afterChangeMap: moved} = choices
  const change = {selectedDeliveryMethod: method, deliveryTimeMap: {}, afterChangeMap: undefined}
  if (!last) return change
  if (isFromStore(method) === isFromStore(last)) return {...change, deliveryTypeChangeInfo: {}}
  const orders = ordersOf(answer)
  return {...change, afterChangeMap: codesOf(orders, moved), deliveryTypeChangeInfo: shopTypeChange(method, orders)}
}

/**
 * Maps SKUs to their general codes. `shopTypeChange` names only one SKU for each code, but several lines may hold the
 * same goods, from a second store or after a switch of stores. This map covers all of them. `moved` leads from the SKUs
 * with which the checkout was opened to the current ones.
 */
function codesOf(orders: CalculatedOrder[], moved: CheckoutCommonData['afterChangeMap'] = {}) {
  const codes: Record<string, string> = Object.fromEntries(
    skusOf(orders).flatMap(({id, generalCode}) => (id && generalCode ? [[id, generalCode]] : [])),
  )
  const before = Object.entries(moved).flatMap(([id, now]) => (codes[now] ? [[id, codes[now]] as const] : []))
  return {...Object.fromEntries(before), ...codes}
}

/** Asks for the same goods from the other type of shop: stores nearby instead of the online mall, or the reverse. */
function shopTypeChange(method: DeliveryMethod, orders: CalculatedOrder[]): DeliveryTypeChange {
  const isToStore = isFromStore(method)
  const {varietyIds, generalCodeWithSkuMap} = goodsOf(orders)
  const {changedPosition, autoPosition} = getCommonData()
  return {
    varietyIdList: varietyIds,
    generalCodeWithSkuMap,
    beforeTradeType: isToStore ? 'B2C' : 'O2O',
    afterTradeType: isToStore ? 'O2O' : 'B2C',
    location: {
      lat: changedPosition.latitude ?? autoPosition.latitude,
      lon: changedPosition.longitude ?? autoPosition.longitude,
    },
  }
}
