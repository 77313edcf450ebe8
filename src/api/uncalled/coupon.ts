import {post} from '../endpoint'

export const getAllcoupon = post('/api/coupon/web/coupon/bachMemberReceiveCoupon', {ignoreMerchantId: true})
export const postApiCouponWebCouponMemberReceiveCoupon = post('/api/coupon/web/coupon/memberReceiveCoupon')
export const postApiCouponWebCouponPagingAvailableCoupon = post('/api/coupon/web/coupon/pagingAvailableCoupon')
export const postApiPellmarFlowMarketingSendCoupon = post('/api/pellmar/flow/marketing_SendCouponFlow')
