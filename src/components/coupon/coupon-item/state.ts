import type {MemberCoupon} from '@/api/coupon'
import {FORMAT} from '@/constants/dates'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {formatDate} from '@/utils/date'

/** The first three have a button. The other states say why there is none. */
export type CouponState = 'receive' | 'received' | 'use' | 'early' | 'used' | 'expired'

/** `isOffer` is true in lists of coupons to receive. There a coupon with a start time already belongs to the user. */
export function stateOf({coupon}: MemberCoupon, isOffer: boolean, now = backendNow()): CouponState | undefined {
  const {couponStatus: status, startTime} = coupon ?? {}
  if (isOffer && !startTime) return 'receive'
  if (status === 'USE') return 'used'
  // The strip below the ticket says why the coupon can't be used.
  if (status === 'FREEZE') return isOffer ? 'used' : undefined
  if (status === 'INVALID') return 'expired'
  if (status !== 'NOTUSE' && status !== 'PART_USE') return undefined
  if (!startTime || now < startTime) return 'early'
  return isExpired({coupon}, now) ? 'expired' : 'use'
}

export const isExpired = ({coupon}: MemberCoupon, now = backendNow()) =>
  coupon?.couponStatus === 'INVALID' || (!!coupon?.endTime && now > coupon.endTime)

/** The coupon's validity, in parts between which the line may break. */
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
