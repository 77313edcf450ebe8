import {useEffect} from 'react'
import {useAnswer} from '@/hooks/use-answer'
import {refresh, useCommonData} from '@/services/common-data'
import {getMerchantSearchWords} from '@/services/common-data/slots'

/** What people search for at the area's merchant. The search pages find it in the slot. */
export function useMerchantWords() {
  const {merchantInfo, searchCommonWords} = useCommonData()
  const {merchantId} = merchantInfo
  const {data} = useAnswer(merchantId === undefined ? null : getMerchantSearchWords, {merchantId}, {once: true})
  useEffect(() => {
    if (data) void refresh('searchCommonWords', data)
  }, [data])
  return searchCommonWords
}
