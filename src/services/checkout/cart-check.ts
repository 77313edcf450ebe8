import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import {isUnanswered} from '@/api/request'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'

/**
 * If a change to a cart had no answer, the cart may not be what the buyer wanted. So their next press on the checkout
 * only asks them to check it. They may press on another page than the one on which they made the change.
 */
export function createCartCheck() {
  const isNeeded = createStore<Record<number, boolean>>(() => ({}))
  return {
    isNeeded: (shopperId = 0) => !!isNeeded.getState()[shopperId],
    /** Takes the reason why a change has failed. After a refusal there is nothing to check. */
    follow(failure: unknown, shopperId = 0) {
      if (isUnanswered(failure)) isNeeded.setState({[shopperId]: true})
    },
    async ask(shopperId = 0) {
      isNeeded.setState({[shopperId]: false})
      Toast.info(t('trade.cart.check'))
      await delay(DOUBLE_TAP_MS) // The next press orders, so the second tap of a double tap must not count.
    },
  }
}
