/*
 * Shows the search results by rendering AreaSearch without any props.
 */
import {AreaSearch} from '@/components/search/area-search'

export default function SearchResultsPage() {
  return <AreaSearch />
}
