/** @jest-environment node */
import {visitor} from '../visitor'

test('a courier can’t be booked for a time that has passed in China', async () => {
  // Months count from 0, so this is 28 December, 04:30 UTC, which is 12:30 in China.
  jest.useFakeTimers({now: Date.UTC(2026, 11, 28, 4, 30)})
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  const book = (bookTime: string) =>
    ask('POST /api/pellmar/flow/bbc_trade_CreatePickupOrderFlow', [
      {reverseTradeOrder: {id: 712000}, bookTime, sendAddress: {id: 501}},
    ])
  expect(await book('2026-12-27 14:00')).toMatchObject({success: false})
  expect(await book('2026-12-28 11:00')).toMatchObject({success: false})
  // The hour that has already begun is still accepted, because times are compared by the hour: 12
  // isn't before 12.
  expect(await book('2026-12-28 12:00')).toMatchObject({success: true})
})
