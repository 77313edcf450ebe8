import {get, post} from './endpoint'

export const getAllcoupon = post('/api/coupon/web/coupon/bachMemberReceiveCoupon', {ignoreMerchantId: true})
export const getApiMarketingCampaign = get('/api/marketing/web/play/search/marketing/campaign')
export const postApiCouponWebCouponGetCouponGoodsInfo = post('/api/coupon/web/coupon/queryCouponItem')
export const postApiCouponWebCouponMemberReceiveCoupon = post('/api/coupon/web/coupon/memberReceiveCoupon')
export const postApiCouponWebCouponPagingAvailableCoupon = post('/api/coupon/web/coupon/pagingAvailableCoupon')
export const postApiCouponWebCouponPagingMemberCoupon = post('/api/coupon/web/coupon/pagingMemberCoupon')
export const postApiCouponWebCouponQueryMemberCouponInfo = post('/api/coupon/web/coupon/queryMemberCouponInfo')
export const postApiCouponWebCouponReceiveCoupon = post('/api/coupon/web/coupon/receiveCoupon')
export const postApiMarketingCampaignById = post('/api/marketing/web/play/join/perfect/information', {
  ignoreMerchantId: true,
})
export const postApiPlayJoinMemberCardGift = post('/api/marketing/web/play/join/memberCardGift/information')

/** A coupon as lists show it. */
export interface MemberCoupon {
  coupon?: {
    id?: number
    /** Where it has one, requests name the coupon by this. */
    couponId?: number | null
    couponName?: string
    /** "CASH", "DISCOUNT", "SHIPPING", "ITEM" … */
    couponTypeDict?: string
  }
  discount?: {
    discountGroupDict?: 'SHOP' | 'PLATFORM' | 'SKU'
    /** The first tells what it is worth: yuan, or the tenths of the price that are left to pay. */
    discountContents?: {discount?: {fee?: {value?: {value?: number | string | null}}}}[] | null
  }
  /** In a few words: "满59元可用". */
  couponContent?: string | null
  /** Until when it can be received. */
  endTime?: number | null
  promotionCampaignID?: number
}

export interface CampaignCouponGroup {
  promotionCampaignID: number
  coupons?: MemberCoupon[] | null
}

/** What can still be received. */
export const postNewApiCouponWebCouponPagingAvailableCoupon = post<
  CampaignCouponGroup[] | null,
  {campaignIds?: (number | string)[]}
>('/api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon')
