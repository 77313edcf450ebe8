import {useState} from 'react'
import {SearchLayout, SearchWaiting} from '@/components/search/layout'
import {SearchProvider} from '@/components/search/provider'
import {useStayInMall} from '@/hooks/use-integral-mall'
import {useMerchantLookup} from '@/hooks/use-merchant-lookup'
import {useSearchPlace} from '../shared/use-search-place'

/** What the mall has for a word, a code, a campaign or a coupon. */
export default function SearchResultsPage() {
  useStayInMall()
  const {place, loading} = useSearchPlace()
  const isLookedUp = !useMerchantLookup()
  // A later lookup doesn't take the results away.
  const [isOpen, setOpen] = useState(isLookedUp)
  if (isLookedUp && !isOpen) setOpen(true)
  if (!isOpen) return <SearchWaiting />
  return (
    <SearchProvider place={place}>
      <SearchLayout positionLoading={loading} />
    </SearchProvider>
  )
}
