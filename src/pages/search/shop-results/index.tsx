import {SearchLayout} from '@/components/search/layout'
import {SearchProvider} from '@/components/search/provider'

/** The results of a search within one store. Unlike the general search, it doesn't wait for the shopper's position. */
export default function ShopSearchPage() {
  return (
    <SearchProvider>
      <SearchLayout />
    </SearchProvider>
  )
}
