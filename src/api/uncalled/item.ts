import {get, path, post} from '../endpoint'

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

export const postApiItemCategoryShopIds = post('/api/item/category/shop/ids')
export const getApiItemCategoryFrontCategoryQueryByIds = get('/api/item/category/front-category/queryByIds')
export const getApiItemCategoryFrontCategoryTreeList = get('/api/item/category/front-category/tree-list')

export const getApiItemContentCommentPageArticleComment = get('/api/item/content/comment/page-article-comment')
export const getApiItemContentCommentPageArticleCommentByRecipient = get(
  '/api/item/content/comment/page-article-comment-by-recipient',
)
export const getApiItemContentCommentPageCommentWithUP = get('/api/item/content/comment/page-comment-with-UP')
export const getApiItemContentCommentQueryPageNoById = get('/api/item/content/comment/query-pageNo-by-id')
export const postApiItemContentCommentBatchCreate = post('/api/item/content/comment/batch-create')

export const getApiItemContentFileListFilePath = get('/api/item/content/file/list-file-path')
export const getApiItemContentFilePageByType = get('/api/item/content/file/page-by-type')
export const getApiItemContentLaunchList = get('/api/item/content/launch/list')
export const getApiItemContentLaunchMatch = get('/api/item/content/launch/match')
export const getApiItemContentLaunchQuery = get('/api/item/content/launch/query')

/** `isOpenPoint` is "YES" while the merchant runs a points mall. */
export const getApiItemMerchantMerchantQuery = get<{isOpenPoint?: string} | null, {id: number | string}>(
  '/api/item/merchant/merchant/query',
)
export const getApiItemContentDistrictMatch = get('/api/item/content/district/match')

export const getApiItemShopItemShopByShopItemId = ({shopItemId}: {shopItemId: number}) =>
  get(path`/api/item/shopItem/shop/${shopItemId}`)
export const postApiItemShopItemList = post('/api/item/shopItem/list')
export const postApiItemShopItemPage = post('/api/item/shopItem/page')
export const postApiItemItemPage = post('/api/item/item/page')
export const postApiVarietyPage = post('/api/item/variety/page')

export const postAddCart = post('/api/item/purchase/add/cart')

export const postApiItemSearchRecommendCategory = post('/api/item/search/recommend-category')
export const postApiItemSearchRecommendGroup = post('/api/item/search/recommend-group')
export const postApiItemRecommendPage = post('/api/item/recommend/page')

export const subscribeApiItemShopShopQuery = get('/api/item/shop/shop/follow')
export const unSubscribeApiItemShopShopQuery = get('/api/item/shop/shop/cancelFollow')
