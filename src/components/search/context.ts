import {createContext, use} from 'react'
import type {ReactElement} from 'react'
import type {FrontItem, SearchAggregations} from '@/api/item/search'
import type {ShopRecord} from '@/api/item/shop'
import type {DesignHost} from '@/api/item/merchant'
import type {PageArgs} from '@/hooks/use-pagination/pages'

/** What is searched for, how it is sorted, and what the filters have chosen. */
export interface SearchArgs extends PageArgs {
  /** A word, a scanned code, or what a campaign or a coupon counts for. */
  keyword?: string
  barcode?: string
  campaignId?: number | string
  couponId?: number | string
  /** One shop, or several. */
  shopId?: number | string
  shopIds?: number | string | (number | string)[]
  /** Missing: the best match first. "shop" lists shops in place of products. */
  sortType?: string

  /** A filter that is off is an empty text, or missing. */
  inStock?: true | ''
  shopBusinessType?: string
  shopType?: string
  commerceType?: string
  lowPrc?: number | ''
  highPrc?: number | ''
  /** A link gives one, as a text. */
  brandIds?: string | (number | string)[]
  frontCategoryId?: number | string | (number | string)[]
  /** The chosen values, by the attribute's name. */
  attributes?: Record<string, string[]>

  /** Asks also for what the filters offer. */
  fetchAggregation?: boolean

  // Where the shopper is
  lon?: number
  lat?: number
  districts?: readonly string[]
  areaMerchantId?: DesignHost['merchantId']
  areaMerchantIds?: number[]

  /** Carried along for the backend. */
  selectKey?: string
  optionalParams?: string
  currentIndex?: number
}

/** What a page that holds a search knows of the place. */
export type SearchPlace = Pick<SearchArgs, 'lon' | 'lat' | 'districts' | 'areaMerchantId' | 'areaMerchantIds'> & {
  location?: {lon?: number; lat?: number}
}

/** Products, or shops while `args.sortType` is "shop". */
export type SearchRow = FrontItem | ShopRecord

export interface Search {
  /** Of all pages that have come. */
  rows: SearchRow[]
  /** What the filters offer. An empty record while shops are listed, and until it has come. */
  aggregations: SearchAggregations
  /** Of the newest request: filters and sorting show these. */
  args: SearchArgs
  /** What the rows answer. Nothing before the first answer. */
  shownArgs: SearchArgs | undefined
  isOutdated: boolean
  loading: boolean
  isError: boolean
  lacksFirstPage: boolean
  hasMore: boolean
  loadMore: () => void
  reload: () => void
  renderFooter: () => ReactElement | null
  /** Lays filters over the current ones, and begins at page 1. */
  filter: (changes: Partial<SearchArgs>) => void
  /** Sorts anew. "shop" leads into the search for shops, anything else out of it. */
  sort: (changes: Partial<SearchArgs>) => void

  /** Within one shop. */
  inShop: boolean
  /** Among what the user can sell for a commission. */
  isDistribution: boolean
  /** In the staff's own mall. */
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
    /** Whatever else comes along is searched for too. */
    Search: SearchParams
    ShopSearch: SearchParams & {shopId: number}
    GetherOrder: SearchParams
    SearchPop: {
      keyword?: string
      /** What the field suggests, if the page before it has promised a word. */
      defaultWord?: string | undefined
      shopId?: number
      campaignId?: number
      from?: string
      isDistribution?: boolean
    }
    ShopSearchPop: {keyword?: string; shopId?: number; from?: string; merchantId?: number; campaignId?: number}
  }
}

export interface SearchParams {
  /** Where the search was begun: a page's name, or "shopHome" for a store's own. */
  from?: string
  keyword?: string
  barcode?: string
  campaignId?: number
  couponId?: number
  shopId?: number
  /** One, or several. */
  shopIds?: number | number[]
  sortType?: string
  selectKey?: string
  frontCategoryId?: number
  /** Only a link names one. */
  brandIds?: string
  /** What an order is gathered for: a campaign of a shop, or of the platform (`BENEFIT_GROUP_TYPE`). */
  campaignGroupType?: string | undefined
  /** What else the cart knows of that. Being a record, it can't come from a link. */
  optionalParams?: GatherOrder
  /** Of the store in which is searched. */
  shopMerchantId?: number
  siteLongitude?: {value?: number}
  siteLatitude?: {value?: number}
}

/** Of which campaign of the cart an order is gathered. */
export interface GatherOrder {
  campaignId?: number
  campaignGroupType?: string
  playDescription?: string | null
  playTags?: string | null
  businessType?: string
  activityType?: string
  /** To which cart the way leads back. */
  prevScreen?: 'TabCart' | 'Cart'
  shopId?: number
}
