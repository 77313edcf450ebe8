import type {DistrictEntry} from '@/utils/address'
import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

export interface ShopRecord {
  id: number
  /** The shop's id. If it is given, `id` is only that of the row. */
  shopId?: number | null
  merchantId?: number | string
  name?: string
  siteName?: string | null
  logo?: string | null
  status?: string
  shopType?: string
  tradeType?: string
  selfManagement?: boolean | null
  /** Codes of the shop's labels. `postApiItemSearchShopLabel` knows their names. */
  shopLabel?: string[] | null
  /** The shop's promotions. */
  event?: {id: number | string; tag: string}[] | null
  shipType?: string[] | null
  /** A time such as "08:30:00". */
  openTime?: string | null
  closeTime?: string | null
  shopContractMobile?: string | null
  /** The picture of a code that leads to a pharmacist. Missing if none can be reached. */
  pharmacistDimensionalBarcode?: string | null
  adcode?: string
  /** The address down to the district. `detailAddress` is the rest. */
  address?: string | null
  detailAddress?: string | null
  geoLocation?: {lat?: number | null; lon?: number | null} | null
  /** The distance in kilometres from the place that the search named. */
  distance?: number | null
}

export interface ShopQuery {
  location?: {lat: number | null; lon: number | null}
  cityId?: string
  platformId?: string
  pageNo?: number
  pageSize?: number
  /** Some lists send this in place of `pageNo` and `pageSize`. */
  page?: {no: number; size: number}
  /** The shops that the operator has picked, as a list or joined by commas. */
  ids?: string | (string | number)[]
  name?: string
  type?: string
  /** The ways of delivery: codes of `DISTRIBUTE_MODE`. */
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

/** The names of the shops around a place. A function of the low-code platform takes its arguments as a list. */
export const getShopList = (argument: ShopTabQuery) => askShopNames([argument])

/** Finds other shops from which the goods of an order could come. */
export const searchShop = post<PagedResult<ShopRecord>, ShopQuery>('/api/item/search/shop', {ignoreMerchantId: true})

interface MerchantQuery extends ShopQuery {
  /** True finds only the stores that deliver to the place. */
  needElectronicFence: boolean
}

export interface MerchantWithShops {
  merchantId?: number
  merchantName?: string
  /** Decides the colours of the merchant's member card. */
  weight?: number | null
  frontShopList?: ShopRecord[] | null
}

export const searchMerchantAndShop = post<MerchantWithShops[] | null, MerchantQuery>(
  '/api/item/search/merchantAndShop',
  {ignoreMerchantId: true},
)

/** Only the stores where a member card brings the campaign's gift. */
export const merchantAndShopByGift = post<MerchantWithShops[] | null, MerchantQuery & {merchantId?: number | string}>(
  '/api/item/search/merchantAndShopByGift',
  {ignoreMerchantId: true},
)
/** All stores of one merchant where a member card can be opened. */
export const searchmainShop = post<PagedResult<ShopRecord> | null, MerchantQuery & {merchantId: number | string}>(
  '/api/item/search/moreShop',
  {ignoreMerchantId: true},
)

export const postApiItemSearchShopLabel = post<Record<string, string> | null, {pageSize: number}>(
  '/api/item/search/shop-label',
)

export interface StoreContact {
  pharmacistName?: string | null
  pharmacistDimensionalBarcode?: string | null
  name?: string | null
  pharmacistProfile?: string | null
}

export interface Pharmacist extends StoreContact {
  registrationCertificate?: string | null
  pharmacistCertificate?: string | null
  pharmacistNo?: string | null
}

/** A shop's own record. Its address and position stand in other fields than in search results. */
export interface ShopDetail extends Omit<ShopRecord, 'geoLocation' | 'distance' | 'event' | 'address'> {
  /** "PLATFORM_DISABLE" means that the platform has closed the shop. */
  qualityControlStatus?: string | null
  businessType?: string | null
  /** Orders below this amount in yuan aren't delivered. */
  minimumFee?: number | null
  mobile?: string | null
  address?: {fullAddress?: string | null} | string | null
  /** The hours in which the shop's riders deliver. */
  rapidStartTime?: string | null
  rapidEndTime?: string | null
  desc?: string | null
  isFollowed?: boolean | null
  doctors?: Pharmacist[] | null
  customers?: StoreContact[] | null
  /** The pharmacists whose certificates hang in the store. */
  pharmacist?: Pick<Pharmacist, 'pharmacistNo' | 'registrationCertificate'>[] | null
  shopLicenceTOS?: {name?: string | null; code?: string | null; picture?: string[] | null}[] | null
  districtList?: Partial<DistrictEntry>[] | null
  siteAddress?: string | null
  siteLatitude?: number | string | null
  siteLongitude?: number | string | null
}

export const getApiItemShopShopQuery = get<ShopDetail | null, {id: number}>('/api/item/shop/shop/query')
