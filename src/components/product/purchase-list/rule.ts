import type {FrontItem} from '@/api/item/search'
import {stepsWithin, toMultiple} from '@/components/common/quantity-stepper/quantity'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {add, subtract} from '@/utils/arithmetic'
import {roundQuantity} from '@/utils/number'

type Item = Pick<FrontItem, 'businessType' | 'minLimitQty' | 'maxLimitQty' | 'sku'>

const MOST = 999

/** In which quantities an item is sold. */
export function getRule({businessType, minLimitQty, maxLimitQty, sku}: Item) {
  const step = sku?.adjustStep || 1
  return {
    step,
    least: minLimitQty || 0,
    most: (maxLimitQty && stepsWithin(maxLimitQty, step)) || MOST,
    isWeighed: businessType === ITEM_BUSINESS_TYPE_DICT.weight,
  }
}

type Rule = ReturnType<typeof getRule>

/** After a press on "+". The same quantity when there may be no more. */
export function stepUp(held: number, {step, least, most}: Rule) {
  const next = held < least ? least : add(held, step)
  return next > most ? held : next
}

/** After a press on "−". The least that is sold may be less than a step: that is taken back too. */
export const stepDown = (held: number, {step}: Rule) => Math.max(subtract(held, step), 0)

/** What is bought in place of the quantity that was typed. Less than the item is sold in is nothing. */
export function toSellable(typed: number, {step, least, isWeighed}: Rule) {
  const quantity = toMultiple(typed, {step})
  if (quantity < least) return 0
  return isWeighed ? roundQuantity(quantity) : quantity
}
