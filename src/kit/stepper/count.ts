import {Decimal} from 'decimal.js'
import {getAppointNum} from '@/kit/platform'

/** A number, or the text as it is being typed. */
export type Count = number | string

export interface Bounds {
  min: number
  max: number
}

const isWithin = (value: number, {min, max}: Bounds) => value >= min && value <= max

const clamp = (value: number, {min, max}: Bounds) => Math.min(Math.max(value, min), max)

/** A given number is kept within the bounds. A given text stays: it comes from somebody who is typing. */
export const getStart = (value: Count, bounds: Bounds) => (typeof value === 'number' ? clamp(value, bounds) : value)

/** Only what a number can consist of. */
export const clean = (text: string) => text.replace(/[^\d.-]/g, '').replace(/^-+/, '-')

/**
 * What a field holds while somebody types into it. Too much becomes the most, since further digits only add to it. Too
 * little stays as long as they can make enough of it: a 1 may become 12.
 */
export function whileTyping(text: string, {min, max}: Bounds, decimalPlaces: number): Count {
  const typed = Number(text)
  if (typed > max) return max
  if (text === '' || Number.isNaN(typed) || typed >= min) return text
  if (decimalPlaces > 0 && typed >= 0 && typed + 1 > min) return text
  for (let scale = 10; typed > 0 && typed * scale <= max; scale *= 10) if ((typed + 1) * scale > min) return text
  return min
}

/** 0.1 and 0.2 make 0.3. */
export const add = (value: number, step: number) => new Decimal(value).plus(step).toNumber()

/**
 * What a button makes of the count. Nothing when that would leave the bounds, unless the count was typed and is out of
 * them already: it comes back to the nearer one.
 */
export function takeStep(count: Count, getNext: (current: number) => number, bounds: Bounds) {
  const current = Number(count)
  if (Number.isNaN(current)) return bounds.min
  const next = getNext(current)
  if (isWithin(next, bounds)) return next
  return isWithin(current, bounds) ? undefined : clamp(next, bounds)
}

/** What remains of the count when the typing is over. Decimals beyond `decimalPlaces` are cut off, never rounded. */
export function settle(count: Count, {min, max}: Bounds, decimalPlaces: number): Count {
  const typed = Number(count)
  const isUsable = typed > min && count !== ''
  const settled = typed >= max ? max : isUsable ? typed : min
  const text = new Decimal(settled).toFixed()
  return text.includes('.') ? getAppointNum(text, decimalPlaces) : settled
}
