import {useEffect} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

/** The number of lines in the user's cart. It is asked for again for another user, and whenever it comes into sight. */
export function useCartCount(isShown = true) {
  const {user, cartCount = 0} = useCommonData()
  useEffect(() => {
    if (user.id && isShown) void refresh('cartCount')
  }, [user.id, isShown])
  return cartCount
}
