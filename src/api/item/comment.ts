import {get, post} from '../endpoint'
import type {PagedResult} from '../types'
import type {ArticlePictures, Writer} from './article'

/**
 * A buyer's evaluation of goods, a later addition to it, or a reply. In the app's own names, comments are only those
 * on articles. Times are in milliseconds.
 */
export interface CommentRecord {
  id: number
  content?: string | null
  images?: {files?: {url?: string | null}[] | null} | null
  /** Stars from 1 to 5. Only the evaluation itself has them. */
  rateDict?: number | string | null
  createdAt?: number
  updatedAt?: number
  commentator?: {avatar?: string | null; nickname?: string | null} | null
  /** A `USER_TYPE_DICT`. `commentatorType` counts only if this is missing. */
  commentatorTypeDict?: string | null
  commentatorType?: string | null
  commentRecipient?: {nickname?: string | null} | null
  isFeature?: boolean | null
  parentId?: number | null
  /** The buyer's later additions. */
  reviewComments?: CommentRecord[] | null
  replyComments?: CommentRecord[] | null
}

interface CommentQuery {
  pageNo: number
  pageSize: number
  targetType: string
  /** Ids of shop SKUs, joined by commas. */
  assistTargetId: string
  hasImage?: true
  hasReview?: true
  isFeature?: true
}

export const getApiItemContentCommentPageCommentWithChildren = get<PagedResult<CommentRecord> | null, CommentQuery>(
  '/api/item/content/comment/page-comment-with-children',
)

export interface ArticleComment {
  id: number
  /** The comment that this reply answers, or -1 for a comment on the article itself. */
  parentId: number
  targetId: number | string
  /** "PUBLISHED", or anything else for a deleted comment. */
  statusDict?: string | null
  commentator?: Writer | null
  commentRecipient?: Writer | null
  content?: string | null
  images?: ArticlePictures | null
  createdAt?: number
  replyComments?: ArticleComment[] | null
}

interface ArticleCommentQuery {
  pageNo: number
  pageSize: number
  targetId: number | string
  targetType: 'UGC_ARTICLE'
  replySize?: number
  /** Finds all replies below this comment. */
  topId?: number | string
}

/** Asks the same endpoint for the comments on an article. */
export const getArticleComments = get<PagedResult<ArticleComment> | null, ArticleCommentQuery>(
  '/api/item/content/comment/page-comment-with-children',
)

interface NewComment {
  content: string
  images?: {files: {url: string}[]}
  targetId: number | string
  targetType: 'UGC_ARTICLE'
}

export const postApiItemContentCommentCreate = post<
  unknown,
  NewComment & {targetOwner: {id?: number | string | undefined}}
>('/api/item/content/comment/create')
/** `topId` is the comment on the article below which the reply will stand. */
export const postApiItemContentCommentReply = post<unknown, NewComment & {parentId: number; topId: number | string}>(
  '/api/item/content/comment/reply',
)
export const postApiItemContentCommentDelete = post<unknown, {id: number}>('/api/item/content/comment/delete')
