import {useEffect, useState} from 'react'
import {sendWith} from '@/api/request'
import {useCommonPosition} from '@/hooks/use-common-position'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {findMerchantAt, isMerchantDue, publishMerchant} from '@/services/area-merchant'
import {getCommonData} from '@/services/common-data'
import {tellFailure} from '@/services/failures'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'

/**
 * Looks up the merchant of the shop's home town if the phone can't be located, and that of the shopper's place if an
 * earlier lookup has failed. Returns a function that tries again, which also happens on each return to Home.
 */
export function useAreaMerchant(isPageDrawn: boolean) {
  const {location, loading} = useCommonPosition()
  const [error, setError] = useState<unknown>()
  // This waits until the page is drawn, because a page that fails for the same reason names it in its place. If another
  // tab has found the merchant meanwhile, there is no failure to tell any more.
  useEffect(() => {
    if (isPageDrawn && getCommonData().merchantInfo.merchantId === undefined) tellFailure(error)
  }, [isPageDrawn, error])
  const publish = usePersistFn(() => {
    if (loading || !isMerchantDue()) return
    setError(undefined)
    sendWith({failsOnPage: true}, () => publishMerchant(findMerchantAt(location))).catch((reason: unknown) => {
      // Another page may have been opened above Home, and has failures of its own.
      if (NavigationService.getPage()?.name === 'Home') setError(reason)
    })
  })
  useEffect(publish, [loading, publish])
  useScreenFocusEffect(publish)
  return publish
}
