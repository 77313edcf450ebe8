import type {ItemOfUser} from '@/api/item/user-operations'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {formatDate} from '@/utils/date'

const DAY = 24 * 60 * 60 * 1000

/** The day's title, which shows only above the first item of each day. */
export function getDayLabel({updatedAt}: ItemOfUser, before?: ItemOfUser, now = backendNow()) {
  const day = formatDate(updatedAt, 'day')
  if (before && day === formatDate(before.updatedAt, 'day')) return ''
  if (day === formatDate(now, 'day')) return t('member.browserRecord.today')
  if (day === formatDate(now - DAY, 'day')) return t('member.browserRecord.yesterday')
  return day
}
