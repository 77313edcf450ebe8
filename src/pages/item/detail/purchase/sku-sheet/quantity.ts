import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {multiply} from '@/utils/arithmetic'
import {getPrecision} from '@/utils/number'
import type {ItemDynamicData} from '../../data/records'
import type {PurchaseSource} from '../../data/vocabulary'
import {termsOf} from './terms'

type Sold = Pick<ItemDynamicData, 'sku' | 'price' | 'selectedSkuStock' | 'singlePromotion' | 'purchaseAvailabilityTO'>

const isSet = (type: string | null | undefined) => !!type && type !== 'NOT_LIMITED'

/** With how much the buyer begins. */
export function startOf({sku, purchaseAvailabilityTO: rule}: Pick<Sold, 'sku' | 'purchaseAvailabilityTO'>) {
  const step = sku?.adjustStep || 1
  const count = (isSet(rule?.initPurchaseType) && rule?.initPurchaseValue) || 1
  return rule?.initPurchaseType === 'QUANTITY' ? count : getPrecision(multiply(count, step))
}

/** How much of the SKU can be bought. Promotions have a stock of their own. */
export function rangeOf(item: Sold, businessType: string | undefined, source: PurchaseSource) {
  const {sku, purchaseAvailabilityTO: rule} = item
  const isWeighed = businessType === ITEM_BUSINESS_TYPE_DICT.weight
  const {isInPromotion, stock} = termsOf(item, source)
  const limit = (isSet(rule?.limitPurchaseType) && rule?.limitPurchaseValue) || Infinity
  const max = Math.min(limit, isWeighed ? stock : Math.floor(stock))
  return {
    step: sku?.adjustStep || 1,
    // Who may have less than that takes all of it.
    min: Math.min(max, startOf(item)),
    max,
    isInPromotion,
    unit: isWeighed && sku?.adjustStep ? (sku.unitName ?? '') : undefined,
  }
}

export type QuantityRange = ReturnType<typeof rangeOf>
