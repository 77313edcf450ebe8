import {createContext, use} from 'react'
import type {ReactElement} from 'react'
import type {MemberCoupon} from '@/api/coupon'
import type {FrontItem, SearchAggregations} from '@/api/item/search'
import type {ShopRecord} from '@/api/item/shop'
import type {DesignHost} from '@/api/item/merchant'
import type {PageArgs} from '@/hooks/use-pagination/pages'

export interface SearchArgs extends PageArgs {
  /** One of these says what to find. A campaign or a coupon finds the goods that count for it. */
  keyword?: string
  barcode?: string
  campaignId?: number | string
  couponId?: number | string
  shopId?: number | string
  shopIds?: number | string | (number | string)[]
  /** Without this, the best matches come first. "shop" lists shops instead of products. */
  sortType?: string

  /** A filter is off if it is an empty text or missing. */
  inStock?: true | ''
  shopBusinessType?: string
  shopType?: string
  commerceType?: string
  lowPrc?: number | ''
  highPrc?: number | ''
  /** A link gives a single id, as a text. */
  brandIds?: string | (number | string)[]
  frontCategoryId?: number | string | (number | string)[]
  /** The chosen values by the attribute's name. */
  attributes?: Record<string, string[]>

  /** Also asks for the options of the filters. */
  fetchAggregation?: boolean

  lon?: number
  lat?: number
  districts?: readonly string[]
  areaMerchantId?: DesignHost['merchantId']
  areaMerchantIds?: number[]

  /** These fields are only passed on to the backend. */
  selectKey?: string
  optionalParams?: string
  currentIndex?: number
}

export type SearchPlace = Pick<SearchArgs, 'lon' | 'lat' | 'districts' | 'areaMerchantId' | 'areaMerchantIds'> & {
  location?: {lon?: number; lat?: number}
}

/** Shops if `args.sortType` is "shop", and products otherwise. */
export type SearchRow = FrontItem | ShopRecord

export interface Search {
  rows: SearchRow[]
  /** The options of the filters. Empty until they have loaded. */
  aggregations: SearchAggregations
  /** The newest request, which may not be answered yet. Filters and sorting show its values. */
  args: SearchArgs
  /** The request that `rows` belong to. `undefined` before the first answer. */
  shownArgs: SearchArgs | undefined
  isOutdated: boolean
  loading: boolean
  isError: boolean
  error: unknown
  lacksFirstPage: boolean
  hasMore: boolean
  loadMore: () => void
  reload: () => void
  renderFooter: () => ReactElement | null
  /** Changes some filters, and begins at page 1. */
  filter: (changes: Partial<SearchArgs>) => void
  /** Sorts the results. "shop" switches to the search for shops, and anything else back to products. */
  sort: (changes: Partial<SearchArgs>) => void

  inShop: boolean
  /** Searches among the goods that the user can sell for a commission. */
  isDistribution: boolean
  isInternal: boolean
}

export const SearchContext = createContext<Search | undefined>(undefined)

export function useSearch() {
  const search = use(SearchContext)
  if (!search) throw new Error('There is no SearchProvider above.')
  return search
}

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** Parameters that aren't listed here are sent to the backend as search arguments too. */
    Search: SearchParams
    ShopSearch: SearchParams & {shopId: number}
    GetherOrder: SearchParams
    SearchPop: {
      keyword?: string
      /** A word that the last page has suggested. The empty field shows it, and searches for it. */
      defaultWord?: string | undefined
      shopId?: number
      campaignId?: number
      from?: string
      isDistribution?: boolean
      purpose?: SearchPurpose | undefined
      campaignGroupType?: string | undefined
      optionalParams?: GatherCampaign | undefined
    }
    ShopSearchPop: {keyword?: string; shopId?: number; from?: string; merchantId?: number; campaignId?: number}
  }
}

export interface SearchParams {
  /** The name of the page on which the search began. "shopHome" is a store's own page. */
  from?: string
  keyword?: string
  barcode?: string
  campaignId?: number
  couponId?: number
  shopId?: number
  shopIds?: number | number[]
  sortType?: string
  selectKey?: string
  frontCategoryId?: number
  /** Only links contain this parameter. */
  brandIds?: string
  /** The kind of campaign for which the buyer adds more goods (`BENEFIT_GROUP_TYPE`). */
  campaignGroupType?: string | undefined
  /** Further data of that campaign from the cart. A link can't carry an object. */
  optionalParams?: GatherCampaign | undefined
  purpose?: SearchPurpose | undefined
  /** The merchant of the store in which the buyer searches. */
  shopMerchantId?: number
  siteLongitude?: {value?: number}
  siteLatitude?: {value?: number}
}

/**
 * The coupon, the flash sale or the text of the promotion whose goods are listed. The results name it. A link can't
 * carry this record.
 */
export type SearchPurpose =
  | {coupon: MemberCoupon}
  | {sale: {isStart: boolean; deadline: number}}
  | {promotion: string | null | undefined}

/** The campaign for which the buyer adds more goods to the cart, to reach its next threshold. */
export interface GatherCampaign {
  campaignId?: number
  campaignGroupType?: string
  playDescription?: string | null
  playTags?: string | null
  businessType?: string
  activityType?: string
  /** The cart to which the page's button leads back. */
  prevScreen?: 'TabCart' | 'Cart'
  shopId?: number
}
