import {Decimal} from 'decimal.js'
import {getAppointNum} from '@/kit/platform'

/** A text is a number that is still being typed. */
export type Count = number | string

interface Bounds {
  min: number
  max: number
}

const isWithin = (value: number, {min, max}: Bounds) => value >= min && value <= max

const clamp = (value: number, {min, max}: Bounds) => Math.min(Math.max(value, min), max)

export const getStart = (value: Count, bounds: Bounds) => (typeof value === 'number' ? clamp(value, bounds) : value)

export const clean = (text: string) => text.replace(/[^\d.-]/g, '').replace(/^-+/, '-')

/**
 * The field's content while somebody types. A number above `max` becomes `max`, since further digits only add to it. A
 * number below `min` stays if further digits can still bring it there: a 1 may become 12.
 */
export function whileTyping(text: string, {min, max}: Bounds, decimalPlaces: number): Count {
  const typed = Number(text)
  if (typed > max) return max
  if (text === '' || Number.isNaN(typed) || typed >= min) return text
  if (decimalPlaces > 0 && typed >= 0 && typed + 1 > min) return text
  for (let scale = 10; typed > 0 && typed * scale <= max; scale *= 10) if ((typed + 1) * scale > min) return text
  return min
}

/** Without rounding errors: 0.1 and 0.2 make 0.3. */
export const add = (value: number, step: number) => new Decimal(value).plus(step).toNumber()

/**
 * The count after a press on a button, or undefined if the step would leave the bounds. A typed count that is already
 * out of bounds goes to the nearer bound.
 */
export function takeStep(count: Count, getNext: (current: number) => number, bounds: Bounds) {
  const current = Number(count)
  if (Number.isNaN(current)) return bounds.min
  const next = getNext(current)
  if (isWithin(next, bounds)) return next
  return isWithin(current, bounds) ? undefined : clamp(next, bounds)
}

/** Decimals beyond `decimalPlaces` are cut off, never rounded. */
export function settle(count: Count, {min, max}: Bounds, decimalPlaces: number): Count {
  const typed = Number(count)
  const isUsable = typed > min && count !== ''
  const settled = typed >= max ? max : isUsable ? typed : min
  const text = new Decimal(settled).toFixed()
  return text.includes('.') ? getAppointNum(text, decimalPlaces) : settled
}
