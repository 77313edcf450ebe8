import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import {PlatformError} from '@/platform/error'

/** Records that one page changes while another one shows them or sends them on. */
export type Records =
  | 'addresses'
  | 'articles'
  | 'certifiedPeople'
  | 'coupons'
  | 'invoiceTitles'
  | 'merchantApplication'
  | 'orders'
  | 'ownShop'
  | 'patients'
  | 'payoutMethods'
  | 'user'
  /** The balance of a single presale, so that no other order has to wait for it. */
  | `balance ${string}`

/** The changes that the backend hasn't answered yet. */
const underWay = createStore(() => new Set<{records: Records; end: Promise<unknown>}>()).getState

const changesTo = (records: Records) =>
  [...underWay()].flatMap((change) => (change.records === records ? change.end : []))

/**
 * Whoever reads these records waits until `work` is done. Requests do this by themselves if their endpoint is declared
 * with `changes`. A form calls it if it has to ask for something else before it can save.
 */
export async function changing<Answer>(records: Records, work: () => Promise<Answer>) {
  const change = {records, end: work()}
  underWay().add(change)
  try {
    return await change.end
  } finally {
    underWay().delete(change)
  }
}

/**
 * The options of a request that is a part of the `work` of `changing`. Otherwise the request would wait for the end of the
 * work, and the work for its answer.
 */
export const meanwhile = {reads: undefined}

/** Waits until all changes to these records have been answered, with success or not. */
export async function untilAnswered(records: Records) {
  while (changesTo(records).length) {
    await Promise.allSettled(changesTo(records))
    await delay(0) // The press that has sent the change ends first. Pages that ask again then don't ask twice.
  }
}

/** Called when the login page opens. Changes may have to wait for the login, and no page may wait for such a change. */
export const stopWaiting = () => underWay().clear()

/** Another number for each person who uses the app, and for each customer for whom staff order. */
let person = 0
export const getPerson = () => person

/** Called when the person signs out, and when staff begin or end an order for a customer. */
export function endPerson() {
  person++
  stopWaiting()
}

/**
 * For a step after which a press sends something. If the person has signed out by then, the press ends as if they had
 * cancelled it. Otherwise it would change the account of whoever has signed in since.
 */
export async function forSamePerson<Result>(step: Promise<Result>) {
  const before = person
  const result = await step
  if (person !== before) throw new PlatformError('cancelled')
  return result
}

/**
 * For a press that sends a record on: it must send the record as it is now, and not as the page has loaded it. If a
 * change to such a record is still on its way and fails, this rejects too. The person has then seen why.
 *
 *     const patients = await askNewest('patients', getPatientListApi)
 */
export async function askNewest<Answer>(records: Records, ask: () => Promise<Answer>) {
  const changes = changesTo(records)
  // Without a change, `ask` runs at once, because a request belongs to the page that is in front when it is sent.
  if (changes.length) await forSamePerson(Promise.all(changes))
  return forSamePerson(ask())
}
