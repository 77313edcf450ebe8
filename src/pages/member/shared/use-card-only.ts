import {useLeadOn} from '@/hooks/use-lead-on'
import {NavigationService} from '@/services/navigation'

/** For a page about one member card. No address carries its number: after a reload the merchant's main card shows. */
export const useCardOnly = (cardNo: string | undefined, merchantId: number | string | undefined) =>
  useLeadOn(!cardNo, () => NavigationService.replace('MemberCenter', {selectedMerchant: merchantId}))
