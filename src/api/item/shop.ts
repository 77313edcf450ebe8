import {get, post} from '../endpoint'

interface ShopQuery {
  ignoreMerchantId?: boolean
  [field: string]: unknown
}

const askShops = post<unknown, object>('/api/item/search/shop')

export const postApiItemSearchShop = ({ignoreMerchantId, ...payload}: ShopQuery) =>
  askShops(payload, {ignoreMerchantId})

/** Where the goods of an order can come from instead. */
export const searchShop = post('/api/item/search/shop', {ignoreMerchantId: true})

/** Where a member card can be opened. */
export const searchmainShop = post('/api/item/search/moreShop', {ignoreMerchantId: true})

export const searchMerchantAndShop = post('/api/item/search/merchantAndShop', {ignoreMerchantId: true})

/** Only the stores of a member card's gift. */
export const merchantAndShopByGift = post('/api/item/search/merchantAndShopByGift', {ignoreMerchantId: true})

export const postApiItemSearchShopLabel = post('/api/item/search/shop-label')
export const getApiItemShopShopQuery = get('/api/item/shop/shop/query')
export const subscribeApiItemShopShopQuery = get('/api/item/shop/shop/follow')
export const unSubscribeApiItemShopShopQuery = get('/api/item/shop/shop/cancelFollow')
