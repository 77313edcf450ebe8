import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import {isUnanswered} from '@/api/request'
import {Toast} from '@/kit/toast'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {getCommonData, shopperIdOf} from '@/services/common-data'
import {t} from '@/services/intl'
import {sendHeldBack} from './use-debounced-action'

/** Says why a press does nothing yet. The next press does it, so it can't be the second of a double tap. */
export async function askToCheck(reason: string) {
  Toast.info(reason)
  await delay(DOUBLE_TAP_MS)
}

/**
 * Follows the changes of a cart, so that people order what they see.
 *
 * It also counts moments, to tell whether an answer holds a change. Each request begins at a moment, and each change ends
 * at one. An answer holds the changes that had ended when its request began.
 */
export function createPendingChanges() {
  const underWay = new Set<Promise<unknown>>()
  let failures = 0
  let isUnsure = false
  let now = 0
  let lastEnd = 0

  /** Orders wait until this has ended. */
  async function add(work: Promise<unknown>) {
    const end = Promise.allSettled([work])
    underWay.add(end)
    await end
    underWay.delete(end)
  }

  /** Call this for every change that was refused or has failed. */
  function fail(reason?: unknown) {
    failures++
    isUnsure ||= isUnanswered(reason)
  }

  const begin = () => ++now
  const end = () => (lastEnd = ++now)
  return {
    add,
    fail,
    begin,
    end,
    lastEnd: () => lastEnd,
    /** Nobody knows what has become of a change, so people have to check the cart before they order. */
    beUnsure() {
      isUnsure = true
    },
    /**
     * Sends what `useDebouncedAction` still holds back, waits for all changes, and returns whether they were made. If a
     * change was never answered, on whatever page that was, this asks people to check the cart, and returns false. The
     * next call then goes on. `read` first brings the cart on the screen up to date, and returns false if it can't.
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
export function forEachShopper<Own>(create: (shopperId?: number) => Own) {
  const {getState} = createStore(() => new Map<number | undefined, Own>())
  return (shopperId?: number) => {
    const own = getState().get(shopperId) ?? create(shopperId)
    getState().set(shopperId, own)
    return own
  }
}

/** The changes of the mall's cart, which a shopper makes on many pages. */
export const cartChangesOf = forEachShopper(createPendingChanges)

/** For a request by which another page than the cart changes what is in the cart. Orders wait for it. */
export function followCartChange<Answer>(request: Promise<Answer>) {
  const {add, fail, end} = cartChangesOf(shopperIdOf(getCommonData()))
  void add(request.catch(fail).then(end))
  return request
}

/** A press waits no longer than this for what it can do without, such as goods that are still on their way to the cart. */
export const limitWait = (request: Promise<unknown>) => Promise.race([request, delay(5000)])

/**
 * Like `followCartChange`, for a request that puts goods into the cart. Orders wait only five seconds for its answer. If it
 * fails, an order that waits isn't made. Later orders don't ask people to check the cart, because they have read of the
 * failure.
 */
export function followNewGoods<Answer>(request: Promise<Answer>) {
  const isAdded = request.catch(() => Promise.reject(new Error('The goods were not added')))
  void followCartChange(limitWait(isAdded))
  const end = request.catch(() => {})
  void end.then(() => followCartChange(end)) // A late answer changes the cart once more.
  return request
}
