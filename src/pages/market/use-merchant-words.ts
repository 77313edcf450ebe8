import {useEffect} from 'react'
import {useAnswer} from '@/hooks/use-answer'
import {refresh, useCommonData} from '@/services/common-data'
import {getMerchantSearchWords} from '@/services/common-data/slots'

/**
 * Loads the common search words of the area's merchant, and shares them with the search pages through the common data.
 */
export function useMerchantWords() {
  const {merchantInfo, searchCommonWords} = useCommonData()
  const {merchantId} = merchantInfo
  const {data} = useAnswer(merchantId === undefined ? null : getMerchantSearchWords, {merchantId}, {once: true})
  useEffect(() => {
    if (data) void refresh('searchCommonWords', data)
  }, [data])
  return searchCommonWords
}
