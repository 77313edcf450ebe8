import {get, path, post} from '../endpoint'

export const postApiItemShopItemStatic = post('/api/item/shopItem/static')
export const postApiItemShopItemDynamic = post('/api/item/shopItem/dynamic')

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

export const postApiItemShopSkuEffectScope = post('/api/item/shopSku/effect-scope')
export const getShareItemSunCode = get('/api/item/shopItem/sun-code')
export const getApiItemShopItemShopByShopItemId = ({shopItemId}: {shopItemId: number}) =>
  get(path`/api/item/shopItem/shop/${shopItemId}`)
export const postApiItemShopItemList = post('/api/item/shopItem/list')
export const postApiItemShopItemPage = post('/api/item/shopItem/page')
export const postApiItemItemPage = post('/api/item/item/page')
export const postApiVarietyPage = post('/api/item/variety/page')
