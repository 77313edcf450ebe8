/*
 * Replaces the current page with all orders, so going back skips it.
 */
import {NavigationService} from '@/services/navigation'

export const seeOrders = () => NavigationService.replace('Orders', {tab: 'all'})
