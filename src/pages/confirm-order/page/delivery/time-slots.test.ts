/*
 * Checks how a slot's day and hours are put into words, for days given as dates, timestamps and
 * texts with or without a time zone.
 */
import {describeSlot} from './time-slots'

const at = (day: string | number, hashKey = 'other') => ({day, hashKey, startTime: '10:00', endTime: '10:30'})
const earliest = at(0, 'earliest')

/**
 * Months count from 0, so this is 30 March, 16:00 UTC, which is 00:00 on 31 March in China.
 */
const midnight = Date.UTC(2024, 2, 30, 16) // in China

// One minute past midnight in China it's still the day before in UTC, so a mistake with time zones
// would shift every label.
beforeEach(() => jest.useFakeTimers({now: midnight + 60_000}))
afterEach(() => jest.useRealTimers())

test.each([
  {slot: at('2024-03-31'), text: '今天 10:00-10:30'},
  {slot: at('2024-03-31', 'earliest'), text: '最早送达 | 10:00-10:30'},
  {slot: at(midnight + 24 * 3_600_000), text: '明天 10:00-10:30'},
  {slot: at('2024-04-01', 'earliest'), text: '最早送达 | 明天 10:00-10:30'},
  {slot: at('2024-04-02'), text: '后天 10:00-10:30'},
  {slot: at('2024-04-03'), text: '2024-04-03 10:00-10:30'},
  {slot: at('2024-04-01T16:00:00.000Z'), text: '后天 10:00-10:30'},
  {slot: at('2024-04-01T16:00:00+0000'), text: '后天 10:00-10:30'},
  {slot: at('2024-04-02T00:00:00+08:00'), text: '后天 10:00-10:30'},
  {slot: at('2024-04-01T16:00:00'), text: '明天 10:00-10:30'},
  {slot: at('2024-03-30'), text: '2024-03-30 10:00-10:30'},
])('the slot $slot.hashKey on $slot.day is described as "$text"', ({slot, text}) =>
  expect(describeSlot(slot, earliest)).toBe(text),
)
