import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItemQuery} from '@/api/item/search'
import {usePagination} from '@/hooks/use-pagination'

export type CategoryFilters = Omit<FrontItemQuery, 'pageNo' | 'pageSize' | 'inStock'>

/** What is in stock in a category, page by page. The filters are read once, so that all pages answer the same question. */
export const useCategoryItems = (filters: CategoryFilters) =>
  usePagination({getData: postApiItemSearchFrontItem, initArgs: {inStock: true, ...filters}})
