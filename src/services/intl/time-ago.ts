/*
 * Turns a timestamp into a rough age in the app's language, trying the smallest unit first and
 * falling back to a plain date from 90 days on.
 */
import {backendNow} from '@/utils/clock'
import {formatDate} from '@/utils/date'
import {t} from './texts'

const HOUR = 3_600_000
const DAY = 24 * HOUR

export function formatTimeAgo(time: number | null | undefined, now = backendNow()) {
  // Without a time the age is NaN, which fails every comparison below, so the null or undefined
  // ends up in `formatDate`.
  const age = now - (time ?? NaN)
  if (age < HOUR) return t('common.timeAgo.now')
  if (age < DAY) return t('common.timeAgo.hours', {count: Math.floor(age / HOUR)})
  if (age < 7 * DAY) return t('common.timeAgo.days', {count: Math.floor(age / DAY)})
  // Counts are rounded down: 29 days are 4 weeks, and 59 days are 1 month.
  if (age < 30 * DAY) return t('common.timeAgo.weeks', {count: Math.floor(age / (7 * DAY))})
  if (age < 90 * DAY) return t('common.timeAgo.months', {count: Math.floor(age / (30 * DAY))})
  return formatDate(time)
}
