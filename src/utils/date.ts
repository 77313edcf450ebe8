import dayjs from 'dayjs'
import {FORMAT} from '@/constants/dates'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

type Time = number | string | Date | null | undefined

/**
 * A time in milliseconds, as the phone's clock shows it: "time" with the time of day, "day" without, anything else by
 * the pattern. A missing time reads "".
 */
export function formatDate(value: Time, type: 'time' | 'day' | 'custom' | '' | null = 'time', pattern?: string) {
  const given = typeof value === 'string' ? value.trim() : value
  const time = dayjs(given || given === 0 ? Number(given) : NaN)
  if (!time.isValid()) return ''
  const chosen = {time: FORMAT.dTime, day: FORMAT.dDate, custom: pattern}[type || 'custom'] || FORMAT.dTime
  // The library writes years and days in capitals.
  return chosen.replace(/y+|M+|d+|H+|m+|s+/g, (field) => time.format(field.replace(/[yd]/g, (c) => c.toUpperCase())))
}

/** What is left until `target`. Once it has passed, the numbers are negative. */
export function calculateTimeDiff(target: number | string | Date, now = Date.now()) {
  const left = new Date(target).getTime() - now
  return {
    days: Math.floor(left / DAY),
    hours: Math.floor((left % DAY) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
    seconds: Math.floor((left % MINUTE) / SECOND),
  }
}

/** "20260614093000" → milliseconds. Promotions carry the backend's clock like this; milliseconds come back as they are. */
export function getTimestamp(time: number | string) {
  if (typeof time === 'number') return time
  return /^\d{14}$/.test(time) ? dayjs(time).valueOf() : NaN
}

/** "08:30:00" → "08:30" */
export const withoutSeconds = <Other>(time: string | Other = '') =>
  typeof time === 'string' ? time.slice(0, -3) : time
