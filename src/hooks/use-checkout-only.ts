import {useEffect} from 'react'
import {useCommonData} from '@/services/common-data'
import {NavigationService, useIsScreenShown} from '@/services/navigation'
import {useMembersOnly} from './use-members-only'

/** For a page that belongs to a checkout. After a reload there is none, and the cart shows. A guest is asked to sign in first. */
export function useCheckoutOnly(hasCheckout: boolean) {
  useMembersOnly()
  const isSignedIn = !!useCommonData().user.id
  const mustLeave = useIsScreenShown() && isSignedIn && !hasCheckout
  useEffect(() => {
    if (mustLeave) NavigationService.replace('Cart')
  }, [mustLeave])
}
