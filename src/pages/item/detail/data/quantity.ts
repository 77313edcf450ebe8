import type {ShopSku} from '@/api/item/product'
import {multiply} from '@/utils/arithmetic'
import {roundQuantity} from '@/utils/number'
import type {ItemDynamicData} from './records'

type Sku = Pick<ShopSku, 'adjustStep'> | undefined

/** Quantities are multiples of this step. */
export const stepOf = (sku: Sku) => sku?.adjustStep || 1

export const isShort = (stock: number, sku: Sku) => !stock || stock < stepOf(sku)

export const isLimited = (type: string | null | undefined) => !!type && type !== 'NOT_LIMITED'

/** The quantity with which the buyer starts. */
export function startOf({sku, purchaseAvailabilityTO: rule}: Pick<ItemDynamicData, 'sku' | 'purchaseAvailabilityTO'>) {
  const count = (isLimited(rule?.initPurchaseType) && rule?.initPurchaseValue) || 1
  return rule?.initPurchaseType === 'QUANTITY' ? count : roundQuantity(multiply(count, stepOf(sku)))
}
