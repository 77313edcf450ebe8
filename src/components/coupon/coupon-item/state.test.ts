/*
 * Tables of coupons with the state and the validity text expected for each.
 */
import type {MemberCoupon} from '@/api/coupon'
import {stateOf, validityOf} from './state'

/**
 * Passed to `stateOf` in place of the backend's time, so small numbers can stand for times.
 */
const NOW = 100
const valid = {startTime: 50, endTime: 150}

// The times 101 and 99 miss `NOW` by one on either side. A used coupon without a start time is
// still 'receive' among offers, because that check comes before the status. A missing start time
// counts as not yet begun.
test.each<[NonNullable<MemberCoupon['coupon']>, boolean, ReturnType<typeof stateOf>]>([
  [{couponStatus: 'NOTUSE', ...valid}, false, 'use'],
  [{couponStatus: 'PART_USE', ...valid}, true, 'use'],
  [{couponStatus: 'NOTUSE', startTime: 101}, false, 'early'],
  [{couponStatus: 'NOTUSE'}, false, 'early'],
  [{couponStatus: 'NOTUSE', startTime: 50, endTime: 99}, false, 'expired'],
  [{couponStatus: 'INVALID', ...valid}, false, 'expired'],
  [{couponStatus: 'USE', ...valid}, false, 'used'],
  [{couponStatus: 'FREEZE', ...valid}, false, undefined],
  [{couponStatus: 'FREEZE', ...valid}, true, 'used'],
  [{couponStatus: 'USE'}, true, 'receive'],
  [{}, true, 'receive'],
  [{}, false, undefined],
])('the coupon %j, in a list of offers: %s, has the state %s', (coupon, isOffer, state) =>
  expect(stateOf({coupon}, isOffer, NOW)).toBe(state),
)

/**
 * Months count from 0, so 5 is June. Both are local times.
 */
const [start, end] = [new Date(2026, 5, 4, 9, 3).getTime(), new Date(2026, 5, 14).getTime()]

// In the fourth case `couponStartDate` wins over `startTime`, and the missing end leaves the text
// open after "～". Without times there are no parts, which join to an empty text.
test.each<[NonNullable<MemberCoupon['coupon']>, string]>([
  [{durationTypeDict: 'FIXDAY', intervalDays: 0, validDays: 7}, '领取后立即生效，领取7天后过期'],
  [{durationTypeDict: 'FIXDAY', intervalDays: 1, validDays: 7}, '领取7天后过期'],
  [{startTime: start, endTime: end}, '2026-06-04 09:03～2026-06-14 00:00'],
  [{couponStartDate: start, startTime: end}, '2026-06-04 09:03～'],
  [{}, ''],
])('the validity of %j is shown as "%s"', (coupon, text) => expect(validityOf({coupon}).join('')).toBe(text))
