import type {MemberCoupon} from '@/api/coupon'
import {FORMAT} from '@/constants/dates'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'

/** What a press on the coupon does, or why there is nothing to press. */
export type CouponState = 'receive' | 'use' | 'early' | 'used' | 'expired'

/** `isOffer`: it stands in a list of coupons to receive, where only those have a start that are the user's already. */
export function stateOf({coupon}: MemberCoupon, isOffer: boolean, now = Date.now()): CouponState | undefined {
  const {couponStatus: status, startTime} = coupon ?? {}
  if (isOffer && !startTime) return 'receive'
  if (status === 'USE') return 'used'
  if (status === 'FREEZE') return isOffer ? 'used' : undefined // its strip says what holds it
  if (status === 'INVALID') return 'expired'
  if (status !== 'NOTUSE' && status !== 'PART_USE') return undefined
  if (!startTime || now < startTime) return 'early'
  return isExpired({coupon}, now) ? 'expired' : 'use'
}

export const isExpired = ({coupon}: MemberCoupon, now = Date.now()) =>
  coupon?.couponStatus === 'INVALID' || (!!coupon?.endTime && now > coupon.endTime)

/** When it can be used. Where there isn't room for all of it, the line breaks between the parts. */
export function validityOf({coupon}: MemberCoupon) {
  const {durationTypeDict, intervalDays, validDays, startTime, endTime} = coupon ?? {}
  if (durationTypeDict === 'FIXDAY') {
    const isAtOnce = intervalDays === 0
    return [t(isAtOnce ? 'common.couponItem.validDays.intervalDaysZero' : 'common.couponItem.validDays', {validDays})]
  }
  const [from, until] = [coupon?.couponStartDate || startTime, coupon?.couponEndDate || endTime].map((time) =>
    formatDate(time, 'custom', FORMAT.mDate),
  )
  return from || until ? [`${from}～`, until] : []
}
