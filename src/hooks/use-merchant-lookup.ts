import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {publishMerchantAt} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'

/**
 * Looks up the merchant of the shopper's place, unless that is known already: a link can open a page before Home.
 * Returns whether the lookup is still under way.
 */
export function useMerchantLookup() {
  const isUnknown = useCommonData().merchantInfo.merchantId === undefined
  const {location, loading} = useCommonPosition()
  const lookup = useAnswer(isUnknown && !loading ? publishMerchantAt : null, location)
  return isUnknown && (loading || lookup.isPending)
}
