import {useHasBeen} from '@/hooks/use-has-been'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {SearchLayout, SearchSkeleton} from './layout'
import {SearchProvider} from './provider'
import {useSearchPlace} from './use-search-place'

/** A whole page that searches in the shopper's area. It waits until the merchant there is known. */
export function AreaSearch({isDistribution}: {isDistribution?: boolean}) {
  const {place, loading} = useSearchPlace()
  // When the merchant is looked up again, the results stay.
  const wasLookedUp = useHasBeen(!useMerchantLookup())
  if (!wasLookedUp) return <SearchSkeleton isDistribution={isDistribution} />
  return (
    <SearchProvider isDistribution={isDistribution} place={place}>
      <SearchLayout positionLoading={loading} />
    </SearchProvider>
  )
}
