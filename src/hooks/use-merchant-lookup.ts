import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {publishMerchantAt} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'

/** For the tabs that a link may open before Home. Returns whether the lookup is still under way. */
export function useMerchantLookup() {
  const isUnknown = useCommonData().merchantInfo.merchantId === undefined
  const {location, loading} = useCommonPosition()
  const lookup = useAnswer(isUnknown && !loading ? publishMerchantAt : null, location)
  return isUnknown && (loading || lookup.isPending)
}
