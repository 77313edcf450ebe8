import type {FrontItem, ItemSearchQuery, ItemSearchResult} from '../item/search'
import {get, path, post, put} from '../endpoint'
import type {PagedResult} from '../types'

/** A distributor's own shop. */
export interface DistributionShop {
  id?: number
  name?: string | null
  logo?: string | null
  desc?: string | null
  distributorId?: number
}

/** The user's. */
export const getApiDistributeShopDetail = get<DistributionShop | null>('/api/distribute/shop/detail')
/** `id` is the distributor's. */
export const getApiDistributeShopDetailById = ({id}: {id: number}) =>
  get<DistributionShop | null>(path`/api/distribute/shop/detail/${id}`)
export const putApiDistributeShopUpdate = put<
  unknown,
  {id?: number | undefined; logo?: string | undefined; name?: string | undefined; desc?: string | undefined}
>('/api/distribute/shop/update')

export const getApiDistributeShopItemPage = get<
  {shop?: DistributionShop | null; shopItemPaging?: PagedResult<FrontItem> | null} | null,
  {pageNo: number; pageSize: number; distributeShopId: number}
>('/api/distribute/shopItem/page')
/** Puts an item of the mall's into the user's shop. */
export const postApiDistributeShopItemAddByItemId = ({itemId}: {itemId: number}) =>
  post(path`/api/distribute/shopItem/add/${itemId}`)
export const postApiDistributeShopItemRemoveByItemId = ({itemId}: {itemId: number}) =>
  post(path`/api/distribute/shopItem/remove/${itemId}`)

/** Picked by hand, with what each earns. */
export const postApiDistributeItemPage = post<
  PagedResult<FrontItem> | null,
  {inStock: true; shopItemIds?: string[]; itemIds?: string[]; varietyIds?: string[]; isDecoration?: true}
>('/api/distribute/item/page')
export const postApiDistributeItemSearch = post<ItemSearchResult, ItemSearchQuery>('/api/distribute/item/search')
