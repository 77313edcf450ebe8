import {memo} from 'react'
import {useShoppingMode} from '@/services/shopping-mode'
import {Actions} from './actions'
import {SearchBar} from './search-bar'

/** `memo` keeps the header from being redrawn while the tabs below it follow the scrolling. */
export const ItemHeader = memo(function ItemHeader() {
  const {customerId} = useShoppingMode()
  // Staff who order for a customer can't share the item or leave the order.
  return <SearchBar>{!customerId && <Actions />}</SearchBar>
})
