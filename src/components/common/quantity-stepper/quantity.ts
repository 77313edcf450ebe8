import {add, divide, multiply, subtract} from '@/utils/arithmetic'
import {roundQuantity} from '@/utils/number'

export interface Rule {
  step?: number
  min?: number
  max?: number
  /** Whether the item is only sold in whole steps. */
  needIntegerMultiplier?: boolean
}

/** Rounds a quantity up to whole steps. */
export const toMultiple = (quantity: number, {step = 1, needIntegerMultiplier = true}: Rule) =>
  needIntegerMultiplier && step ? multiply(Math.ceil(divide(quantity, step)), step) : quantity

/** Rounds a limit down to whole steps. */
export const stepsWithin = (limit: number, step: number) =>
  roundQuantity(multiply(Math.floor(divide(limit, step)), step))

/** The quantity that is sold in place of the typed one. A `min` or `max` of 0 means no limit. */
export function toSellable(quantity: number, rule: Rule) {
  const least = Math.max(toMultiple(quantity, rule), rule.min || -Infinity)
  return Math.min(least, rule.max || Infinity)
}

export const stepUp = (quantity: number, rule: Rule) => add(toMultiple(quantity, rule), rule.step ?? 1)
export const stepDown = (quantity: number, rule: Rule) => subtract(toMultiple(quantity, rule), rule.step ?? 1)
