/*
 * Checks the validity that a received coupon gets, and where it stands among the offers when the
 * list stays the same, loses its offer or brings it back.
 */
import type {MemberCoupon} from '@/api/coupon'
import {ownCopy, withReceived} from './received'

const DAY = 86_400_000
const offer = (id: number, couponName = ''): MemberCoupon => ({coupon: {id, couponName}})

// Both spans count from the moment of receiving: with 2 and 7 days the coupon is valid for 5 days.
// Fixed dates win over `validDays`.
test.each([
  [{validDays: 7}, 1000, 1000 + 7 * DAY],
  [{intervalDays: 2, validDays: 7}, 1000 + 2 * DAY, 1000 + 7 * DAY],
  [{couponStartDate: 5, couponEndDate: 9, validDays: 7}, 5, 9],
])('a received coupon with %j is valid from %d to %d', (coupon, startTime, endTime) =>
  expect(ownCopy({coupon, promotionCampaignID: 3}, 1000)).toEqual({
    coupon: {...coupon, couponStatus: 'NOTUSE', startTime, endTime},
    promotionCampaignID: 3,
  }),
)

test('a received coupon takes its offer’s place, and stays there when the offer is gone', () => {
  const before = [offer(1), offer(2)]
  const own = ownCopy(offer(1), 0)
  // `from` must be the very array that is passed below. With an equal copy, the offer would count
  // as loaded anew and not be replaced.
  const received = [{own, from: before, place: 0}]
  expect(withReceived(before, received)).toEqual([own, offer(2)])
  expect(withReceived([offer(2)], received)).toEqual([own, offer(2)])
  // An offer that comes back can be received once more.
  expect(withReceived([offer(1), offer(2)], received)).toEqual(before)
})

// The merged offer keeps the place of the first one but the data of the last. An offer without a
// coupon id is dropped.
test('two offers of the same coupon become one, with the newer data', () =>
  expect(withReceived([offer(1, 'old'), offer(2), offer(1, 'new'), {}], [])).toEqual([offer(1, 'new'), offer(2)]))
