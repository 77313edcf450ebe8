import {memo} from 'react'
import {Actions} from './actions'
import {SearchBar} from './search-bar'

/** It stays as it is while the tabs below it follow the scrolling. */
export const ItemHeader = memo(function ItemHeader() {
  return (
    <SearchBar>
      <Actions />
    </SearchBar>
  )
})
