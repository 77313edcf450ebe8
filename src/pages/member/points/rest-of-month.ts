import dayjs from 'dayjs'

/** The number of whole days left in this month, and the month's last millisecond. */
export function restOfMonth(now = Date.now()) {
  const end = dayjs(now).endOf('month')
  return {days: end.diff(now, 'day'), end: end.valueOf()}
}
