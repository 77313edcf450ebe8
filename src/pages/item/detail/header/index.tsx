import {memo} from 'react'
import {useShoppingMode} from '@/services/shopping-mode'
import {Actions} from './actions'
import {SearchBar} from './search-bar'

/** It stays as it is while the tabs below it follow the scrolling. */
export const ItemHeader = memo(function ItemHeader() {
  const {customerId} = useShoppingMode()
  // Staff who order for a customer pass nothing on, and stay with the order.
  return <SearchBar>{!customerId && <Actions />}</SearchBar>
})
