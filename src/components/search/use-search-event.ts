/*
 * Turns a series of search answers into a single analytics event. A ref remembers that it was
 * sent, so a later search in the same mounted component sends nothing.
 */
import {useEffect, useRef} from 'react'
import type {ItemSearchResult} from '@/api/item/search'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {trackEvent} from '@/services/analytics'
import {getCommonData} from '@/services/common-data'
import type {SearchParams} from './context'

/**
 * Reports once whether the search has found anything, with the first answer that contains the options of the filters.
 */
export function useSearchEvent(
  {attributes, frontCategories, brands, data}: Partial<Omit<ItemSearchResult, 'data'>> & {data: unknown[]},
  {keyword = '', from = '其他'}: SearchParams,
) {
  const {url} = useCurrentRoute()
  const isReported = useRef(false)
  // `??` skips only null and undefined, so an empty array counts as complete.
  const isComplete = !!(attributes ?? frontCategories ?? brands)
  const isFound = data.length > 0
  useEffect(() => {
    if (!isComplete || isReported.current) return
    // Set before sending, so that a rerun for a new keyword or url stops at the check above.
    isReported.current = true
    void trackEvent({
      eventId: 'Um_Event_SerachSuc',
      args: {
        Um_Key_SearchKeyword: keyword,
        Um_Key_SearchPosition: from,
        Um_key_SearchResult: isFound ? '是' : '否',
        Um_Key_Url: url,
        Um_Key_UserID: String(getCommonData().user.id ?? ''),
      },
    })
  }, [isComplete, isFound, keyword, from, url])
}
