// The mall's modes for staff. They are stored, since each request says in which one it is sent: wait for a change
// before asking anything.
import {useEffect, useState} from 'react'
import {CLEAR_INTERNAL_PAGE} from '@/constants/settings'
import {storage} from '@/platform/storage'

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

export const enterInternalMall = () => storage.set(INTERNAL, 'INTERNAL')
export const leaveInternalMall = () => storage.set(INTERNAL, '')

/** The staff's own mall ends where the public one begins. */
export async function clearInternal(routeName = '') {
  if (CLEAR_INTERNAL_PAGE.includes(routeName)) await leaveInternalMall()
}

export const beginCustomerOrder = (customerId: number | string) => storage.set(CUSTOMER, String(customerId))
export const endCustomerOrder = () => storage.remove(CUSTOMER)

/** The mode in which a component appeared: the public mall until it has been read, or if it can't be. */
export function useShoppingMode() {
  const [mode, setMode] = useState<ShoppingMode>({isInternal: false})
  useEffect(() => void getShoppingMode().then(setMode, () => {}), [])
  return mode
}
