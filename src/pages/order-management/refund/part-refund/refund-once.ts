import {isEqual} from 'es-toolkit/predicate/isEqual'
import {createStore} from 'zustand/vanilla'
import {forSamePerson} from '@/api/changes'
import {getPartRefund, partRefund} from '@/api/order-management/goods'
import type {RefundLine} from '@/api/order-management/goods'
import type {OrderOrParcel} from '@/api/order-management/orders'
import {withOptionsOfNow} from '@/api/request'
import {findIfLost} from '@/services/failures'
import {isMade, isUntouched, linesOf, mostOf, requestOf} from './request'
import type {Refund} from './request'

// Staff may leave the page before a refund is answered, and open it again. So what is known about an order's refunds
// belongs to the order and not to the page.

/** An order and a parcel can have the same id. */
const keyOf = (order: OrderOrParcel) => JSON.stringify(order)

/** The last press for each order. */
const presses = createStore<Record<string, Promise<unknown> | undefined>>(() => ({}))

/** Refunds that may have been made, although the answer was lost or was the status 500. */
const unsure = createStore<Record<string, Refund[] | undefined>>(() => ({}))

/** Asks what can still be refunded. If a refund of this order is being sent, this waits until it has ended. */
export async function getGoods(order: OrderOrParcel) {
  const ask = withOptionsOfNow(getPartRefund)
  await Promise.allSettled([presses.getState()[keyOf(order)]])
  return ask(order)
}

/**
 * - made: The refund is made.
 * - madeBefore: Another refund, which seemed to have failed, was made in place of this one.
 * - changed: A colleague has refunded some of the goods, so the staff have to see what is left.
 */
type Outcome = 'made' | 'madeBefore' | 'changed'

/**
 * Sends a refund, unless an earlier one turns out to be made. For the backend, each request is another refund. `shown` are
 * the lines that the staff see.
 */
export function refundOnce(order: OrderOrParcel, shown: RefundLine[], refund: Refund) {
  const press = send(order, shown, refund)
  presses.setState({[keyOf(order)]: press})
  return press
}

async function send(order: OrderOrParcel, shown: RefundLine[], refund: Refund): Promise<Outcome> {
  const key = keyOf(order)
  const look = withOptionsOfNow(async () => linesOf(order, await getPartRefund(order)))
  const make = withOptionsOfNow(() => partRefund(requestOf(order, refund)))
  const earlier = unsure.getState()[key] ?? []

  const now = await forSamePerson(look())
  let outcome = outcomeOf(earlier, refund, now)
  if (!outcome && !isEqual(leftOf(now), leftOf(shown))) return 'changed'
  outcome ??= await findIfLost<Outcome, Outcome>(
    make().then(() => 'made'),
    async () => {
      const sent = [...earlier, refund]
      unsure.setState({[key]: sent})
      return outcomeOf(sent, refund, await look())
    },
  )
  unsure.setState({[key]: undefined})
  return outcome
}

const leftOf = (lines: RefundLine[]) => lines.map((line) => [line.id, mostOf(line)])

/** Undefined if none of the refunds was made. */
function outcomeOf(sent: Refund[], refund: Refund, now: RefundLine[]): Outcome | undefined {
  const made = sent.find((one) => isMade(one, now))
  if (made) return isEqual(made, refund) ? 'made' : 'madeBefore'
  return sent.every((one) => isUntouched(one, now)) ? undefined : 'changed'
}
