import type {FrontItem} from '@/api/item/search'
import {stepsWithin, toMultiple} from '@/components/common/quantity-stepper/quantity'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {add, subtract} from '@/utils/arithmetic'
import {needsPrescription} from '@/utils/medicine'
import {roundQuantity} from '@/utils/number'

type Item = Pick<FrontItem, 'businessType' | 'minLimitQty' | 'maxLimitQty' | 'sku'>

const DEFAULT_MAX = 999

export function getRule({businessType, minLimitQty, maxLimitQty, sku}: Item) {
  const step = sku?.adjustStep || 1
  return {
    step,
    min: minLimitQty || 0,
    max: (maxLimitQty && stepsWithin(maxLimitQty, step)) || DEFAULT_MAX,
    isWeighed: businessType === ITEM_BUSINESS_TYPE_DICT.weight,
  }
}

type Rule = ReturnType<typeof getRule>

/**
 * Group purchases and presales begin on the item's own page. From a store's cart the checkout sells these goods at their
 * ordinary price, and not at the one that their card shows.
 */
export const isSoldOnItsPage = ({playType}: Pick<FrontItem, 'playType'>) =>
  playType === CAMPAIGN_SUB_TYPE.groupPurchasing || playType === CAMPAIGN_SUB_TYPE.presale

/** Whether a store's cart takes more of an item. What it holds already can always be taken out. */
export const canAdd = (item: FrontItem) =>
  !isSoldOnItsPage(item) && !needsPrescription(item.medicineType) && item.inStock !== 0

/** The quantity after a press on "+". At the limit it stays the same. */
export function stepUp(held: number, {step, min, max}: Rule) {
  const next = held < min ? min : add(held, step)
  return next > max ? held : next
}

/** The quantity after a press on "−". If less than a step is left, it becomes 0. */
export const stepDown = (held: number, {step}: Rule) => Math.max(subtract(held, step), 0)

/** The quantity that is sold in place of the typed one. Anything below the minimum becomes 0. */
export function toSellable(typed: number, {step, min, isWeighed}: Rule) {
  const quantity = toMultiple(typed, {step})
  if (quantity < min) return 0
  return isWeighed ? roundQuantity(quantity) : quantity
}
