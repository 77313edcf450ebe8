import {SearchLayout} from '@/components/search/layout'
import {SearchProvider} from '@/components/search/provider'

/** What one store has. Nobody waits for the shopper's own place. */
export default function ShopSearchPage() {
  return (
    <SearchProvider>
      <SearchLayout />
    </SearchProvider>
  )
}
