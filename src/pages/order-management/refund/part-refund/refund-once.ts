import {omit} from 'es-toolkit/object/omit'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {forSamePerson} from '@/api/changes'
import {getPartRefund, partRefund} from '@/api/order-management/goods'
import type {RefundLine} from '@/api/order-management/goods'
import type {OrderOrParcel} from '@/api/order-management/orders'
import {mayBeDone, withOptionsOfNow} from '@/api/request'
import {findIfLost} from '@/services/failures'
import {inTurn, mayStillArrive, notesIn, sendNoted} from '@/services/late-requests'
import {isMade, isUntouched, linesOf, requestOf} from './request'
import type {Refund} from './request'

// Staff may leave the page before a refund is answered, and open it again. So what is known about an order's refunds
// belongs to the order and not to the page.

/** An order and a parcel can have the same id. */
const keyOf = (order: OrderOrParcel) => JSON.stringify(order)

interface SentRefund extends Refund {
  /** When it was sent. Undefined if it can't arrive any more. */
  sentAt?: number | undefined
}

/** The refunds that nobody has answered yet, by order. They may have been made. The newest is the last. */
const notes = notesIn<SentRefund[]>('unansweredRefunds')

/**
 * - made: The refund is made.
 * - madeBefore: Another refund, which seemed to have failed, was made in place of this one.
 * - awaited: The last refund may still be on its way, so nothing can be sent yet.
 * - maybeMade: The goods have changed, and nobody knows whether that was an unanswered refund or a colleague's.
 * - changed: A colleague has refunded some of the goods, so the staff have to see what is left.
 */
type Outcome = 'made' | 'madeBefore' | 'awaited' | 'maybeMade' | 'changed'

/** Sends a refund, unless an earlier one turns out to be made. For the backend, each request is another refund. */
export function refundOnce(order: OrderOrParcel, refund: Refund) {
  const key = keyOf(order)
  const look = withOptionsOfNow(async () => linesOf(order, await getPartRefund(order)))
  const make = withOptionsOfNow(() => partRefund(requestOf(order, refund)))
  const send = async (wasDoneMeanwhile: boolean) => {
    if (wasDoneMeanwhile) return 'madeBefore'
    const earlier = (await notes.read(key)) ?? []
    let outcome = outcomeOf(earlier, refund, await forSamePerson(look()))
    if (!outcome) {
      let sent = earlier
      const note = (sentAt?: number) => {
        sent = [...earlier, {...refund, sentAt}]
        return forSamePerson(notes.write(key, sent))
      }
      const made = sendNoted(make, note).then<Outcome>(
        () => 'made',
        async (error) => {
          if (!mayBeDone(error)) await notes.write(key, earlier)
          throw error
        },
      )
      outcome = await findIfLost<Outcome, Outcome>(made, async () => outcomeOf(sent, refund, await look()))
    }
    if (outcome !== 'awaited') await notes.write(key)
    return outcome
  }
  return inTurn<Outcome>(key, send, (outcome) => outcome === 'made' || outcome === 'madeBefore')
}

/**
 * Undefined if nothing has been refunded since the staff have chosen, and nothing is on its way. `now` are the lines that
 * are left.
 */
function outcomeOf(sent: SentRefund[], refund: Refund, now: RefundLine[]): Outcome | undefined {
  for (const one of sent.toReversed()) {
    if (isMade(one, now)) return isEqual(omit(one, ['sentAt']), refund) ? 'made' : 'madeBefore'
    if (mayStillArrive(one.sentAt)) return 'awaited'
  }
  if ([...sent, refund].every((one) => isUntouched(one, now))) return undefined
  return sent.length ? 'maybeMade' : 'changed'
}
