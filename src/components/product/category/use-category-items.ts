import {useState} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItemQuery} from '@/api/item/search'
import {usePagination} from '@/hooks/use-pagination'

export type CategoryFilters = Omit<FrontItemQuery, 'pageNo' | 'pageSize' | 'inStock'>

/**
 * The products that are in stock in a category. The list loads again when a filter changes, such as the place or the
 * merchant.
 */
export function useCategoryItems(filters: CategoryFilters) {
  const list = usePagination({getData: postApiItemSearchFrontItem, initArgs: {inStock: true, ...filters}})
  const [asked, setAsked] = useState(filters)
  if (!isEqual(filters, asked)) {
    setAsked(filters)
    list.reload(filters)
  }
  return list
}
