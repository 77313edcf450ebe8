import {useRef} from 'react'
import {differenceBy} from 'es-toolkit/array/differenceBy'
import {forSamePerson} from '@/api/changes'
import {RequestError, sendWith, START_TIMEOUT} from '@/api/request'
import {asOfNow} from './as-of-now'
import {useSafeRetry} from './use-safe-retry'
import {byId} from './use-send-once'

/**
 * `useSafeRetry` for records of which people can have several alike, such as addresses. If an answer is lost, only a
 * record that wasn't there before the request counts as made. So `getAll` asks for the records before each request, and
 * `isSame` tells whether one of them holds what was sent:
 *
 *     const createOnce = useCreateOnce(getTitles, isMatch)
 *     await createOnce((made) => saveTitle({...typed, id: made?.id}), typed)
 *
 * `isOther` is the one of `useSafeRetry`. A backend may answer without the new record. If the press needs it, `send` gets
 * it from `findMade`. Call `findMade('saved')` if the answer proves that the record was made. Then a single new record is
 * the right one, even if the backend has masked or rewritten what was sent.
 */
export function useCreateOnce<Made extends {id: number | string}, Sent>(
  getAll: (sent: Sent) => Promise<Made[] | null | undefined>,
  isSame: (one: Made, sent: Sent) => boolean,
  isOther?: (made: Made, sent: Sent) => boolean,
) {
  /**
   * The records that were there before the last request, and whether this request has certainly made another. If the
   * older ones couldn't be loaded, nothing counts as new.
   */
  const last = useRef<{older?: Made[] | undefined; isSaved?: boolean}>({})
  const find = async (sent: Sent) => {
    const all = (await getAll(sent)) ?? []
    const {older = all, isSaved} = last.current
    const added = differenceBy(all, older, byId)
    return isSaved && added.length === 1 ? added[0] : added.find((one) => isSame(one, sent))
  }
  /** Tries twice. Without the older records, a lost answer would make people save the same record again. */
  async function look(sent: Sent, triesLeft = 2): Promise<Made[] | undefined> {
    try {
      return (await sendWith({quiet: true, timeout: START_TIMEOUT}, () => getAll(sent))) ?? []
    } catch (error) {
      // With the status 401, the person has just left the login page. Another request would open it again.
      if ((error as RequestError).status === 401) throw error
      return triesLeft > 1 ? look(sent, triesLeft - 1) : undefined
    }
  }
  const makeOnce = useSafeRetry(find, isOther)

  return <Answer>(
    send: (made: Made | undefined, findMade: (proof?: 'saved') => Promise<Made | undefined>) => Promise<Answer>,
    sent: Sent,
  ) => {
    const sendAsOfNow = asOfNow(send) // The person may leave the page before the older records have loaded.
    return makeOnce(async (made) => {
      if (!made) last.current = {older: await forSamePerson(look(sent))}
      return sendAsOfNow(made, (proof) => {
        // The record has been made by now. So if the older ones are unknown, what it holds is enough to find it.
        last.current = {older: last.current.older ?? [], isSaved: proof === 'saved'}
        return find(sent).catch(({code, message}: RequestError) => {
          // Without a status the error counts as a lost answer. Otherwise the next press would make another record.
          throw new RequestError(code, message)
        })
      })
    }, sent)
  }
}
