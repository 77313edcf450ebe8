import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {NavigationService} from '@/services/navigation'

/** For a page about one member card. No address carries its number: after a reload the merchant's main card shows. */
export const useCardOnly = (cardNo: string | undefined, merchantId: number | string | undefined) =>
  useLeaveEmptyPage(!cardNo, () => NavigationService.replace('MemberCenter', {selectedMerchant: merchantId}))
