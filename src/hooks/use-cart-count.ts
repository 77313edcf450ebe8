/*
 * Returns the cart count from the shared data, and refreshes it when a signed-in user sees it.
 */
import {useEffect} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

export function useCartCount(isShown = true) {
  const {user, cartCount = 0} = useCommonData()
  useEffect(() => {
    if (user.id && isShown) void refresh('cartCount')
  }, [user.id, isShown])
  return cartCount
}
