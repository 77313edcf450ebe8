/*
 * Turns coupons into short texts, with the threshold filled in for those by amount or quantity and
 * any other content taken as it is.
 */
import type {MemberCoupon} from '@/api/coupon'
import {thresholdOf} from '@/components/coupon/worth'
import {t} from '@/services/intl'
import {formatThreshold} from '@/utils/price'

export const couponTextsOf = (coupons: readonly MemberCoupon[]) =>
  coupons.flatMap((coupon) => {
    const {couponContent: content} = coupon
    if (content === 'AMOUNT') return t('shop.coupon.fee', {count: formatThreshold(thresholdOf(coupon, content) || 0)})
    if (content === 'QUANTITY') return t('shop.coupon.quantity', {count: thresholdOf(coupon, content) || 0})
    // Null or empty content becomes an empty array, which flatMap drops, so the result can be
    // shorter than the list of coupons.
    return content || []
  })
