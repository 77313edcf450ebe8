/*
 * Sends the ids of the loaded goods with the search word, and keeps those goods whose ids come
 * back.
 */
import {useMemo} from 'react'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {ItemAnswer} from '@/design/blocks/use-item-by-type'
import {useAnswer} from '@/hooks/use-answer'

/** Filters a widget's goods by the page's search. Without a search word, all of them stay. */
export function useFound(goods: ItemAnswer, keyword?: string): Omit<ItemAnswer, 'isIncomplete' | 'isOutdated'> {
  const ids = goods.items.map(({id}) => id)
  const isSearching = !!keyword && ids.length > 0
  // The page is as large as the list of ids, so one page has room for every match.
  const search = {ids, keyword, pageNo: 1, pageSize: ids.length}
  const found = useAnswer(isSearching ? postApiItemSearchFrontItem : null, search, {once: true, exact: true})
  // Filtering the goods, instead of taking the found items, keeps their order and their own
  // fields.
  const items = useMemo(() => {
    const foundIds = new Set(found.data?.data?.map(({id}) => id))
    return goods.items.filter(({id}) => foundIds.has(id))
  }, [goods.items, found.data])

  // While the goods are still loading there are no ids, so their own pending state is passed on.
  if (!isSearching) return goods
  return {
    items,
    isPending: found.isPending,
    isError: goods.isError || found.isError,
    error: goods.error ?? found.error,
    refetch() {
      goods.refetch()
      if (found.isError) void found.refetch()
    },
  }
}
