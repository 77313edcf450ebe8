import dayjs from 'dayjs'

/** The whole days that are left of a month, and its last millisecond. */
export function restOfMonth(now = Date.now()) {
  const end = dayjs(now).endOf('month')
  return {days: end.diff(now, 'day'), end: end.valueOf()}
}
