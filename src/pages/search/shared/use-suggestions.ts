/*
 * Turns typed text into completions. The text is trimmed and debounced, then looked up, and the
 * previous list fills the gap while a lookup runs.
 */
import {useState} from 'react'
import {uniq} from 'es-toolkit/array/uniq'
import {postApiItemSearchSuggest} from '@/api/item/search'
import {useAnswer} from '@/hooks/use-answer'
import {useDebounced} from '@/hooks/use-debounced'

const NONE: string[] = []

const findWords = async (keyword: string) =>
  uniq(((await postApiItemSearchSuggest({keyword, pageSize: 10}, {quiet: true})) ?? []).map((found) => found.keyword))

/** Completions for the typed text. The last ones stay until new ones have loaded. */
export function useSuggestions(typed: string) {
  const keyword = useDebounced(typed.trim(), 300)
  const {data} = useAnswer(keyword ? findWords : null, keyword, {once: true, exact: true})
  const [last, setLast] = useState(NONE)
  const words = keyword ? (data ?? last) : NONE
  // Setting state during rendering ends after one extra pass only because `words` keeps its
  // identity. A fresh array in place of `NONE` would render without end.
  if (words !== last) setLast(words)
  return words
}
