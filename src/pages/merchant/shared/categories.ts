/*
 * Fetches up to 1000 categories in one request; a missing answer gives an empty list.
 */
import {getApiItemCategoryPage} from '@/api/item/category'

export const getCategories = async (name?: string) =>
  (await getApiItemCategoryPage({pageNo: 1, pageSize: 1000, name}))?.data ?? []
