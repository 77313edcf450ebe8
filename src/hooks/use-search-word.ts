import {useEffect} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

/**
 * What people search for at the merchant that the app shows. It is asked for on each page that shows it, when the merchant
 * changes, and when `occasion` does.
 */
export function useSearchWord(occasion?: string) {
  const {searchCommonWords, merchantInfo} = useCommonData()
  useEffect(() => void refresh('searchCommonWords'), [merchantInfo.merchantId, occasion])
  return searchCommonWords
}
