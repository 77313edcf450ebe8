import {useEffect} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

/** The backend is asked again when `occasion` changes. */
export function useSearchWords(occasion?: string) {
  const {searchCommonWords, merchantInfo} = useCommonData()
  useEffect(() => void refresh('searchCommonWords'), [merchantInfo.merchantId, occasion])
  return searchCommonWords
}
