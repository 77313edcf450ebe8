import {get, post} from '../endpoint'

const askArticles = get<unknown, object>('/api/item/content/article/page')

export const getApiItemContentArticlePage = (payload?: object) => askArticles({...payload, status: 'PUBLISHED'})

export const getApiItemContentArticleQuery = get('/api/item/content/article/query')
export const getApiItemContentArticleList = get('/api/item/content/article/list')
export const getApiItemContentArticleQueryByShopItem = get('/api/item/content/article/query-by-shop-item')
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
