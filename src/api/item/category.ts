import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

/** A category as shoppers see it, of any of the three levels. */
export interface FrontCategory {
  id: number
  name: string
  /** Of those at the top. */
  logo?: string | null
  /** Of the backend's own categories, which it stands for. */
  categoryIdList?: number[] | null
  /** Only in the answer to `parentIds`. */
  child?: FrontCategory[] | null
}

export interface FrontCategoryQuery {
  pageNo?: number
  pageSize: number
  level?: number
  /** Asks for its children. */
  parentId?: number
  shopId?: number | string
  /** Asks for these themselves, each with its children. */
  parentIds?: number[]
}

export const postApiItemCategoryFrontCategoryPage = post<
  Partial<PagedResult<FrontCategory>> | null,
  FrontCategoryQuery
>('/api/item/category/front-category/page')

export type ShopCategory = Pick<FrontCategory, 'id' | 'name' | 'categoryIdList'>

export interface ShopCategoryQuery {
  shopId?: number | string
  level: 1 | 2
  parentId?: number
  pageSize: number
}

/** The categories that a shop has made for itself. */
export const postApiItemCategoryShopPage = post<Partial<PagedResult<ShopCategory>> | null, ShopCategoryQuery>(
  '/api/item/category/shop/page',
)

/** One of the backend's own, by which goods are managed. Those at the top are of level 1. */
export interface Category {
  id: number
  name: string
  level?: number
}

export const getApiItemCategoryPage = get<
  Partial<PagedResult<Category>> | null,
  {pageNo: number; pageSize: number; name?: string}
>('/api/item/category/page')

/** `afterSalePolicyInfo` is HTML. */
export const getApiItemCategorySalePolicyQueryByCategory = get<
  {afterSalePolicyInfo?: string | null} | null,
  {categoryId?: number}
>('/api/item/category/sale-policy/queryByCategory')
