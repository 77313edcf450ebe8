/*
 * Puts the item's own buttons into the search bar.
 */
import {Actions} from './actions'
import {SearchBar} from './search-bar'

export const ItemHeader = () => (
  <SearchBar>
    <Actions />
  </SearchBar>
)
