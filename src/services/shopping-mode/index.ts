// The mall's modes for staff. They are stored, since each request says in which one it is sent: wait for a change
// before asking anything.
import {useEffect, useState} from 'react'
import {CLEAR_INTERNAL_PAGE} from '@/constants/settings'
import {storage} from '@/platform/storage'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'

export interface ShoppingMode {
  /** In the staff's own mall. */
  isInternal: boolean
  /** The id of the customer whom a member of staff orders for. */
  customerId?: string
}

const INTERNAL = 'internal'
const CUSTOMER = 'customerOrder'

export async function getShoppingMode(): Promise<ShoppingMode> {
  const [[, internal], [, customer]] = await storage.getMultiple([INTERNAL, CUSTOMER])
  return {isInternal: internal === 'INTERNAL', customerId: customer || undefined}
}

/** What staff buy there is their own. Stored at once: a page that is shown again asks in the same moment. */
export const enterInternalMall = () => Promise.all([storage.set(INTERNAL, 'INTERNAL'), endCustomerOrder()])
export const leaveInternalMall = () => storage.set(INTERNAL, '')

/** The staff's own mall ends where the public one begins. */
export async function clearInternal(routeName = '') {
  if (CLEAR_INTERNAL_PAGE.includes(routeName)) await leaveInternalMall()
}

/** Nobody finds what belongs to the last customer, or to the staff. In this order: what is asked anew says for whom. */
export async function beginCustomerOrder(id: number | string, mobile?: string) {
  await leaveInternalMall()
  await storage.set(CUSTOMER, String(id))
  await refresh('customerMobile', mobile)
  await refresh('customerId', Number(id))
}

export async function endCustomerOrder() {
  await storage.remove(CUSTOMER)
  await refresh('customerMobile', undefined)
  await refresh('customerId', undefined)
}

/** The staff's own mall keeps a cart of its own. */
export async function openCart() {
  const {isInternal} = await getShoppingMode()
  if (isInternal) NavigationService.navigate('InternalPurchase', {tabIndex: 2})
  else NavigationService.navigate('Cart')
}

/** The mode in which a component appeared: the public mall until it has been read, or if it can't be. */
export function useShoppingMode() {
  const [mode, setMode] = useState<ShoppingMode>({isInternal: false})
  useEffect(() => void getShoppingMode().then(setMode, () => {}), [])
  return mode
}
