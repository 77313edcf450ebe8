/*
 * Declares the requests around a distributor's shop: reading and updating it, listing, adding and
 * removing its goods, and finding items. Constants with a plain address send when called, while
 * the functions that use `path` build the address from an id and send at once.
 */
import type {FrontItem, ItemSearchQuery, ItemSearchResult} from '../item/search'
import {get, path, post, put} from '../endpoint'
import type {PagedResult} from '../types'

export interface DistributionShop {
  id?: number
  name?: string | null
  logo?: string | null
  desc?: string | null
  distributorId?: number
}

/**
 * Takes no id. It names `ownShop` under `reads`, and the update below names the same key under
 * `changes`, so keep the two equal.
 */
export const getApiDistributeShopDetail = get<DistributionShop | null>('/api/distribute/shop/detail', {
  reads: 'ownShop',
})
/** `id` is that of the distributor, not of the shop. */
export const getApiDistributeShopDetailById = ({id}: {id: number}) =>
  get<DistributionShop | null>(path`/api/distribute/shop/detail/${id}`)
export const putApiDistributeShopUpdate = put<
  unknown,
  {id?: number | undefined; logo?: string | undefined; name?: string | undefined; desc?: string | undefined}
>('/api/distribute/shop/update', {changes: 'ownShop'})

/**
 * One answer carries both the shop and a page of its goods, and either can be null.
 */
export const getApiDistributeShopItemPage = get<
  {shop?: DistributionShop | null; shopItemPaging?: PagedResult<FrontItem> | null} | null,
  {pageNo: number; pageSize: number; distributeShopId: number}
>('/api/distribute/shopItem/page')
/**
 * The id travels in the path and there is no payload. A missing id leaves the address empty, so
 * the request fails.
 */
export const postApiDistributeShopItemAddByItemId = ({itemId}: {itemId: number}) =>
  post(path`/api/distribute/shopItem/add/${itemId}`)
export const postApiDistributeShopItemRemoveByItemId = ({itemId}: {itemId: number}) =>
  post(path`/api/distribute/shopItem/remove/${itemId}`)

/** Items that the operator has picked, with the commission for each. */
export const postApiDistributeItemPage = post<
  PagedResult<FrontItem> | null,
  {inStock: true; shopItemIds?: string[]; itemIds?: string[]; varietyIds?: string[]; isDecoration?: true}
>('/api/distribute/item/page')
export const postApiDistributeItemSearch = post<ItemSearchResult, ItemSearchQuery>('/api/distribute/item/search')
