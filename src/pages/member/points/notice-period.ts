import dayjs from 'dayjs'
import {backendNow} from '@/utils/clock'

/** The time for which points are announced as expiring: the rest of the month, and on its last day the next 30 days. */
export function noticePeriod(now = backendNow()) {
  const days = dayjs(now).endOf('month').diff(now, 'day') || 30
  return {days, end: dayjs(now).add(days, 'day').valueOf()}
}
