import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

/** An article as lists show it. */
export interface ArticleRecord {
  id: number
  articleType?: string
  title?: string
  headImageUrl?: string | null
  createdAt?: number
  lookCount?: number | null
  shareCount?: number | null
}

export interface ArticleQuery {
  pageNo?: number
  pageSize?: number
  /** Several are joined by commas, or come as a list. */
  id?: string
  categoryId?: string | number | (string | number)[]
}

const askArticles = get<PagedResult<ArticleRecord>, ArticleQuery & {status: 'PUBLISHED'}>(
  '/api/item/content/article/page',
)

export const getApiItemContentArticlePage = (payload: ArticleQuery) => askArticles({...payload, status: 'PUBLISHED'})

/** `content` is HTML. */
export interface ArticleText extends ArticleRecord {
  content?: string | null
}

export const getApiItemContentArticleQuery = get<{article?: ArticleText | null} | null, {id: number | string}>(
  '/api/item/content/article/query',
)
export const getApiItemContentArticleList = get('/api/item/content/article/list')

const askNotes = get<
  PagedResult<ArticleRecord> | null,
  {pageNo: number; pageSize: number; relationalId: number; relationalType: 'SHOP_ITEM'}
>('/api/item/content/article/query-by-shop-item')

/** What users have written about an item. No more than ten. */
export const getApiItemContentArticleQueryByShopItem = (relationalId: number) =>
  askNotes({pageNo: 1, pageSize: 10, relationalId, relationalType: 'SHOP_ITEM'})

export const getApiItemContentArticlePagePersonalArticle = get('/api/item/content/article/page-personal-article')
export const postApiItemContentArticleCreateUGC = post('/api/item/content/article/create-UGC')
export const postApiItemContentArticleUpdateUGC = post('/api/item/content/article/update-UGC')
export const postApiItemContentArticleDelete = post('/api/item/content/article/delete')
export const getApiItemContentArticleCategoryList = get('/api/item/content/article-category/list')

/** The goods of an article category. */
export const getApiCategoryRelationCommodity = get('/api/item/content/article-category/getItems')

export const getApiItemContentArticleSimplePage = get('/api/item/content/article/simple-page')
export const postApiItemContentArticleCreate = post('/api/item/content/article/create')
export const postApiItemContentArticleUpdate = post('/api/item/content/article/update')
export const postApiItemContentArticleUpdateStatus = post('/api/item/content/article/update-status', {
  payloadIn: 'query',
})
export const getApiItemContentArticleCategoryPage = get('/api/item/content/article-category/page')
export const getApiItemContentArticleCategoryQueryParant = get('/api/item/content/article-category/query-parant')
export const getApiItemContentArticleCategoryQueryWithChildren = get(
  '/api/item/content/article-category/query-with-children',
)
export const getApiItemContentArticleCategoryQueryWithParent = get(
  '/api/item/content/article-category/query-with-parent',
)
