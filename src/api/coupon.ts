import {get, post} from './endpoint'
import type {QueryCondition, QueryParams} from './query-conditions'
import type {PagedResult} from './types'

/** Rewards whoever completes their profile. */
export const getApiMarketingCampaign = get<{campaignId?: number | null; isJoinCampaign?: boolean | null} | null>(
  '/api/marketing/web/play/search/marketing/campaign',
)

/** What a coupon for goods gives. */
export interface CouponGoods {
  itemList?: {id: number; shopId: number; skuList?: {id: number; eachQty?: number | null}[] | null}[] | null
}

export const postApiCouponWebCouponGetCouponGoodsInfo = post<CouponGoods | null, {couponId?: number}>(
  '/api/coupon/web/coupon/queryCouponItem',
)

export interface MemberCouponQuery {
  couponStatus?: QueryCondition<CouponStatus>
  queryParams?: QueryParams
}

/** The user's own. */
export const postApiCouponWebCouponPagingMemberCoupon = post<PagedResult<MemberCoupon>, MemberCouponQuery>(
  '/api/coupon/web/coupon/pagingMemberCoupon',
)

export interface MemberCouponStats {
  availableQty?: number | null
  usedQty?: number | null
  invalidQty?: number | null
}

export const postApiCouponWebCouponQueryMemberCouponInfo = post<MemberCouponStats | null>(
  '/api/coupon/web/coupon/queryMemberCouponInfo',
)

/** Exchanges a code. */
export const postApiCouponWebCouponReceiveCoupon = post<unknown, {couponCode: string}>(
  '/api/coupon/web/coupon/receiveCoupon',
)

/** Health beans, coupons, or both. */
export interface ProfileReward {
  healthPoint?: number | null
  couponPrize?: MemberCoupon[] | null
}

export const postApiMarketingCampaignById = post<ProfileReward | null, {campaignId: number}>(
  '/api/marketing/web/play/join/perfect/information',
  {ignoreMerchantId: true},
)
/** The gift for a card that was opened for an order. The answer says in words what became of it. */
export const postApiPlayJoinMemberCardGift = post<
  {cardResult?: string | null; couponResult?: string | null} | null,
  {merchantId?: number | string | undefined; shopId: number; campaignId: number | string}
>('/api/marketing/web/play/join/memberCardGift/information')

/** "FREEZE": an unpaid order holds it. */
export type CouponStatus = 'NOTUSE' | 'PART_USE' | 'USE' | 'FREEZE' | 'INVALID'

/** A coupon as lists show it. Times are in milliseconds. */
export interface MemberCoupon {
  /** Of the row. */
  id?: number
  coupon?: {
    id?: number
    /** Where it has one, requests name the coupon by this. */
    couponId?: number | null
    couponName?: string | null
    /** None: it is not the user's yet. */
    couponStatus?: CouponStatus | null
    /** "CASH", "DISCOUNT", "SHIPPING", "LIVE"; "ITEM" stands for goods. */
    couponTypeDict?: string | null
    /** Where there is one, it counts in place of the type. */
    extendType?: string | null
    notes?: string | null
    /** In a few words: "满59元可用". */
    couponContent?: string | null
    /** How many were given at once. */
    sendQty?: number | null
    /** "FIXDAY": for so many days after the receipt. Else between two dates. */
    durationTypeDict?: string | null
    validDays?: number | null
    /** Between the receipt and the first valid day. */
    intervalDays?: number | null
    /** When the user's own can be used. */
    startTime?: number | null
    endTime?: number | null
    /** The same for everybody's. */
    couponStartDate?: number | null
    couponEndDate?: number | null
    unavailableReason?: string | null
  } | null
  discount?: {
    discountGroupDict?: 'SHOP' | 'PLATFORM' | 'SKU' | null
    /** "ITEM" stands for goods. */
    discountContentTypeDict?: string | null
    /** Only the first counts. */
    discountContents?: CouponContent[] | null
    tool?: {toolCodeDict?: string | null} | null
  } | null
  /** The same words, where it can be received. */
  couponContent?: string | null
  /** Until when it can be received. */
  endTime?: number | null
  promotionCampaignID?: number
}

export interface CouponContent {
  /** What it is worth: yuan, or the tenths of the price that are left to pay. */
  discount?: {fee?: {value?: {value?: number | string | null} | null} | null} | null
  /** JSON of a `CouponCondition`. */
  useCondition?: string | null
}

/** What must be bought: yuan, or pieces. */
export interface CouponCondition {
  operator?: string
  conditions?: {left?: 'AMOUNT' | 'QUANTITY'; right?: string | number}[]
}

export interface CampaignCouponGroup {
  promotionCampaignID: number
  coupons?: MemberCoupon[] | null
}

/** `merchantId` asks for one merchant's. */
export interface OfferQuery {
  campaignIds?: (number | string)[]
  merchantId?: number | string
  pageNo?: number
  pageSize?: number
}

/** A coupon that a campaign gives away. */
export interface BenefitCampaignLink {
  id?: number
  benefit?: {id?: number; name?: string | null; description?: string | null; couponCondition?: string | null} | null
  campaign?: {id?: number} | null
}

export interface BenefitCampaignQuery {
  campaign: {id: QueryCondition<number>}
  queryParams?: QueryParams
}

/** A flow takes its argument in a list. */
export const postApiPellmarFlowMarketingPagingBenefitCampaignLink = post<
  PagedResult<BenefitCampaignLink> | null,
  [BenefitCampaignQuery]
>('/api/pellmar/flow/marketing_PagingBenefitCampaignLinkBOFlow')

/** What can still be received: by campaign, or page by page. */
export const postNewApiCouponWebCouponPagingAvailableCoupon = post<
  CampaignCouponGroup[] | PagedResult<MemberCoupon> | null,
  OfferQuery
>('/api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon')
