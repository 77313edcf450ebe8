import {range} from 'es-toolkit'
import type {TimeSlot} from '@/api/trade/checkout'
import {timeInChina} from '@/utils/clock'
import {DAY, MINUTE, startOfDay} from '../time'
import {hasDelivery, hasPresale, type CartEntry} from './cart'
import type {Checkout, Part} from './checkout'
import {isStore} from './delivery'

const DAYS = 3
const NOTICE = 15 * MINUTE

const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5))
const twoDigits = (part: number) => String(part).padStart(2, '0')
const clockOf = (minutes: number) => `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`

/** The goods of a presale aren't in the shop yet, and those of a group purchase stay there until the group is full. */
export const hasNoTimeYet = (entries: CartEntry[]) =>
  hasPresale(entries) || entries.some(({campaign}) => campaign?.playType === 'GROUP_PURCHASING')

/** The times at which a store's riders come, or at which the buyer can collect the goods. */
export function timeSlotsOf({shop, entries}: Part, {isPickUp}: Checkout, now: number, notice = NOTICE): TimeSlot[] {
  if (!isStore(shop) || !hasDelivery(entries) || hasNoTimeYet(entries)) return []
  const way = isPickUp ? 'pick-up' : 'riders'
  const length = isPickUp ? 60 : 30
  const first = minutesOf((!isPickUp && shop.rapidStartTime) || shop.openTime)
  const last = minutesOf((!isPickUp && shop.rapidEndTime) || shop.closeTime) - length
  return range(DAYS).flatMap((days) => {
    const midnight = startOfDay(now) + days * DAY
    const day = timeInChina(midnight).slice(0, 10)
    return range(first, last + 1, length)
      .filter((start) => midnight + start * MINUTE >= now + notice)
      .map((start) => ({
        hashKey: `${shop.id}/${way}/${midnight}/${start}`,
        day,
        startTime: clockOf(start),
        endTime: clockOf(start + length),
        enable: (start / length) % 7 !== 4,
      }))
  })
}

export const earliestOf = (slots: TimeSlot[]) => slots.find(({enable}) => enable)

/** The keys of the earliest times, by shop. */
export const earliestTimes = (checkout: Checkout, now: number) =>
  Object.fromEntries(
    checkout.parts.map((part) => [part.shop.id, earliestOf(timeSlotsOf(part, checkout, now))?.hashKey]),
  )

/** The time with this key. Buyers need a while to order, so a time that they have seen is accepted until it begins. */
export const bookableSlot = (part: Part, checkout: Checkout, key: string | null | undefined, now: number) =>
  timeSlotsOf(part, checkout, now, 0).find(({hashKey, enable}) => enable && hashKey === key)
