import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {isLimited, startOf, stepOf} from '../../data/quantity'
import type {ItemDynamicData} from '../../data/records'
import type {PurchaseSource} from '../../data/vocabulary'
import {termsOf} from './terms'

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
