import {postNewApiCouponWebCouponPagingAvailableCoupon} from '@/api/coupon'
import type {CampaignCouponGroup, MemberCoupon} from '@/api/coupon'

/** One list of the campaigns' coupons, each with its campaign. Offers that have ended are left out. */
export const offersOf = (groups: CampaignCouponGroup[], now: number): MemberCoupon[] =>
  groups
    .flatMap(({promotionCampaignID, coupons}) => (coupons ?? []).map((entry) => ({...entry, promotionCampaignID})))
    .filter(({endTime}) => !endTime || endTime > now)

export const getOffers = async (campaignIds: (number | string)[]) =>
  offersOf((await postNewApiCouponWebCouponPagingAvailableCoupon({campaignIds})) ?? [], Date.now())

export const couponIdOf = ({coupon}: MemberCoupon) => coupon?.couponId || coupon?.id
