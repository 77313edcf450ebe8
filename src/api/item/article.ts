/*
 * Declares the requests for articles: finding, reading, writing and deleting them, and browsing
 * their categories. The record types build on each other, from the short `ArticleRecord` of a list
 * through `ArticleText` with its content to `UserArticle` with author, pictures and reactions. Two
 * requests stay private behind functions that fill in fixed parameters. Reading an article and
 * updating one share the key `articles`, once under `reads` and once under `changes`.
 */
import type {ARTICLE_STATUS} from '@/constants/content'
import {get, post} from '../endpoint'
import type {PagedResult} from '../types'
import type {FrontItem} from './search'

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
  /** Several ids are joined by commas. */
  id?: string
  /**
   * Takes one category or several. Unlike `id`, several may be passed as an array.
   */
  categoryId?: string | number | (string | number)[]
  title?: string
}

const askArticles = get<PagedResult<ArticleRecord>, ArticleQuery & {status: 'PUBLISHED'}>(
  '/api/item/content/article/page',
)

/**
 * `status` comes after the spread, so it wins even if an object with another status slips past the
 * types. All fields are optional, but the payload itself is required: pass `{}` to search without
 * conditions.
 */
export const getApiItemContentArticlePage = (payload: ArticleQuery) => askArticles({...payload, status: 'PUBLISHED'})

/** `content` is HTML. */
export interface ArticleText extends ArticleRecord {
  content?: string | null
  status?: ArticleStatus | null
}

/**
 * The union of the values in `ARTICLE_STATUS`, not of its keys, so a state added there is accepted
 * here too. The constant is imported as a type and adds nothing at run time.
 */
type ArticleStatus = (typeof ARTICLE_STATUS)[keyof typeof ARTICLE_STATUS]

export interface Writer {
  id: number
  nickname?: string | null
  username?: string | null
  avatar?: string | null
}

export interface ArticlePictures {
  files?: {url: string}[] | null
}

export interface UserArticle extends ArticleText {
  createdBy?: Writer | null
  images?: ArticlePictures | null
  /** What the signed-in user has done with the article, such as "LIKE" or "LOOK". */
  operated?: string[] | null
  likeCount?: number | null
  updatedAt?: number | null
}

/**
 * The article comes with goods that the reader can buy at this place. `uid` is the user whose link the reader has
 * followed, and `sharedUid` is the reader.
 */
interface ArticleReading {
  /**
   * Can be a text as well as a number, so an id taken from an address needs no conversion.
   */
  id: number | string
  uid?: number | undefined
  sharedUid?: number | undefined
  lon?: number | undefined
  lat?: number | undefined
  inStock?: boolean
  areaMerchantIds?: number[] | undefined
  /**
   * May be an empty text, as `merchantId` of a `DesignHost` is where no merchant serves the area.
   */
  areaMerchantId?: number | '' | undefined
}

/**
 * The article, its goods and its pictures arrive side by side, and each can be missing. Pictures
 * can also stand in `article.images`, which has the same shape.
 */
export const getApiItemContentArticleQuery = get<
  {article?: UserArticle | null; items?: FrontItem[] | null; images?: ArticlePictures | null} | null,
  ArticleReading
>('/api/item/content/article/query', {reads: 'articles'})

export const getApiItemContentArticleList = get<
  ArticleText[] | null,
  {ownerId: number | string; ownerType: 'MERCHANT'; articleType: 'POINT_RULE'}
>('/api/item/content/article/list')

const askNotes = get<
  PagedResult<ArticleRecord> | null,
  {pageNo: number; pageSize: number; relationalId: number; relationalType: 'SHOP_ITEM'}
>('/api/item/content/article/query-by-shop-item')

/**
 * Asks for the first page of ten and no more: for goods with 23 related articles, at most ten
 * arrive in one answer.
 */
export const getApiItemContentArticleQueryByShopItem = (relationalId: number) =>
  askNotes({pageNo: 1, pageSize: 10, relationalId, relationalType: 'SHOP_ITEM'})

/** The user's own articles. `status` can be several states, joined by commas. */
export const getApiItemContentArticlePagePersonalArticle = get<
  PagedResult<UserArticle> | null,
  {status: string; pageNo?: number; pageSize?: number}
>('/api/item/content/article/page-personal-article')

/**
 * What the user's editor sends, both for a new article and for a changed one. `images` is
 * required, so an article without pictures sends `{files: []}`, while title and content may be
 * left out.
 */
export interface ArticleToSave {
  articleType: 'UGC'
  status: 'PUBLISHED' | 'EDITING'
  title?: string
  content?: string
  images: {files: {url: string}[]}
  products?: FrontItem[]
  relationalIds?: number[]
  relationalType?: 'SHOP_ITEM'
}

export const postApiItemContentArticleCreateUGC = post<unknown, ArticleToSave>('/api/item/content/article/create-UGC')
/**
 * Takes the same fields as a new article plus the `id` of the one to change.
 */
export const postApiItemContentArticleUpdateUGC = post<unknown, ArticleToSave & {id: number | string}>(
  '/api/item/content/article/update-UGC',
  {changes: 'articles'},
)
export const postApiItemContentArticleDelete = post<unknown, {id: number | string}>('/api/item/content/article/delete')

/**
 * The type allows two levels: a subcategory has an id and a name but no children of its own.
 */
export interface ArticleCategory {
  id: number
  name: string
  subCategories?: {id: number; name: string}[] | null
}

export const getApiItemContentArticleCategoryList = get<ArticleCategory[] | null>(
  '/api/item/content/article-category/list',
)

/**
 * `id` is a category's id, not an article's. The answer is a plain list without paging, and it can
 * be null.
 */
export const getApiCategoryRelationCommodity = get<
  FrontItem[] | null,
  {id: number; lon?: number | undefined; lat?: number | undefined; inStock: boolean}
>('/api/item/content/article-category/getItems')
