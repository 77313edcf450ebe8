import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

// Favourites, followed stores, likes and the browsing history.

type Target = 'SHOP' | 'ITEM' | 'ARTICLE'

/** "CONCERN" follows a store. */
export type UserOperation = 'CONCERN' | 'FAVORITES' | 'LOOK' | 'THUMB_UP'

export const postApiItemContentUpCreate = post<
  unknown,
  {opType: UserOperation; targetId: number; targetType: Target; shopName?: string; itemName?: string}
>('/api/item/content/up/create', {focusLogin: true})
export const postApiItemContentUpBatchCancel = post<
  unknown,
  {opType: UserOperation; targetId: number[]; targetType: Target; id?: number}
>('/api/item/content/up/batch-cancel', {focusLogin: true})
export const postApiItemContentUpCancel = post('/api/item/content/up/cancel')

/** What the user has done with a store, an item or, with their ids joined by commas, with several articles. */
export const getApiItemContentUpListIsOp = get<
  {targetId: number; operated?: UserOperation[] | null}[] | null,
  {targetId: number | string; targetType: Target}
>('/api/item/content/up/list-is-op')
export const getApiItemContentUpPageUPItem = get<
  PagedResult<unknown> | null,
  {pageNo: number; pageSize: number; itemName: string; targetType: 'ITEM'; opType: 'FAVORITES' | 'LOOK'}
>('/api/item/content/up/page-UP-item')
export const getApiItemContentUpPageUPShop = get('/api/item/content/up/page-UP-shop')

export interface CommentStatistics {
  featureCount?: number | null
  hasImagesCount?: number | null
  hasReviewCount?: number | null
}

/** How many evaluations there are of each kind: a record for each shop SKU. */
export const getApiItemContentUpQueryStatistics = get<
  CommentStatistics[] | null,
  {targetId: number[]; targetType: string}
>('/api/item/content/up/query-statistics')
export const getApiItemContentUpPersonalStatistics = get('/api/item/content/up/personal-statistics')
