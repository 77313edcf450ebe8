import {getApiItemPurchaseInquiries} from '@/api/item/purchase'
import type {Inquiry} from '@/api/item/purchase'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
import {links} from '@/platform/links'
import {useEnv} from '@/services/environment'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'

/**
 * The address to which the doctor's page leads back: the list of the user's or the customer's prescriptions. In a browser
 * that page stands outside of the app, and a link back starts the app anew. This would end an order for a customer, so
 * staff get a page that sends them back to the app's own window.
 */
function getBackUrl(type: string | undefined, isForCustomer: boolean, mall: string) {
  const ownList = type === 'internal' ? 'internal-purchase?tabIndex=1' : 'buyer/prescription-list'
  if (links.openSite) return `${mall}/${isForCustomer ? 'back-to-order.html' : ownList}`
  return `navigateto://${isForCustomer ? 'customer-market?tabIndex=1' : ownList}`
}

/**
 * Sends the patient's data to a doctor and opens the chat with them. `type` is "internal" for goods from the staff's
 * mall.
 */
export function useDoctor(type: string | undefined) {
  const {url: mall} = useEnv()
  const {customerId} = useShoppingMode()
  const isStillShown = useStillShown()

  return async (purchaseOrder: Inquiry['purchaseOrder']) => {
    const answer = await getApiItemPurchaseInquiries({purchaseOrder, backUrl: getBackUrl(type, !!customerId, mall)})
    const link = answer?.link
    if (!link) return void Toast.info(t('trade.order.operationFailed'))
    if (!(await isStillShown())) return
    const uri = /^https?:/.test(link) ? link : `https://${link}`
    const title = t('prescription.requirement.consultation')
    const options = {usePageTitle: true, useDefaultTitle: title, isPartner: true}
    const showInApp = () => NavigationService.push('WebPage', {uri, title, options})
    if (!links.openSite) return showInApp()
    // In a browser with one window, the doctor's page would take the app's place, which ends an order for a customer.
    const isOutside = await links.openSite(uri, isStillShown, customerId ? showInApp : undefined)
    if (isOutside && (await isStillShown())) NavigationService.push('PrescriptionList')
  }
}
