import {useState} from 'react'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {SearchLayout, SearchWaiting} from './layout'
import {SearchProvider} from './provider'
import {useSearchPlace} from './use-search-place'

/** A whole page that searches where the shopper is. It begins once it has been looked up who sells there. */
export function AreaSearch({isDistribution}: {isDistribution?: boolean}) {
  const {place, loading} = useSearchPlace()
  const isLookedUp = !useMerchantLookup()
  // A later lookup doesn't take the results away.
  const [isOpen, setOpen] = useState(isLookedUp)
  if (isLookedUp && !isOpen) setOpen(true)
  if (!isOpen) return <SearchWaiting isDistribution={isDistribution} />
  return (
    <SearchProvider isDistribution={isDistribution} place={place}>
      <SearchLayout positionLoading={loading} />
    </SearchProvider>
  )
}
