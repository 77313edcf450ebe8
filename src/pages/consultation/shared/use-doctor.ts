import {getApiItemPurchaseInquiries} from '@/api/item/purchase'
import type {Inquiry} from '@/api/item/purchase'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'

/** The page to which the doctor's page leads back: the list of the user's or the customer's prescriptions. */
function getBackUrl(type: string | undefined, isForCustomer: boolean) {
  if (isForCustomer) return 'navigateto://customer-market?tabIndex=1'
  return type === 'internal' ? 'navigateto://internal-purchase?tabIndex=1' : 'navigateto://buyer/prescription-list'
}

/**
 * Sends the patient's data to a doctor and opens the chat with them. `type` is "internal" for goods from the staff's
 * mall.
 */
export function useDoctor(type: string | undefined) {
  const {customerId} = useShoppingMode()
  const isStillShown = useStillShown()
  return async (purchaseOrder: Inquiry['purchaseOrder']) => {
    const answer = await getApiItemPurchaseInquiries({purchaseOrder, backUrl: getBackUrl(type, !!customerId)})
    const link = answer?.link
    if (!link) return void Toast.info(t('trade.order.operationFailed'))
    if (!(await isStillShown())) return
    const title = t('prescription.requirement.consultation')
    NavigationService.push('WebPage', {
      uri: /^https?:/.test(link) ? link : `https://${link}`,
      title,
      options: {usePageTitle: true, useDefaultTitle: title, isPartner: true},
    })
  }
}
