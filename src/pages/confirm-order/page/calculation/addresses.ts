import {isEqual} from 'es-toolkit/predicate/isEqual'
import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {START_TIMEOUT} from '@/api/request'
import {defaultFirst} from '@/services/address'
import type {CheckoutCommonData} from '@/services/checkout'

/**
 * Loads the buyer's addresses, the default one first. The order can be shown without them, so this gives up early, and
 * doesn't wait for changes: the loader has done that.
 */
export const getAddresses = () =>
  getApiBasicAddressList(undefined, {reads: undefined, quiet: true, timeout: START_TIMEOUT, focusLogin: true}).then(
    (list) => defaultFirst(list ?? []),
    () => undefined,
  )

/** The address as it is in the list `now`, if that differs from the list `before`. Null if it was deleted. */
export function newestOf(
  address: CheckoutCommonData['selectedAddress'],
  before: ReceiveAddress[],
  now: ReceiveAddress[],
) {
  const [last, newest] = [before, now].map((list) => list.find(({id}) => id === address?.id))
  return !last || isEqual(last, newest) ? address : (newest ?? null)
}
