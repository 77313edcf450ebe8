import {isEqual} from 'es-toolkit/predicate/isEqual'
import {createStore} from 'zustand/vanilla'
import {forSamePerson} from '@/api/changes'
import {getPartRefund, partRefund} from '@/api/order-management/goods'
import type {RefundLine} from '@/api/order-management/goods'
import type {OrderOrParcel} from '@/api/order-management/orders'
import {mayBeDone, withOptionsOfNow} from '@/api/request'
import {storage} from '@/platform/storage'
import {findIfLost} from '@/services/failures'
import {readStoredJson} from '@/utils/stored-json'
import {isMade, isUntouched, linesOf, requestOf} from './request'
import type {Refund} from './request'

// Staff may leave the page before a refund is answered, and open it again. So what is known about an order's refunds
// belongs to the order and not to the page.

/** An order and a parcel can have the same id. */
const keyOf = (order: OrderOrParcel) => JSON.stringify(order)

/** The last press for each order. */
const presses = createStore<Record<string, Promise<unknown> | undefined>>(() => ({}))

const KEY = 'unansweredRefunds'

/**
 * The refunds that nobody has answered yet, by order. They may have been made. The phone keeps them, because staff may load
 * the page again or start the app anew after a failure.
 */
const readAll = () => readStoredJson<Record<string, Refund[] | undefined>>(KEY, {})

const remember = async (key: string, refunds?: Refund[]) =>
  storage.set(KEY, JSON.stringify({...(await readAll()), [key]: refunds}))

/**
 * - made: The refund is made.
 * - madeBefore: Another refund, which seemed to have failed, was made in place of this one.
 * - changed: A colleague has refunded some of the goods, so the staff have to see what is left.
 */
type Outcome = 'made' | 'madeBefore' | 'changed'

/** Sends a refund, unless an earlier one turns out to be made. For the backend, each request is another refund. */
export function refundOnce(order: OrderOrParcel, refund: Refund) {
  const press = send(order, refund)
  presses.setState({[keyOf(order)]: press})
  return press
}

async function send(order: OrderOrParcel, refund: Refund) {
  const key = keyOf(order)
  const look = withOptionsOfNow(async () => linesOf(order, await getPartRefund(order)))
  const make = withOptionsOfNow(() => partRefund(requestOf(order, refund)))
  await forSamePerson(Promise.allSettled([presses.getState()[key]]))
  const earlier = (await readAll())[key] ?? []

  let outcome = outcomeOf(earlier, refund, await forSamePerson(look()))
  if (!outcome) {
    const sent = [...earlier, refund]
    await forSamePerson(remember(key, sent))
    const made = make().then<Outcome>(
      () => 'made',
      async (error) => {
        if (!mayBeDone(error)) await remember(key, earlier)
        throw error
      },
    )
    outcome = await findIfLost<Outcome, Outcome>(made, async () => outcomeOf(sent, refund, await look()))
  }
  await remember(key)
  return outcome
}

/** Undefined if nothing has been refunded since the staff have chosen. `now` are the lines that are left. */
function outcomeOf(sent: Refund[], refund: Refund, now: RefundLine[]): Outcome | undefined {
  const made = sent.find((one) => isMade(one, now))
  if (made) return isEqual(made, refund) ? 'made' : 'madeBefore'
  return [...sent, refund].every((one) => isUntouched(one, now)) ? undefined : 'changed'
}
