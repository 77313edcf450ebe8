import {useState} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItemQuery} from '@/api/item/search'
import {usePagination} from '@/hooks/use-pagination'

export type CategoryFilters = Omit<FrontItemQuery, 'pageNo' | 'pageSize' | 'inStock'>

/** What is in stock in a category, page by page. For another place or merchant the list is asked for anew. */
export function useCategoryItems(filters: CategoryFilters) {
  const list = usePagination({getData: postApiItemSearchFrontItem, initArgs: {inStock: true, ...filters}})
  const [asked, setAsked] = useState(filters)
  if (!isEqual(filters, asked)) {
    setAsked(filters)
    list.reload(filters)
  }
  return list
}
