import type {ItemSearchQuery, ItemSearchResult} from '../item/search'
import {get, path, post, put} from '../endpoint'

export const getApiDistributeShopDetail = get('/api/distribute/shop/detail')
export const getApiDistributeShopDetailById = ({id}: {id: number}) =>
  get<{id?: number} | null>(path`/api/distribute/shop/detail/${id}`)
export const putApiDistributeShopUpdate = put('/api/distribute/shop/update')
export const getApiDistributeShopItemPage = get('/api/distribute/shopItem/page')
export const postApiDistributeShopItemAddByItemId = ({itemId}: {itemId: number}) =>
  post(path`/api/distribute/shopItem/add/${itemId}`)
export const postApiDistributeShopItemRemoveByItemId = ({itemId}: {itemId: number}) =>
  post(path`/api/distribute/shopItem/remove/${itemId}`)
export const postApiDistributeShopItemCommissionByShopSkuId = ({shopSkuId}: {shopSkuId: number}) =>
  post(path`/api/distribute/shopItem/commission/${shopSkuId}`)
export const postApiDistributeItemPage = post('/api/distribute/item/page')
export const postApiDistributeItemPageItem = post('/api/distribute/item/page-item')
export const postApiDistributeItemSearch = post<ItemSearchResult, ItemSearchQuery>('/api/distribute/item/search')
