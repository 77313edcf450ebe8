import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

// Favourites, followed stores, likes and the browsing history.

export const postApiItemContentUpCreate = post('/api/item/content/up/create', {focusLogin: true})
export const postApiItemContentUpBatchCancel = post('/api/item/content/up/batch-cancel', {focusLogin: true})
export const postApiItemContentUpCancel = post('/api/item/content/up/cancel')
export const getApiItemContentUpListIsOp = get('/api/item/content/up/list-is-op')
export const getApiItemContentUpPageUPItem = get<
  PagedResult<unknown> | null,
  {pageNo: number; pageSize: number; itemName: string; targetType: 'ITEM'; opType: 'FAVORITES' | 'LOOK'}
>('/api/item/content/up/page-UP-item')
export const getApiItemContentUpPageUPShop = get('/api/item/content/up/page-UP-shop')
export const getApiItemContentUpQueryStatistics = get('/api/item/content/up/query-statistics')
export const getApiItemContentUpPersonalStatistics = get('/api/item/content/up/personal-statistics')
