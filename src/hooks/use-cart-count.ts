import {useEffect} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

/** How many lines the user's cart has. It is asked anew for another user, and whenever the count comes into sight. */
export function useCartCount(isShown = true) {
  const {user, cartCount = 0} = useCommonData()
  useEffect(() => {
    if (user.id && isShown) void refresh('cartCount')
  }, [user.id, isShown])
  return cartCount
}
