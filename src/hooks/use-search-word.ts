import {useEffect} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

/**
 * The words that people search for at the current merchant. The backend is asked when a page with these words opens,
 * when the merchant changes, and when `occasion` changes.
 */
export function useSearchWord(occasion?: string) {
  const {searchCommonWords, merchantInfo} = useCommonData()
  useEffect(() => void refresh('searchCommonWords'), [merchantInfo.merchantId, occasion])
  return searchCommonWords
}
