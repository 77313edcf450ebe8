/*
 * Checks how times become texts and texts become times. Cases about the phone's zone build dates
 * from local parts, and cases about China parse texts with +08:00, so the expected values hold in
 * whatever zone the tests run.
 */
import {calculateTimeDiff, dayInChina, formatDate, getTimestamp, readDate} from './date'

const time = new Date(2026, 5, 4, 9, 3, 7)

test.each([
  [[time], '2026-06-04 09:03:07'],
  [[`${time.getTime()}`, 'day', 'yy'], '2026-06-04'],
  [[time.getTime(), 'custom', 'yy-MM-dd HH:mm'], '26-06-04 09:03'],
  [[time, '', 'M月d日 HH:mm'], '6月4日 09:03'],
  [[time, null], '2026-06-04 09:03:07'],
  [[new Date(1970, 0, 1), 'day'], '1970-01-01'],
  [[undefined], ''],
  [[null], ''],
  [[' '], ''],
  [['soon'], ''],
] as [Parameters<typeof formatDate>, string][])('%j reads %j', (value, text) => {
  expect(formatDate(...value)).toBe(text)
})

test.each([
  [Date.parse('2026-12-31T00:00:00+08:00'), '2026-12-31'],
  [`${Date.parse('2026-12-31T23:59:59+08:00')}`, '2026-12-31'],
  [null, ''],
  ['soon', ''],
])('wherever the phone is, the day of %j is %j', (time, day) => expect(dayInChina(time)).toBe(day))

// Zero is midnight UTC on 1 January 1970, which is still 1969 west of Greenwich, so both years
// pass.
test('0 is a time, not a missing one', () => expect(formatDate(0)).toMatch(/^19(69|70)-/))

test.each([
  [time.getTime(), time],
  ['1992-05-20', new Date(1992, 4, 20)],
  [null, undefined],
  ['', undefined],
  ['20.5.1992 г.', undefined],
])('a field for a date shows %j as %j', (value, date) => expect(readDate(value)).toEqual(date))

const HOUR = 3_600_000

test('a promotion counts down to its end by the clock of the backend', () => {
  const now = getTimestamp('20260604090307')
  // 09:03:07 in China is 01:03:07 in UTC, and month 5 is June.
  expect(now).toBe(Date.UTC(2026, 5, 4, 1, 3, 7))
  // 50 hours make 2 days and 2 hours, and 61,500 ms make 1 minute and 1.5 seconds, of which the
  // half is floored away.
  expect(calculateTimeDiff(now + 50 * HOUR + 61_500, now)).toEqual({days: 2, hours: 2, minutes: 1, seconds: 1})
  expect(getTimestamp('2026-06-04')).toBeNaN()
})
