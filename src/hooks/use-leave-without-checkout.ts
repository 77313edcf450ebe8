import {useCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {useLeaveEmptyPage} from './use-leave-empty-page'
import {useRequireLogin} from './use-require-login'

/**
 * For a page that belongs to a checkout. After a reload there is no checkout, and the cart shows instead. A guest first
 * has to sign in.
 */
export function useLeaveWithoutCheckout(hasCheckout: boolean) {
  useRequireLogin()
  const isSignedIn = !!useCommonData().user.id
  useLeaveEmptyPage(isSignedIn && !hasCheckout, () => NavigationService.replace('Cart'))
}
