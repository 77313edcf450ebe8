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
export const postNewApiCouponWebCouponPagingAvailableCoupon = post(
  '/api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon',
)
