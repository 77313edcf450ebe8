import {add, divide, multiply, subtract} from '@/utils/arithmetic'
import {roundQuantity} from '@/utils/number'

export interface Rule {
  step?: number
  min?: number
  max?: number
  /** Whether the item is only sold in whole steps. */
  needIntegerMultiplier?: boolean
}

/** The smallest whole number of steps that is not below the quantity. */
export const toMultiple = (quantity: number, {step = 1, needIntegerMultiplier = true}: Rule) =>
  needIntegerMultiplier && step ? multiply(Math.ceil(divide(quantity, step)), step) : quantity

/** The most whole steps within a limit. */
export const stepsWithin = (limit: number, step: number) =>
  roundQuantity(multiply(Math.floor(divide(limit, step)), step))

/** What can be bought in place of the quantity that was typed. A bound of 0 is none. */
export function toSellable(quantity: number, rule: Rule) {
  const least = Math.max(toMultiple(quantity, rule), rule.min || -Infinity)
  return Math.min(least, rule.max || Infinity)
}

export const stepUp = (quantity: number, rule: Rule) => add(toMultiple(quantity, rule), rule.step ?? 1)
export const stepDown = (quantity: number, rule: Rule) => subtract(toMultiple(quantity, rule), rule.step ?? 1)
