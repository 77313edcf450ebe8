/*
 * Lists campaigns, reads the scope and times of one campaign, and finds and receives its coupons.
 * `post` turns an address into a function that takes the payload, so most requests here are set up
 * once. The two requests that receive coupons carry the mark `changes: 'coupons'`.
 */
import type {CampaignCouponGroup} from './coupon'
import {path, post} from './endpoint'
import type {QueryCondition, QueryParams} from './query-conditions'
import type {PagedResult} from './types'

export type CampaignStatus = 'INIT' | 'ACTIVE' | 'ENDED'

export interface CampaignInfo {
  promotionCampaignStatusDict?: CampaignStatus | null
  promotionCampaignStartTime?: number | null
  promotionCampaignEndTime?: number | null
}

/**
 * A campaign as the paging request lists it. The three levels inside `campaignDiscountVO` can each
 * be missing or null, so reading `productList` needs a fallback at every step.
 */
export interface PromotionCampaign extends CampaignInfo {
  id: number
  platformChannelType?: string | null
  campaignDiscountVO?: {productScope?: {productList?: {shopSku: number}[] | null} | null} | null
}

export interface CampaignQuery {
  promotionTemplateTypeDict?: QueryCondition<string>
  promotionCampaignStatusDict?: QueryCondition<CampaignStatus>
  isCycleCampaign?: QueryCondition<boolean>
  isPartition?: QueryCondition<boolean>
  queryParams?: QueryParams
}

export const postApiPromotionWebCampaignPagingPromotionCampaign = post<PagedResult<PromotionCampaign>, CampaignQuery>(
  '/api/promotion/web/campaign/pagingPromotionCampaign',
)
/** The items and shops in which a campaign holds. "SPECIFY_CONTAINS" limits it to some of them. */
export interface CampaignScope {
  itemScopeType?: DiscountScopeModeDict | null
  shopScopeType?: DiscountScopeModeDict | null
  shopIds?: number[] | null
}

/**
 * The id belongs to the address, so this call only prepares a request for one campaign. The
 * function that it returns must be called as well.
 */
export const postApiPromotionWebCampaignScopeType = (campaignId: number | string) =>
  post<CampaignScope | null>(path`/api/promotion/web/campaign/scope/type?campaignId=${campaignId}`, {
    ignoreMerchantId: true,
  })
/**
 * A POST usually carries its payload in the body. With `payloadIn: 'query'`, `{id: 5}` goes into
 * the address as `?id=5` instead.
 */
export const postApiPromotionWebCampaignSimpleInfo = post<CampaignInfo | null, {id: number | string}>(
  '/api/promotion/web/campaign/simpleInfo',
  {payloadIn: 'query'},
)

export interface ItemCouponQuery {
  /** The id of the shop's SKU. */
  skuId: number
  varietyId?: number | null | undefined
  shopID: number
  /** The id of the merchant. */
  entityId?: number | undefined
  /** This is the shop's `shopBusinessType`, not its `shopType`. */
  shopType?: string | undefined
}

export const postApiPromotionWebCouponQueryCampaignCoupon = post<CampaignCouponGroup[] | null, ItemCouponQuery>(
  '/api/promotion/web/coupon/queryCampaignCoupon',
)

export interface CouponReceiveRequest {
  couponID?: number
  promotionCampaignID?: number
  /** Missing for a guest. The backend then asks for a login. */
  userID?: number
}

/** `couponIds` are the coupons that were refused. */
export const postApiPromotionWebCouponBatchReceiveCampaignCoupon = post<
  {isSuccess?: boolean; couponIds?: number[] | null} | null,
  CouponReceiveRequest[]
>('/api/promotion/web/coupon/batchReceiveCampaignCoupon', {changes: 'coupons'})

/**
 * The type of the answer is `unknown`, so callers can't read refused coupons from it, as they can
 * from the batch request.
 */
export const postApiPromotionWebCouponReceiveCampaignCoupon = post<unknown, CouponReceiveRequest>(
  '/api/promotion/web/coupon/receiveCampaignCoupon',
  {changes: 'coupons'},
)

export type DiscountScopeModeDict = 'ALL_CONTAINS' | 'SPECIFY_CONTAINS' | 'APPOINT_TYPE'
