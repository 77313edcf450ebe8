import type {MemberCoupon} from '@/api/coupon'
import {thresholdOf} from '@/components/coupon/worth'
import {t} from '@/services/intl'

const texts = {AMOUNT: 'shop.coupon.fee', QUANTITY: 'shop.coupon.quantity'} as const

/** A store's coupons in a few words each. */
export const couponTextsOf = (coupons: readonly MemberCoupon[]) =>
  coupons.flatMap((coupon) => {
    const {couponContent: content} = coupon
    if (content === 'AMOUNT' || content === 'QUANTITY') {
      return t(texts[content], {count: thresholdOf(coupon, content) || 0})
    }
    return content || []
  })
