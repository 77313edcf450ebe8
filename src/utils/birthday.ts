import dayjs from 'dayjs'
import {formatDate} from './date'

const HOUR = 3_600_000

/**
 * "1992-05-20", as the backend wants it, or "" for a missing birthday. A number means midnight on that day, in China or
 * at Greenwich; the phone's own time zone may show another day.
 */
export function formatBirthday(birthday: number | string | Date | undefined) {
  // China is 8 hours ahead of Greenwich, and was 9 in the summers from 1986 to 1991.
  if (typeof birthday === 'number') return new Date(birthday + 9 * HOUR).toISOString().slice(0, 10)
  return birthday ? formatDate(dayjs(birthday).valueOf(), 'day') : ''
}
