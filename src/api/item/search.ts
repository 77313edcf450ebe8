import {post} from '../endpoint'
import type {PagedResult} from '../types'

/** A product as lists show it: what one shop sells it for. */
export interface FrontItem {
  /** Of the shop's item. */
  id: number
  shopId: number
  itemId?: number
  /** What a card puts into the cart. */
  defaultSkuId?: number | null
  merchantId?: number | string
  name?: string | null
  itemName?: string | {default?: string} | null
  specification?: string | null
  /** One line below the name. */
  advertise?: string | null
  mainImage?: string | null

  salePrc?: number | null
  lowPrc?: number | null
  highPrc?: number | null
  originalPrc?: number | null
  /** In a campaign. */
  discountPrice?: number | null
  /** In the points mall. */
  pointPrc?: number | null
  cashPrc?: number | null
  pointPriceType?: string | null

  /** The campaign that decides the price, with what it says of itself. */
  playType?: string | null
  playTags?: string | number | null
  campaignStartAt?: number | null
  campaignEndAt?: number | null
  campaigns?:
    | {
        playType?: string
        playTags?: string | number | null
        memberPrice?: number | null
        /** Those that take part, if not all. */
        skus?: {skuId: number}[] | null
      }[]
    | null

  /** 0: sold out. */
  inStock?: number | null
  availableQuantity?: number | null
  inventory?: number | null
  minLimitQty?: number | null
  maxLimitQty?: number | null
  /** "WEIGH" is sold by weight. */
  businessType?: string | null
  sku?: {adjustStep?: number | null; marketingUnit?: string | null} | null
  /** The code by which the backend counts what a person buys of a medicine. */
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
  /** Whether somebody shows it in a live stream right now. */
  shopItemLiveStatusTO?: LiveStatus | null

  // For those who sell for a commission
  /** What it earns them: a `DISTRIBUTION_REWARD`, and how much. The merchant's staff have a reward of their own. */
  distributionRewardType?: string | null
  distributionReward?: number | string | null
  employeeReward?: number | string | null
  /** It is in the user's own shop. */
  inDistributionVirtualShop?: boolean | null
}

export interface LiveStatus {
  living?: boolean
  liveStreamingList?: {outNo?: string | number}[] | null
}

export interface FrontItemQuery {
  pageNo: number
  pageSize: number
  /** Of shop items. Like the next two, it picks by hand. */
  ids?: (number | string)[]
  /** Of merchants' items. */
  itemIds?: (number | string)[]
  varietyIds?: (number | string)[]
  /** Asked by a page that the operator laid out. */
  isDecoration?: boolean
  backCategoryIds?: number[]
  longitude?: number
  latitude?: number
  keyword?: string
  inStock?: boolean
  shopId?: number | string
  /** Of any level. */
  frontCategoryId?: number
  areaMerchantId?: number | ''
  /** All who sell in the shopper's area. */
  areaMerchantIds?: number[]
  districts?: readonly string[]
  /** Decides which stores deliver. */
  geoLocation?: {lon?: number; lat?: number}
}

/** What the search page asks beside that. */
export interface ItemSearchQuery extends Omit<FrontItemQuery, 'frontCategoryId' | 'inStock'> {
  inStock?: boolean
  frontCategoryId?: number | string
  barcode?: string
  campaignId?: number
  couponId?: number | string
  shopIds?: (number | string)[]
  /** Missing: the best match first. */
  sortType?: string
  brandIds?: (number | string)[]
  /** "规格:24粒" */
  attributes?: string[]
  lowPrc?: number
  highPrc?: number
  shopBusinessType?: string
  shopType?: string
  commerceType?: string
  /** Of a shop's own categories. */
  shopCategoryId?: number
  shopCategoryIds?: number[]
  /** Asks also for what the filters offer. */
  fetchAggregation?: boolean
}

interface NamedKey {
  key: number | string
  name: string
}

/** Of which values the filters can choose. Each list counts all that the words find. */
export interface SearchAggregations {
  attributes?: {group: string; nameAndCounts?: {name: string; count?: number}[] | null}[] | null
  brands?: NamedKey[] | null
  frontCategories?: NamedKey[] | null
  /** What the query itself has chosen already. */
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
  /** The design site that asks. */
  domain?: string
  /** A launch schedule asks for so many, in place of a page, and says where they are shown. */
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

/** "PREPOSITION" stands in the empty search field, "HOT_WORD" below it. */
export interface HotWord {
  type: 'PREPOSITION' | 'HOT_WORD'
  key: string
}

export const postApiItemSearchHotWord = post<{data?: HotWord[]}, HotWordQuery>('/api/item/search/hot-word', {
  ignoreMerchantId: true,
})
