import {getApiItemCategoryPage} from '@/api/item/category'

/** All categories, or those with the word in their name. */
export const getCategories = async (name?: string) =>
  (await getApiItemCategoryPage({pageNo: 1, pageSize: 1000, name}))?.data ?? []
