import {delay} from 'es-toolkit/promise/delay'
import {createStore} from 'zustand/vanilla'
import {forSamePerson} from '@/api/changes'
import type {RequestError} from '@/api/request'
import {watchPageEnd} from '@/platform/page-end'
import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'
import {backendNow} from '@/utils/clock'
import {readStoredJson} from '@/utils/stored-json'

// Some requests move money again if they are sent again, such as an order or a payout. People may load the page
// anew or end the app before the answer comes. So the phone keeps a note of each such request until it is known what has
// become of it.

/** Notes by a key of the caller's, such as an order's id. */
export function notesIn<Note>(place: StoredKey) {
  const readAll = () => readStoredJson<Record<string, Note | undefined>>(place, {})
  return {
    read: async (key: string) => (await readAll())[key],
    write: async (key: string, note?: Note) => storage.set(place, JSON.stringify({...(await readAll()), [key]: note})),
  }
}

/** The last press for each key, until it ends. Resolves to whether it was done, or another one for which it had to wait. */
const presses = createStore<Record<string, Promise<boolean> | undefined>>(() => ({}))

/**
 * Waits for the last press with the same key, because people may leave a page before the answer, and press again on a new
 * one. If that press is done by then, they didn't know so, and `act` gets true. `isDone` tells this by the result of `act`.
 */
export function inTurn<Result>(
  key: string,
  act: (wasDoneMeanwhile: boolean) => Promise<Result>,
  isDone: (result: Result) => boolean,
) {
  let wasDone = false
  const last = forSamePerson(presses.getState()[key] ?? Promise.resolve(false))
  const press = last.then((done) => act((wasDone = done)))
  const end = press
    .then(isDone, () => false)
    .then((done) => {
      if (presses.getState()[key] === end) presses.setState({[key]: undefined})
      return done || wasDone
    })
  presses.setState({[key]: end})
  return press
}

/** If a connection fails sooner, the request has never left the phone. */
const CONNECTED_MS = 1000
/** Gateways and backends give up a request that they couldn't carry out by then. */
const LATEST_MS = 3 * 60_000

/** Whether a request that was sent at this time may still be carried out, although it has failed or the app has ended. */
export const mayStillArrive = (sentAt: number | undefined) =>
  sentAt !== undefined && Math.abs(backendNow() - sentAt) < LATEST_MS // The phone's clock may have been put back.

/**
 * Sends a request after `note` has written down the time. If the request fails, `note` is called again: without a time if
 * the request can't arrive any more.
 */
export async function sendNoted<Answer>(
  send: () => Promise<Answer>,
  note: (sentAt?: number) => Promise<unknown>,
): Promise<Answer> {
  const sentAt = backendNow()
  await note(sentAt)
  const pageEnd = watchPageEnd()
  try {
    return await send()
  } catch (error) {
    const {code, status} = error as RequestError
    // Firefox and Safari fail a page's requests as soon as people load it again, and let its code run on until then.
    const hasLeft = code === 'request.offline' && (pageEnd.hasBegun() || backendNow() - sentAt > CONNECTED_MS)
    if (hasLeft || code === 'request.timeout' || status === 504) {
      await note(backendNow()) // The request may have waited for a login before it was really sent.
    } else {
      // A browser that closes a page first fails its requests. The page's code still runs then, but its timers don't.
      await delay(0)
      await note()
    }
    throw error
  } finally {
    pageEnd.stop()
  }
}
