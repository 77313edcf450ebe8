import {NavigationService} from '@/services/navigation'
import {useLeaveEmptyPage} from './use-leave-empty-page'

/** For a page that belongs to a checkout. After a reload there is no checkout, and the cart shows instead. */
export const useLeaveWithoutCheckout = (hasCheckout: boolean) =>
  useLeaveEmptyPage(!hasCheckout, () => NavigationService.replace('Cart'))
