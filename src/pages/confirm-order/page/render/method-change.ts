import type {DeliveryTypeChange, RenderedOrder} from '@/api/trade/checkout'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import {goodsOf, skusOf} from '../../shared/goods'
import {isFromStore} from './methods'

interface Now {
  /** Undefined before the first answer. */
  method: DeliveryMethod | undefined
  orders: RenderedOrder[]
  /**
   * Goods that were moved to another store: the first SKU of each leads to the current one.
   */
  moved?: CheckoutCommonData['afterChangeMap']
  location: DeliveryTypeChange['location']
}

export function methodChange(method: DeliveryMethod, now: Now): Partial<CheckoutCommonData> {
  const change = {selectedDeliveryMethod: method, deliveryTimeMap: {}, afterChangeMap: undefined}
  if (!now.method || now.method === method) return change
  if (isFromStore(method) === isFromStore(now.method)) return {...change, deliveryTypeChangeInfo: {}}
  return {...change, afterChangeMap: codesOf(now), deliveryTypeChangeInfo: shopTypeChange(method, now)}
}

/**
 * The general code of each SKU. `shopTypeChange` names only one SKU for each code, but other lines can hold the same
 * goods, from a second store or moved to this one. Their SKUs lead to the code too.
 */
function codesOf({orders, moved = {}}: Now) {
  const codes: Record<string, string> = Object.fromEntries(
    skusOf(orders).flatMap(({id, generalCode}) => (id && generalCode ? [[id, generalCode]] : [])),
  )
  const before = Object.entries(moved).flatMap(([id, now]) => (codes[now] ? [[id, codes[now]] as const] : []))
  return {...Object.fromEntries(before), ...codes}
}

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
