import {AreaSearch} from '@/components/search/area-search'

/** What the mall has for a word, a code, a campaign or a coupon. */
export default function SearchResultsPage() {
  return <AreaSearch />
}
