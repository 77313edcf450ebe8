import {get, post} from '../endpoint'
import type {PagedResult} from '../types'
import type {ArticlePictures, Writer} from './article'

/** What a buyer says of what they bought, what they add later, or a reply. Times are in milliseconds. */
export interface CommentRecord {
  id: number
  content?: string | null
  images?: {files?: {url?: string | null}[] | null} | null
  /** Stars, 1 to 5. Only of the evaluation itself. */
  rateDict?: number | string | null
  createdAt?: number
  updatedAt?: number
  commentator?: {avatar?: string | null; nickname?: string | null} | null
  /** A `USER_TYPE_DICT`. Where there is the first, it counts. */
  commentatorTypeDict?: string | null
  commentatorType?: string | null
  /** Who is answered. */
  commentRecipient?: {nickname?: string | null} | null
  /** The shop has picked it out. */
  isFeature?: boolean | null
  /** Of a reply: what it answers. */
  parentId?: number | null
  /** What the buyer has added. */
  reviewComments?: CommentRecord[] | null
  /** Replies to the evaluation, and to what was added. */
  replyComments?: CommentRecord[] | null
}

interface CommentQuery {
  pageNo: number
  pageSize: number
  /** "ORDER_LINE" */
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

/** A comment on a user's article, or a reply to one. */
export interface ArticleComment {
  id: number
  /** What it answers; -1: the article itself. */
  parentId: number
  /** The article. */
  targetId: number | string
  /** "PUBLISHED"; anything else: it was deleted. */
  statusDict?: string | null
  commentator?: Writer | null
  /** Whom it answers. */
  commentRecipient?: Writer | null
  content?: string | null
  images?: ArticlePictures | null
  createdAt?: number
  /** Of a comment on the article: the first replies. */
  replyComments?: ArticleComment[] | null
}

interface ArticleCommentQuery {
  pageNo: number
  pageSize: number
  targetId: number | string
  targetType: 'UGC_ARTICLE'
  /** How many replies come with each comment. */
  replySize?: number
  /** All replies below this comment. */
  topId?: number | string
}

/** The same endpoint for articles. */
export const getArticleComments = get<PagedResult<ArticleComment> | null, ArticleCommentQuery>(
  '/api/item/content/comment/page-comment-with-children',
)

interface Said {
  content: string
  images?: {files: {url: string}[]}
  targetId: number | string
  targetType: 'UGC_ARTICLE'
}

/** On the article; `targetOwner` has written it. */
export const postApiItemContentCommentCreate = post<unknown, Said & {targetOwner: {id?: number | string | undefined}}>(
  '/api/item/content/comment/create',
)
/** `topId` is the comment on the article below which the reply stands. */
export const postApiItemContentCommentReply = post<unknown, Said & {parentId: number; topId: number | string}>(
  '/api/item/content/comment/reply',
)
export const postApiItemContentCommentDelete = post<unknown, {id: number}>('/api/item/content/comment/delete')
