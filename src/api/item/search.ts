import {post} from '../endpoint'

export const postApiItemSearchFrontItem = post('/api/item/search/front-item', {ignoreMerchantId: true})
export const postApiItemSearchSmartFrontItem = post('/api/item/search/smart/front-item', {ignoreMerchantId: true})
export const postApiItemSearchSuggest = post('/api/item/search/suggest')
export const postApiItemSearchRecommendItem = post('/api/item/search/recommend-item')
export const postApiItemSearchRecommendCategory = post('/api/item/search/recommend-category')
export const postApiItemSearchRecommendGroup = post('/api/item/search/recommend-group')
export const postApiItemRecommendPage = post('/api/item/recommend/page')
