import {get, post} from '../endpoint'
import type {PagedResult} from '../types'
import type {FrontItem} from './search'
import type {ShopRecord} from './shop'

// This file is about favourites, followed stores, likes and the browsing history.

type Target = 'SHOP' | 'ITEM' | 'UGC_ARTICLE'

/** "CONCERN" follows a store. */
export type UserOperation = 'CONCERN' | 'FAVORITES' | 'LOOK' | 'LIKE'

interface Operation<TargetId> {
  opType: UserOperation
  targetId: TargetId
  targetType: Target
  targetOwner?: {id: number}
}

const refusal = 'trade.order.operationFailed'

export const postApiItemContentUpCreate = post<
  unknown,
  Operation<number> & {shopName?: string | undefined; itemName?: string | undefined}
>('/api/item/content/up/create', {focusLogin: true, refusal})
/** Views of items are deleted by the ids of their records, everything else by the ids of its targets. */
export const postApiItemContentUpBatchCancel = post<
  unknown,
  Operation<number[]> | (Omit<Operation<number[]>, 'targetId'> & {id: number[]})
>('/api/item/content/up/batch-cancel', {focusLogin: true, refusal})
/** Takes back likes of articles. */
export const postApiItemContentUpCancel = post<unknown, Operation<number[]>>('/api/item/content/up/cancel', {refusal})

export const onArticle = (opType: 'LIKE' | 'LOOK', targetId: number, ownerId = 0) =>
  ({opType, targetId, targetType: 'UGC_ARTICLE', targetOwner: {id: ownerId}}) as const
export const noteArticleView = (targetId: number, ownerId?: number) =>
  postApiItemContentUpCreate(onArticle('LOOK', targetId, ownerId), {quiet: true})

/** What the user has done with a store, an item or an article. The ids of several articles are joined by commas. */
export const getApiItemContentUpListIsOp = get<
  {targetId: number; operated?: UserOperation[] | null}[] | null,
  {targetId: number | string; targetType: Target}
>('/api/item/content/up/list-is-op')

/** A favourite, or an item of the browsing history. `id` is that of the record, and `shopItemId` opens the item. */
export interface ItemOfUser extends FrontItem {
  shopItemId: number
  updatedAt?: number | null
  isItemDelete?: boolean | null
}

export const getApiItemContentUpPageUPItem = get<
  PagedResult<ItemOfUser> | null,
  {pageNo: number; pageSize: number; itemName?: string; targetType: 'ITEM'; opType: 'FAVORITES' | 'LOOK'}
>('/api/item/content/up/page-UP-item')

export interface FollowedShop extends ShopRecord {
  shopId: number
  transportMethod?: string | null
}

export const getApiItemContentUpPageUPShop = get<
  PagedResult<FollowedShop> | null,
  {pageNo: number; pageSize: number; shopName?: string; targetType: 'SHOP'; opType: 'CONCERN'}
>('/api/item/content/up/page-UP-shop')

export interface CommentStatistics {
  featureCount?: number | null
  hasImagesCount?: number | null
  hasReviewCount?: number | null
}

/** The number of evaluations of each kind, in a record for each shop SKU. */
export const getApiItemContentUpQueryStatistics = get<
  CommentStatistics[] | null,
  {targetId: number[]; targetType: string}
>('/api/item/content/up/query-statistics')

export interface ArticleStatistics {
  commentCount?: number
  replyCommentCount?: number
  likeCount?: number
}

/** Asks the same endpoint about a user's article. */
export const getArticleStatistics = get<
  ArticleStatistics[] | null,
  {targetId: number | string; targetType: 'UGC_ARTICLE'}
>('/api/item/content/up/query-statistics')

export const getApiItemContentUpPersonalStatistics = get<{articleLikedCount?: number | null} | null>(
  '/api/item/content/up/personal-statistics',
)
