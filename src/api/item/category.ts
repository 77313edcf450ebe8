import {get, post} from '../endpoint'

export const postApiItemCategoryFrontCategoryPage = post('/api/item/category/front-category/page')
export const postApiItemCategoryShopPage = post('/api/item/category/shop/page')
export const getApiItemCategoryPage = get('/api/item/category/page')
export const getApiItemCategorySalePolicyQueryByCategory = get('/api/item/category/sale-policy/queryByCategory')
export const postApiItemCategoryShopIds = post('/api/item/category/shop/ids')
export const getApiItemCategoryFrontCategoryQueryByIds = get('/api/item/category/front-category/queryByIds')
export const getApiItemCategoryFrontCategoryTreeList = get('/api/item/category/front-category/tree-list')
