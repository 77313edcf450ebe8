import type {DistrictEntry} from '@/utils/address'
import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

export interface ShopRecord {
  id: number
  /** Where it comes, this is the shop, and `id` only the row. */
  shopId?: number | null
  merchantId?: number | string
  name?: string
  siteName?: string | null
  logo?: string | null
  status?: string
  shopType?: string
  tradeType?: string
  selfManagement?: boolean | null
  /** Codes, which `postApiItemSearchShopLabel` names. */
  shopLabel?: string[] | null
  /** Its promotions. */
  event?: {id: number | string; tag: string}[] | null
  shipType?: string[] | null
  /** "08:30:00" */
  openTime?: string | null
  closeTime?: string | null
  shopContractMobile?: string | null
  /** Only where a pharmacist can be reached. */
  pharmacistDimensionalBarcode?: string | null
  adcode?: string
  /** Up to the district; `detailAddress` is the rest. */
  address?: string | null
  detailAddress?: string | null
  geoLocation?: {lat?: number | null; lon?: number | null} | null
  /** In kilometres, from the place that the search named. */
  distance?: number | null
}

export interface ShopQuery {
  location?: {lat: number | null; lon: number | null}
  cityId?: string
  platformId?: string
  pageNo?: number
  pageSize?: number
  /** In place of those two. */
  page?: {no: number; size: number}
  /** Picked by the operator: a list, or joined by commas. */
  ids?: string | (string | number)[]
  name?: string
  /** A `SHOP_TYPE`. */
  type?: string
  /** How the goods get to the buyer: codes of `DISTRIBUTE_MODE`. */
  shipType?: string[]
  shopLabel?: string[]
}

const askShops = post<PagedResult<ShopRecord>, ShopQuery>('/api/item/search/shop')

export const postApiItemSearchShop = ({ignoreMerchantId, ...payload}: ShopQuery & {ignoreMerchantId?: boolean}) =>
  askShops(payload, {ignoreMerchantId})

export type ShopTabQuery = Required<Pick<ShopQuery, 'location' | 'page'>>

const askShopNames = post<PagedResult<{id: number; shopName?: string}>, [ShopTabQuery]>(
  '/api/pellmar/func/bbc_item_FrontShopSearchFunc',
)

/** The shops around a place, by name only. A function of the low-code platform takes its arguments as a list. */
export const getShopList = (argument: ShopTabQuery) => askShopNames([argument])

/** Where the goods of an order can come from instead. */
export const searchShop = post<PagedResult<ShopRecord>, ShopQuery>('/api/item/search/shop', {ignoreMerchantId: true})

interface MerchantQuery extends ShopQuery {
  /** Only the stores that deliver there. */
  needElectronicFence: boolean
}

export interface MerchantWithShops {
  merchantId?: number
  merchantName?: string
  /** Picks the face of the merchant's member card. */
  weight?: number | null
  frontShopList?: ShopRecord[] | null
}

/** Who has stores around a place. */
export const searchMerchantAndShop = post<MerchantWithShops[] | null, MerchantQuery>(
  '/api/item/search/merchantAndShop',
  {ignoreMerchantId: true},
)

/** Only the stores of a member card's gift. */
export const merchantAndShopByGift = post<MerchantWithShops[] | null, MerchantQuery & {merchantId?: number | string}>(
  '/api/item/search/merchantAndShopByGift',
  {ignoreMerchantId: true},
)
/** All stores of one merchant that open member cards. */
export const searchmainShop = post<PagedResult<ShopRecord> | null, MerchantQuery & {merchantId: number | string}>(
  '/api/item/search/moreShop',
  {ignoreMerchantId: true},
)

/** The names of the stores' labels by their codes. */
export const postApiItemSearchShopLabel = post<Record<string, string> | null, {pageSize: number}>(
  '/api/item/search/shop-label',
)

/** Who answers questions in a store. */
export interface StoreContact {
  pharmacistName?: string | null
  /** The picture of a code that leads to them. */
  pharmacistDimensionalBarcode?: string | null
  /** In place of the store's name. */
  name?: string | null
  pharmacistProfile?: string | null
}

export interface Pharmacist extends StoreContact {
  /** Pictures. */
  registrationCertificate?: string | null
  pharmacistCertificate?: string | null
  pharmacistNo?: string | null
}

/** A shop's own record. It writes the place in other fields than the search. */
export interface ShopDetail extends Omit<ShopRecord, 'geoLocation' | 'distance' | 'event' | 'address'> {
  /** "PLATFORM_DISABLE": the platform has closed it. */
  qualityControlStatus?: string | null
  businessType?: string | null
  /** In yuan: smaller orders aren't delivered. */
  minimumFee?: number | null
  mobile?: string | null
  address?: {fullAddress?: string | null} | string | null
  /** When its riders deliver. */
  rapidStartTime?: string | null
  rapidEndTime?: string | null
  /** What it says of itself. */
  desc?: string | null
  isFollowed?: boolean | null
  doctors?: Pharmacist[] | null
  customers?: StoreContact[] | null
  /** Whose certificates hang in the store. */
  pharmacist?: Pick<Pharmacist, 'pharmacistNo' | 'registrationCertificate'>[] | null
  /** What it may sell. */
  shopLicenceTOS?: {name?: string | null; code?: string | null; picture?: string[] | null}[] | null
  districtList?: Partial<DistrictEntry>[] | null
  /** What follows the districts. */
  siteAddress?: string | null
  siteLatitude?: number | string | null
  siteLongitude?: number | string | null
}

export const getApiItemShopShopQuery = get<ShopDetail | null, {id: number}>('/api/item/shop/shop/query')
