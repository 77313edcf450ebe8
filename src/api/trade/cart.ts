import {post} from '../endpoint'

export const postApiTradeCartCount = post<number | null, object>('/api/trade/cart/count')
export const postApiTradeCartRender = post('/api/trade/cart/render')
export const postApiTradeCartBatchAdd = post('/api/trade/cart/batch-add')

export interface NewCartLine {
  shopSkuId: number
  skuQty: number
  /** The price that the buyer saw. */
  snapshotPrc?: number
  merchantId?: number | string
}

/** They are in the cart only if the answer is above 0. */
export const postApiTradeCartBatchAddV1 = post<number | null, NewCartLine[]>('/api/trade/cart/batch-add-v1')

export const postApiTradeCartUpdateQuantity = post('/api/trade/cart/update-quantity')
export const postApiTradeCartUpdateSelectedStatus = post('/api/trade/cart/update-selected-status')
export const postApiTradeCartUpdateSku = post('/api/trade/cart/update-sku')
export const postApiTradeCartUpdateCampaign = post('/api/trade/cart/update-campaign')
export const postApiTradeCartBatchDelete = post('/api/trade/cart/batch-delete')
export const postApiTradeCartMoveToFavorite = post('/api/trade/cart/move-to-favorite')
export const postApiTradeCartPartialRender = post('/api/trade/cart/partial-render')
export const postApiTradeCartCampaignBatchAdd = post('/api/trade/cart/campaign/batch-add')
export const postApiTradeCartCacheClear = post('/api/trade/cart/cache/clear')
export const postApiTradeCartUserShopCreate = post('/api/trade/cart/user-shop/create')
