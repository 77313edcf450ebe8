import {useCallback} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

/** What people search for at the merchant that the app shows. Ask again when that changes. */
export function useSearchWord() {
  const {searchCommonWords: searchWords} = useCommonData()
  const refreshSearchWords = useCallback(() => refresh('searchCommonWords'), [])
  return {searchWords, refreshSearchWords}
}
