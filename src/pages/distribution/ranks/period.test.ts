/*
 * Checks the spans at the edges of the calendar: a year's end, a Sunday and the Monday after it,
 * and a leap year's February.
 */
import {spanOf} from './period'

// The time has no zone, so it is read as local time, half an hour into the day under test.
test.each([
  {today: '2026-12-16', period: 'YESTERDAY', from: '2026-12-15', until: '2026-12-15'},
  {today: '2027-01-01', period: 'YESTERDAY', from: '2026-12-31', until: '2026-12-31'},
  {today: '2026-12-16', period: 'LAST_WEEK', from: '2026-12-07', until: '2026-12-13'},
  {today: '2026-12-20', period: 'LAST_WEEK', from: '2026-12-07', until: '2026-12-13'}, // This is a Sunday.
  {today: '2026-12-21', period: 'LAST_WEEK', from: '2026-12-14', until: '2026-12-20'},
  {today: '2027-01-01', period: 'LAST_MONTH', from: '2026-12-01', until: '2026-12-31'},
  {today: '2024-03-31', period: 'LAST_MONTH', from: '2024-02-01', until: '2024-02-29'},
] as const)('on $today, $period lasts from $from to $until', ({today, period, from, until}) =>
  expect(spanOf(period, new Date(`${today}T00:30:00`).getTime())).toEqual({
    start: `${from} 00:00`,
    end: `${until} 23:59`,
  }),
)
