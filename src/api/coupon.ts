import {get, post} from './endpoint'
import type {QueryCondition, QueryParams} from './query-conditions'
import type {PagedResult} from './types'

/** The campaign that rewards users for completing their profile. */
export const getApiMarketingCampaign = get<{campaignId?: number | null; isJoinCampaign?: boolean | null} | null>(
  '/api/marketing/web/play/search/marketing/campaign',
)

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

export const postApiCouponWebCouponReceiveCoupon = post<unknown, {couponCode: string}>(
  '/api/coupon/web/coupon/receiveCoupon',
)

export interface ProfileReward {
  healthPoint?: number | null
  couponPrize?: MemberCoupon[] | null
}

export const claimProfileReward = post<ProfileReward | null, {campaignId: number}>(
  '/api/marketing/web/play/join/perfect/information',
  {ignoreMerchantId: true},
)
/** Gives the buyer the gift for a new member card. The texts of the answer say what became of it. */
export const postApiPlayJoinMemberCardGift = post<
  {cardResult?: string | null; couponResult?: string | null} | null,
  {merchantId?: number | string | undefined; shopId: number; campaignId: number | string}
>('/api/marketing/web/play/join/memberCardGift/information')

/** "FREEZE" means that an unpaid order uses the coupon. */
export type CouponStatus = 'NOTUSE' | 'PART_USE' | 'USE' | 'FREEZE' | 'INVALID'

/** A coupon that the user has, or can receive. Times are in milliseconds. */
export interface MemberCoupon {
  /** The id of this row. The coupon has its own id below. */
  id?: number
  coupon?: {
    id?: number
    /** Requests name the coupon by this id. If it is missing, they name it by `id`. */
    couponId?: number | null
    couponName?: string | null
    /** Missing if the user hasn't received the coupon. */
    couponStatus?: CouponStatus | null
    /** "CASH", "DISCOUNT", "SHIPPING", "LIVE", or "ITEM" for a coupon that gives goods. */
    couponTypeDict?: string | null
    /** If there is an extended type, it counts in place of `couponTypeDict`. */
    extendType?: string | null
    notes?: string | null
    /** The condition in a few words, such as "满59元可用". */
    couponContent?: string | null
    /** The number of these coupons that the user gets at once. */
    sendQty?: number | null
    /**
     * "FIXDAY" means that the coupon is valid for `validDays` after its receipt. Others are valid between two dates.
     */
    durationTypeDict?: string | null
    validDays?: number | null
    /** The number of days between the receipt and the first valid day. */
    intervalDays?: number | null
    startTime?: number | null
    endTime?: number | null
    /**
     * The time in which everybody can use the coupon. If it is given, it counts in place of `startTime` and `endTime`.
     */
    couponStartDate?: number | null
    couponEndDate?: number | null
    unavailableReason?: string | null
  } | null
  discount?: {
    discountGroupDict?: 'SHOP' | 'PLATFORM' | 'SKU' | null
    /** "ITEM" means that the coupon gives goods. */
    discountContentTypeDict?: string | null
    /** Only the first entry counts. */
    discountContents?: CouponContent[] | null
    tool?: {toolCodeDict?: string | null} | null
  } | null
  /** Coupons that the user can receive have their condition here. */
  couponContent?: string | null
  /** The coupon can be received until then. */
  endTime?: number | null
  promotionCampaignID?: number
}

export interface CouponContent {
  /** The coupon's worth: yuan, or the tenths of the price that are left to pay. */
  discount?: {fee?: {value?: {value?: number | string | null} | null} | null} | null
  /** The JSON text of a `CouponCondition`. */
  useCondition?: string | null
}

/** The smallest purchase for which the coupon can be used: an amount in yuan, or a number of pieces. */
export interface CouponCondition {
  operator?: string
  conditions?: {left?: 'AMOUNT' | 'QUANTITY'; right?: string | number}[]
}

export interface CampaignCouponGroup {
  promotionCampaignID: number
  coupons?: MemberCoupon[] | null
}

export interface OfferQuery {
  campaignIds?: (number | string)[]
  merchantId?: number | string
  pageNo?: number
  pageSize?: number
}

export interface BenefitCampaignLink {
  id?: number
  benefit?: {id?: number; name?: string | null; description?: string | null; couponCondition?: string | null} | null
  campaign?: {id?: number} | null
}

export interface BenefitCampaignQuery {
  campaign: {id: QueryCondition<number>}
  queryParams?: QueryParams
}

/** A flow of the low-code platform takes its argument in a list. */
export const postApiPellmarFlowMarketingPagingBenefitCampaignLink = post<
  PagedResult<BenefitCampaignLink> | null,
  [BenefitCampaignQuery]
>('/api/pellmar/flow/marketing_PagingBenefitCampaignLinkBOFlow')

/** The coupons that the user can receive. They come grouped by campaign, or page by page. */
export const postNewApiCouponWebCouponPagingAvailableCoupon = post<
  CampaignCouponGroup[] | PagedResult<MemberCoupon> | null,
  OfferQuery
>('/api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon')
