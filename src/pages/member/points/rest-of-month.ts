import dayjs from 'dayjs'
import {backendNow} from '@/utils/clock'

/** The number of whole days left in this month, and the month's last millisecond. */
export function restOfMonth(now = backendNow()) {
  const end = dayjs(now).endOf('month')
  return {days: end.diff(now, 'day'), end: end.valueOf()}
}
