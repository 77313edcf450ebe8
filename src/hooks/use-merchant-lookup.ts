import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {publishMerchantAt} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'

/**
 * For the tabs that a link may open before Home: finds out who serves the shopper, unless that is known already.
 * Answers whether it is still looked up.
 */
export function useMerchantLookup() {
  const isUnknown = useCommonData().merchantInfo.merchantId === undefined
  const {location, loading} = useCommonPosition()
  const lookup = useAnswer(isUnknown && !loading ? publishMerchantAt : null, location)
  return isUnknown && (loading || lookup.isPending)
}
