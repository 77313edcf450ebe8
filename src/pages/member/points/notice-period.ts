import dayjs from 'dayjs'
import {timeInChina} from '@/utils/clock'

/**
 * The days for which points are announced as expiring: the rest of the month in China, and on its last day the next 30
 * days. `end` is the last one.
 */
export function noticePeriod(now?: number) {
  const today = dayjs(timeInChina(now))
  const days = today.endOf('month').diff(today, 'day') || 30
  return {days, end: today.add(days, 'day').format('YYYY-MM-DD')}
}
