import {postNewApiCouponWebCouponPagingAvailableCoupon} from '@/api/coupon'
import type {CampaignCouponGroup, MemberCoupon, OfferQuery} from '@/api/coupon'
import type {PagedResult} from '@/api/types'

type Offers = CampaignCouponGroup[] | PagedResult<MemberCoupon> | null

/** One list of all that is offered, each with its campaign. Offers that have ended are left out. */
export function offersOf(answer: Offers, now: number): MemberCoupon[] {
  const offers = Array.isArray(answer)
    ? answer.flatMap(({promotionCampaignID, coupons}) => (coupons ?? []).map((one) => ({...one, promotionCampaignID})))
    : (answer?.data ?? [])
  return offers.filter(({endTime}) => !endTime || endTime > now)
}

export const getOffers = async (query: OfferQuery) =>
  offersOf(await postNewApiCouponWebCouponPagingAvailableCoupon(query), Date.now())

export const couponIdOf = ({coupon}: MemberCoupon) => coupon?.couponId || coupon?.id
