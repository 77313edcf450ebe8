import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import {isUnanswered} from '@/api/request'
import {Toast} from '@/kit/toast'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {t} from '@/services/intl'
import {sendHeldBack} from './use-debounced-action'

/** Says why a press on the checkout orders nothing. The next press orders, so it can't be the second of a double tap. */
export async function askToCheck(reason: string) {
  Toast.info(reason)
  await delay(DOUBLE_TAP_MS)
}

/** Follows the changes of a cart, so that people order what they see. */
export function createPendingChanges() {
  const underWay = new Set<Promise<unknown>>()
  let failures = 0
  let isUnsure = false
  return {
    /** Orders wait until this change has ended. */
    async add(change: Promise<unknown>) {
      const end = Promise.allSettled([change])
      underWay.add(end)
      await end
      underWay.delete(end)
    },
    /** Call this for every change that was refused or has failed. */
    fail(reason?: unknown) {
      failures++
      isUnsure ||= isUnanswered(reason)
    },
    /** Nobody knows what has become of a change, so people have to check the cart before they order. */
    beUnsure() {
      isUnsure = true
    },
    /**
     * Sends what `useDebouncedAction` still holds back, waits for all changes, and returns whether they were made. If one
     * had no answer, on whatever page that was, this returns false once, and asks people to check the cart. `read` gets
     * the cart that they see then. It returns false if that fails.
     */
    async settle(isStillShown: () => Promise<boolean>, read = async () => true) {
      const before = failures
      for (sendHeldBack(); underWay.size; sendHeldBack()) await Promise.all(underWay)
      if (!(await read())) return false
      if (!isUnsure) return failures === before
      if (await isStillShown()) {
        isUnsure = false
        await askToCheck(t('trade.cart.check'))
      }
      return false
    },
  }
}

/** Returns a function that gives each shopper a record of their own. */
export function forEachShopper<Own>(create: () => Own) {
  const {getState} = createStore(() => new Map<number | undefined, Own>())
  return (shopperId?: number) => {
    const own = getState().get(shopperId) ?? create()
    getState().set(shopperId, own)
    return own
  }
}
