import {useEffect} from 'react'
import {useCommonPosition} from '@/hooks/use-common-position'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {publishMerchantAt} from '@/services/area-merchant'
import {getCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'

/**
 * Finds out who serves the shopper, once locating has ended: without a position, who serves the shop's home town. Pages on
 * which a place is chosen do that themselves. Answers what asks again if nobody is known yet, as each return does.
 */
export function useAreaMerchant() {
  const {location, loading} = useCommonPosition()
  const publish = usePersistFn(() => {
    if (!loading) void publishMerchantAt(location)
  })
  // The codes of the phone's place may come after everybody has stopped waiting for them.
  const hasCodes = !!location.addressComponent?.adcode
  useEffect(publish, [loading, hasCodes, publish])

  const retry = usePersistFn(() => {
    if (getCommonData().merchantInfo.merchantId === undefined) publish()
  })
  useScreenFocusEffect(retry)
  return retry
}
