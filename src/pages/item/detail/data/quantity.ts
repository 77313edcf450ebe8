import type {ShopSku} from '@/api/item/product'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {multiply} from '@/utils/arithmetic'
import {roundQuantity} from '@/utils/number'
import {termsOf} from './promotion'
import type {ItemDynamicData} from './records'
import type {PurchaseSource} from './vocabulary'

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

type Sold = Pick<ItemDynamicData, 'sku' | 'price' | 'selectedSkuStock' | 'singlePromotion' | 'purchaseAvailabilityTO'>

/** How much of the SKU can be bought. Promotions have a stock of their own. */
export function rangeOf(item: Sold, businessType: string | undefined, source: PurchaseSource) {
  const {sku, purchaseAvailabilityTO: rule} = item
  const isWeighed = businessType === ITEM_BUSINESS_TYPE_DICT.weight
  const {isInPromotion, stock} = termsOf(item, source)
  const limit = (isLimited(rule?.limitPurchaseType) && rule?.limitPurchaseValue) || Infinity
  const max = Math.min(limit, isWeighed ? stock : Math.floor(stock))
  return {
    step: stepOf(sku),
    // If less than the usual minimum is left, the buyer has to take all of it.
    min: Math.min(max, startOf(item)),
    max,
    isInPromotion,
    unit: isWeighed && sku?.adjustStep ? (sku.unitName ?? '') : undefined,
  }
}

export type QuantityRange = ReturnType<typeof rangeOf>

export interface ChosenQuantity {
  quantity: number
  /** The minimum at the time of the choice. */
  min: number
}

/**
 * The chosen quantity, limited to the current range. If the minimum has changed since, the quantity starts anew with
 * it.
 */
export const quantityIn = ({min, max}: QuantityRange, chosen: ChosenQuantity | undefined) =>
  chosen?.min === min ? Math.min(chosen.quantity, max) : min
