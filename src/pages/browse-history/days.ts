/*
 * Works out the title above an item of the history from its own day, the day of the item before it
 * and the backend's clock. Days are compared in the device's time zone.
 */
import type {ItemOfUser} from '@/api/item/user-operations'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {formatDate} from '@/utils/date'

const DAY = 24 * 60 * 60 * 1000

/**
 * `new Date(null)` would be a day in 1970. NaN gives "Invalid Date" instead, so neighbours without
 * a time count as one day.
 */
const dayOf = (time: number | null | undefined) => new Date(time ?? NaN).toDateString()

/** The day's title, which shows only above the first item of each day. */
export function getDayLabel({updatedAt}: ItemOfUser, before?: ItemOfUser, now = backendNow()) {
  const day = dayOf(updatedAt)
  if (before && day === dayOf(before.updatedAt)) return ''
  if (day === dayOf(now)) return t('member.browserRecord.today')
  if (day === dayOf(now - DAY)) return t('member.browserRecord.yesterday')
  return formatDate(updatedAt, 'day')
}
