import {get, path, post} from '../endpoint'
import type {LiveStatus} from './search'

export interface SkuAttribute {
  attrKey: string
  attrVal: string
}

/** One pack or model, in one shop. */
export interface ShopSku {
  id: number
  skuId?: number
  skuName?: string | null
  image?: string | null
  /** "ENABLED" if it can be chosen. */
  skuStatusDict?: string | null
  skuStatus?: string | null
  attributes?: SkuAttribute[] | null
  salePrc?: number | null
}

/** An item in one shop, with all that doesn't depend on the buyer. */
export interface ShopItemStatic {
  itemRenderTO?: {
    /** The rows of a choice, each with its values in their order. */
    skuAttributes?: {attrKey: string; attributes?: SkuAttribute[] | null}[] | null
  } | null
  shopSkuList?: ShopSku[] | null
}

/** One SKU as it stands for a buyer at this moment. */
export interface ShopItemDynamic {
  salePrc?: number | null
  image?: string | null
  attributes?: SkuAttribute[] | null
  /** How many may be bought: 0 or nothing is none. */
  purchaseLimit?: number | null
  matchedBenefit?: {benefitCampaignLink?: {playType?: string | null} | null} | null
  /** The delivery fee. */
  shipAmt?: number | null
  /** The medical insurance pays for it. */
  validMedicalInsuranceItem?: boolean | null
  shopItemLiveStatusTO?: (LiveStatus & {validMedicalInsuranceItem?: boolean | null}) | null
}

export interface DynamicQuery {
  shopSkuId: number
  geoLocation?: {lon?: number; lat?: number}
  provinceId?: number | string
  cityId?: number | string
  regionId?: number | string
  itemQuantity?: number
}

export const postApiItemShopItemStatic = post<ShopItemStatic | null, {shopItemId: number}>('/api/item/shopItem/static')
export const postApiItemShopItemDynamic = post<ShopItemDynamic | null, DynamicQuery>('/api/item/shopItem/dynamic')

/** A pack in one shop, with what it costs in its campaign. */
export interface CampaignGoods {
  shopSkuTO: {
    shopItemId: number
    shopId: number
    skuName?: string
    image?: string | null
    salePrc?: number
    originalPrc?: number | null
    availabilityQty?: number | null
  }
  promotionDiscountTO?: {payAmount?: number | null} | null
  medicineType?: string | null
}

/** `ids` are those of shop SKUs. */
export const postApiItemShopItemWithpmo = post<
  CampaignGoods[] | null,
  {ids: number[]; shopId?: number; channelCode?: string}
>('/api/item/shopItem/withpmo')

export interface QuantityLimit {
  /** "GREEN", "YELLOW", "RED", "NO_ADULT", or "LIMIT_REACHED" with a separator and a message behind it. */
  qualityLimitFlag?: string
}

/** How much of a medicine one person may buy. */
export const postApiQueryQualityLimit = post<
  QuantityLimit | null,
  {generalCode?: string; shopMerchantId: number; number: number}
>('/api/trade/order/queryQualityLimit')

/** What a campaign gives away, or sells for less. */
export interface CampaignSkuOption {
  /** Of the shop's SKU. */
  id: number
  skuId: number
  skuName?: string | null
  image?: string | null
  attributes?: Partial<SkuAttribute>[] | null
  salePrc?: number | null
  businessDiscountPrc?: number | null
  restQuantity?: number | null
  limitQty?: number | null
  joinLimit?: number | null
}

export interface CampaignSkuQuery {
  id: number | string
  benefitDiscountTO: {id: number | string; discount: {id?: number | string}}
  discountContentId?: number | string
  buyerId?: number
  lastMatchedStep?: number | string
  shopId?: number | string
}

export const postApiItemShopSkuEffectScope = post<
  {shopSkuRenderExtList?: CampaignSkuOption[] | null} | null,
  CampaignSkuQuery
>('/api/item/shopSku/effect-scope')
export const getShareItemSunCode = get('/api/item/shopItem/sun-code')
export const getApiItemShopItemShopByShopItemId = ({shopItemId}: {shopItemId: number}) =>
  get(path`/api/item/shopItem/shop/${shopItemId}`)
export const postApiItemShopItemList = post('/api/item/shopItem/list')
export const postApiItemShopItemPage = post('/api/item/shopItem/page')
export const postApiItemItemPage = post('/api/item/item/page')
export const postApiVarietyPage = post('/api/item/variety/page')
