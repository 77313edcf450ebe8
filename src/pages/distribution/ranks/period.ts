import dayjs from 'dayjs'
import type {RankPeriod} from '@/api/distribute/income'
import {backendNow} from '@/utils/clock'

/**
 * The first and the last minute of a period, only to be shown. The backend calculates its periods by itself. Weeks
 * begin on Monday.
 */
export function spanOf(period: RankPeriod, now = backendNow()) {
  const [first, last] = daysOf(period, dayjs(now))
  const format = 'YYYY-MM-DD HH:mm'
  return {start: first.startOf('day').format(format), end: last.endOf('day').format(format)}
}

function daysOf(period: RankPeriod, today: dayjs.Dayjs) {
  if (period === 'LAST_WEEK') {
    const sunday = today.subtract(today.day() || 7, 'day')
    return [sunday.subtract(6, 'day'), sunday] as const
  }
  if (period === 'LAST_MONTH') {
    const month = today.subtract(1, 'month')
    return [month.startOf('month'), month.endOf('month')] as const
  }
  const yesterday = today.subtract(1, 'day')
  return [yesterday, yesterday] as const
}
