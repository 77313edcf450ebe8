import {useCallback, useRef} from 'react'
import type {FlashListRef} from '@shopify/flash-list'
import {useScreenFocusEffect} from '@/services/navigation'

/** The `ref` of a `PagedList` that each return shows from the top: it asks for its first page alone then. */
export function useTopOnReturn<Row>() {
  const view = useRef<FlashListRef<Row>>(null)
  useScreenFocusEffect(useCallback(() => void view.current?.scrollToOffset({offset: 0, animated: false}), []))
  return view
}
