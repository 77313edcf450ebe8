import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {findMerchantAt, publishMerchant} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'

const lookUp = (place: PositionInfo) => publishMerchant(findMerchantAt(place))

/** Looks up the merchant of the shopper's place, unless that is known already: a link can open a page before Home. */
export function useMerchantAnswer() {
  const isUnknown = useCommonData().merchantInfo.merchantId === undefined
  const {location, loading} = useCommonPosition()
  const {isPending, error, refetch} = useAnswer(isUnknown && !loading ? lookUp : null, location)
  return {isPending: isUnknown && (loading || isPending), error, refetch}
}

/** Returns whether the lookup is still under way. */
export const useMerchantLookup = () => useMerchantAnswer().isPending
