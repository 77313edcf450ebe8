import type {MemberCoupon} from '@/api/coupon'
import {ownCopy, withReceived} from './received'

const DAY = 86_400_000
const offer = (id: number, couponName = ''): MemberCoupon => ({coupon: {id, couponName}})

test.each([
  [{validDays: 7}, 1000, 1000 + 7 * DAY],
  [{couponStartDate: 5, couponEndDate: 9, validDays: 7}, 5, 9],
])('with %j the user’s own is valid from %d to %d', (coupon, startTime, endTime) =>
  expect(ownCopy({coupon, promotionCampaignID: 3}, 1000)).toEqual({
    coupon: {...coupon, couponStatus: 'NOTUSE', startTime, endTime},
    promotionCampaignID: 3,
  }),
)

test('what was received takes its offer’s place, and keeps it once it is no longer offered', () => {
  const before = [offer(1), offer(2)]
  const own = ownCopy(offer(1), 0)
  const received = [{own, from: before, place: 0}]
  expect(withReceived(before, received)).toEqual([own, offer(2)])
  expect(withReceived([offer(2)], received)).toEqual([own, offer(2)])
  // It may be received once more.
  expect(withReceived([offer(1), offer(2)], received)).toEqual(before)
})

test('an offer that comes twice is one card, with what was said last', () =>
  expect(withReceived([offer(1, 'old'), offer(2), offer(1, 'new'), {}], [])).toEqual([offer(1, 'new'), offer(2)]))
