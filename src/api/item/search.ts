import {post} from '../endpoint'
import type {PagedResult} from '../types'

/** An item of one shop, as lists show it. */
export interface FrontItem {
  /** The id of the shop's item, which other records call `shopItemId`. */
  id: number
  shopId: number
  itemId?: number
  /** The SKU that a press on the cart button adds. */
  defaultSkuId?: number | null
  merchantId?: number | string
  name?: string | null
  itemName?: string | {default?: string} | null
  specification?: string | null
  advertise?: string | null
  mainImage?: string | null

  salePrc?: number | null
  lowPrc?: number | null
  highPrc?: number | null
  originalPrc?: number | null
  discountPrice?: number | null
  /** Only the points mall has this field and the next two. */
  pointPrc?: number | null
  cashPrc?: number | null
  pointPriceType?: string | null

  /** The campaign that decides the price. */
  playType?: string | null
  playTags?: string | number | null
  campaignStartAt?: number | null
  campaignEndAt?: number | null
  campaigns?:
    | {
        playType?: string
        playTags?: string | number | null
        memberPrice?: number | null
        /** The SKUs that take part. If the list is missing, all of them do. */
        skus?: {skuId: number}[] | null
      }[]
    | null

  /** 0 means that the item is sold out. */
  inStock?: number | null
  availableQuantity?: number | null
  inventory?: number | null
  minLimitQty?: number | null
  maxLimitQty?: number | null
  /** "WEIGH" goods are sold by weight. */
  businessType?: string | null
  sku?: {adjustStep?: number | null; marketingUnit?: string | null} | null
  /** By this code the backend counts how much of a medicine a person buys. */
  frontSkuList?: {generalCode?: string}[] | null

  medicineType?: string | null
  rxFlag?: boolean | null
  isDtp?: boolean | null
  itemFootMarkType?: string | null
  itemFootMark?: string | null
  supportDlMedical?: boolean | null
  validMedicalInsuranceItem?: boolean | null

  shopName?: string | null
  shopType?: string | null
  shopBusinessType?: string | null
  selfManagement?: boolean | null
  commerceType?: string | null
  distributeMode?: string[] | null
  shipType?: string[] | null
  transportMethod?: string | null
  shopItemLiveStatusTO?: LiveStatus | null

  /**
   * A `DISTRIBUTION_REWARD`: what distributors earn with the item. The merchant's staff earn `employeeReward` instead.
   */
  distributionRewardType?: string | null
  distributionReward?: number | null
  employeeReward?: number | null
  inDistributionVirtualShop?: boolean | null
}

export interface LiveStatus {
  living?: boolean
  liveStreamingList?: {outNo?: string | number}[] | null
}

export interface FrontItemQuery {
  pageNo: number
  pageSize: number
  /** Ids of shops' items. Each of the next two fields can pick items in place of this one. */
  ids?: (number | string)[]
  itemIds?: (number | string)[]
  varietyIds?: (number | string)[]
  /** True if the request comes from a page that the operator has laid out. */
  isDecoration?: boolean
  backCategoryIds?: number[]
  longitude?: number
  latitude?: number
  keyword?: string
  inStock?: boolean
  shopId?: number | string
  frontCategoryId?: number
  areaMerchantId?: number | ''
  areaMerchantIds?: number[]
  districts?: readonly string[]
  /** The shopper's position. It decides which stores deliver. */
  geoLocation?: {lon?: number; lat?: number}
}

export interface ItemSearchQuery extends Omit<FrontItemQuery, 'frontCategoryId' | 'inStock'> {
  inStock?: boolean
  frontCategoryId?: number | string
  barcode?: string
  campaignId?: number
  couponId?: number | string
  shopIds?: (number | string)[]
  sortType?: string
  brandIds?: (number | string)[]
  /** Name and value of each attribute, such as "规格:24粒". */
  attributes?: string[]
  lowPrc?: number
  highPrc?: number
  shopBusinessType?: string
  shopType?: string
  commerceType?: string
  shopCategoryId?: number
  shopCategoryIds?: number[]
  /** True asks also for the values that the filters offer. */
  fetchAggregation?: boolean
}

interface NamedKey {
  key: number | string
  name: string
}

/** The values that the filters offer. They are counted over all items that match the search words. */
export interface SearchAggregations {
  attributes?: {group: string; nameAndCounts?: {name: string; count?: number}[] | null}[] | null
  brands?: NamedKey[] | null
  frontCategories?: NamedKey[] | null
  chosen?: (Partial<NamedKey> & {type: 'BRAND' | 'ATTRIBUTE' | 'FRONT_CATEGORY' | 'MERCHANT_CATEGORY'})[] | null
  shopBusinessTypes?: {key: string; count?: number}[] | null
  shopTypes?: {key: string; count?: number}[] | null
  commerceTypes?: {key: string; count?: number}[] | null
}

export type ItemSearchResult = PagedResult<FrontItem> & SearchAggregations

export const postApiItemSearchFrontItem = post<ItemSearchResult, FrontItemQuery | ItemSearchQuery>(
  '/api/item/search/front-item',
  {ignoreMerchantId: true},
)
export const postApiItemSearchSmartFrontItem = post<ItemSearchResult, ItemSearchQuery>(
  '/api/item/search/smart/front-item',
  {ignoreMerchantId: true},
)
export const postApiItemSearchSuggest = post<{keyword: string}[] | null, {keyword: string; pageSize: number}>(
  '/api/item/search/suggest',
)

export interface RecommendQuery extends Partial<
  Pick<FrontItemQuery, 'pageNo' | 'pageSize' | 'inStock' | 'shopId' | 'geoLocation' | 'districts'>
> {
  /** The design site on which the items will show. */
  domain?: string
  /** Launch schedules ask for this number of items in place of a page. */
  count?: number
  intelligentRecommendScenes?: 'HOME'
}

export const postApiItemSearchRecommendItem = post<FrontItem[] | null, RecommendQuery>(
  '/api/item/search/recommend-item',
)

export interface HotWordQuery {
  pageNo: number
  pageSize: number
  key: string
  status: 'ENABLE'
  ownerType?: 'PLATFORM'
  merchantId?: number | ''
}

/** A "PREPOSITION" stands in the empty search field, a "HOT_WORD" below it. */
export interface HotWord {
  type: 'PREPOSITION' | 'HOT_WORD'
  key: string
}

export const postApiItemSearchHotWord = post<{data?: HotWord[]}, HotWordQuery>('/api/item/search/hot-word', {
  ignoreMerchantId: true,
})
