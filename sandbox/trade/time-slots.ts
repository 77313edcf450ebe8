import {range} from 'es-toolkit'
import type {TimeSlot} from '@/api/trade/checkout'
import {DAY, MINUTE, startOfDay, ZONE} from '../time'
import type {CartEntry} from './cart'
import type {Part} from './checkout'

const DAYS = 3

const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5))
const clockOf = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':')

export const hasPresale = (entries: CartEntry[]) => entries.some(({campaign}) => campaign?.playType === 'PRESELL')

/** Nobody can choose a time for a presale, because its goods aren't in the shop yet. */
export function timeSlotsOf(
  {shop, entries}: Pick<Part, 'shop' | 'entries'>,
  way: 'riders' | 'pick-up',
  now: number,
): TimeSlot[] {
  if (hasPresale(entries)) return []
  const isByRider = way === 'riders'
  const length = isByRider ? 30 : 60
  const first = minutesOf((isByRider && shop.rapidStartTime) || shop.openTime)
  const last = minutesOf((isByRider && shop.rapidEndTime) || shop.closeTime) - length
  const today = startOfDay(now)
  const slots = range(DAYS).flatMap((days) =>
    range(first, last + 1, length).map((start) => ({day: today + days * DAY, start})),
  )
  return slots
    .filter(({day, start}) => day + start * MINUTE >= now + 15 * MINUTE)
    .map(({day, start}, index) => ({
      hashKey: `${shop.id}/${way}/${day}/${start}`,
      // This is the day at the shops, which may differ from the phone's.
      day: new Date(day + ZONE).toISOString().slice(0, 10),
      startTime: clockOf(start),
      endTime: clockOf(start + length),
      enable: index === 0 || (start / length) % 7 !== 4,
    }))
}
