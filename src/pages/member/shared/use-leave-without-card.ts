import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {NavigationService} from '@/services/navigation'

/**
 * Leaves a page that was opened without a card, as after a reload in the browser: the address doesn't hold the card's
 * number. The member centre opens instead, with the merchant's main card.
 */
export const useLeaveWithoutCard = (cardNo: string | undefined, merchantId: number | string | undefined) =>
  useLeaveEmptyPage(!cardNo, () => NavigationService.replace('MemberCenter', {selectedMerchant: merchantId}))
