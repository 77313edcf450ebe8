import {postNewApiCouponWebCouponPagingAvailableCoupon} from '@/api/coupon'
import type {CampaignCouponGroup, MemberCoupon, OfferQuery} from '@/api/coupon'
import {
  postApiPromotionWebCouponBatchReceiveCampaignCoupon,
  postApiPromotionWebCouponReceiveCampaignCoupon,
} from '@/api/promotion'
import type {PagedResult} from '@/api/types'
import {getCommonData} from '@/services/common-data'
import {backendNow} from '@/utils/clock'

type Offers = CampaignCouponGroup[] | PagedResult<MemberCoupon> | null

/** Merges the groups of all campaigns into one list. Each offer keeps the id of its campaign. */
export const flattenOffers = (answer: Offers): MemberCoupon[] =>
  Array.isArray(answer)
    ? answer.flatMap(({promotionCampaignID, coupons}) => (coupons ?? []).map((one) => ({...one, promotionCampaignID})))
    : (answer?.data ?? [])

export const runningOf = (offers: readonly MemberCoupon[], now = backendNow()) =>
  offers.filter(({endTime}) => !endTime || endTime > now)

export const getOffers = async (query: OfferQuery) =>
  runningOf(flattenOffers(await postNewApiCouponWebCouponPagingAvailableCoupon(query)))

export const couponIdOf = ({coupon}: MemberCoupon) => coupon?.couponId || coupon?.id

// A guest has to sign in first, so getters read `userID` each time the request is sent.
const toLogin = {focusLogin: true}

export const receiveOffer = (offer: MemberCoupon) =>
  postApiPromotionWebCouponReceiveCampaignCoupon(
    {
      couponID: couponIdOf(offer),
      promotionCampaignID: offer.promotionCampaignID,
      get userID() {
        return getCommonData().user.id
      },
    },
    toLogin,
  )

/** The answer's `couponIds` are the coupons that the user didn't get. */
export const receiveAllOffers = (offers: readonly MemberCoupon[]) =>
  postApiPromotionWebCouponBatchReceiveCampaignCoupon(
    offers.map(({coupon, promotionCampaignID}) => ({
      couponID: coupon?.id,
      promotionCampaignID,
      get userID() {
        return getCommonData().user.id
      },
    })),
    toLogin,
  )
