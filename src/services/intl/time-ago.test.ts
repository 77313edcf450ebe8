/*
 * One row for each branch of `formatTimeAgo`, and one for a time in the future, with ages counted
 * in hours from a fixed local time.
 */
import {formatDate} from '@/utils/date'
import {formatTimeAgo} from './time-ago'

const time = new Date(2026, 5, 4, 9, 3, 7)
const HOUR = 3_600_000

test.each([
  [-1, '刚刚'],
  [0.99, '刚刚'],
  [5, '5小时前'],
  [25, '1天前'],
  [8 * 24, '1周前'],
  [31 * 24, '1月前'],
  [90 * 24, formatDate(time)],
])('%d hours after it was written, a text has the time "%s"', (hours, text) =>
  expect(formatTimeAgo(time.getTime(), time.getTime() + hours * HOUR)).toBe(text),
)
