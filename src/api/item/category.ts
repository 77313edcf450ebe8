import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

export interface FrontCategory {
  id: number
  name: string
  logo?: string | null
  /** The backend's own categories for which this one stands. */
  categoryIdList?: number[] | null
  /** The children come only if `parentIds` was asked for. */
  child?: FrontCategory[] | null
}

export interface FrontCategoryQuery {
  pageNo?: number
  pageSize: number
  level?: number
  parentId?: number
  shopId?: number | string
  /** Finds these categories themselves, each with its children. */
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

/** A category by which the backend manages goods. Those at the top have level 1. */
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
