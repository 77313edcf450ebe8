import {useRef} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {forSamePerson} from '@/api/changes'
import {Toast} from '@/kit/toast'
import {getCommonData, shopperIdOf} from '@/services/common-data'
import {findIfLost} from '@/services/failures'
import type {Nothing} from '@/services/failures'

/**
 * For a request that moves money, or makes a record of which there may be only one. If the answer is lost on its way, or
 * is the status 500, the request may have succeeded all the same. So `findMade` then asks the backend for the record, at
 * once and before the next try. A record that it finds counts as the answer.
 *
 *     const makeOnce = useSafeRetry(() => getEvaluation(orderId))
 *     const [submit, isBusy] = useSendOnce(async () => {
 *       await makeOnce(() => sendEvaluation(text))
 *       Toast.success(…)
 *     })
 *
 * If somebody can change the data before the next try, hand the data over too, and `findMade` looks for just that. If
 * the first try has made a record, the second one gets that record and can change it:
 *
 *     await saveOnce((made) => saveAddress({id: made?.id, ...typed}), typed)
 *
 * The answer to such a change can get lost too. Then `findMade` gets the record that was to be changed, and if it finds
 * nothing, the next try gets this record again.
 */
export function useSafeRetry<Made, Sent = void>(findMade: (sent: Sent, changed?: Made) => Promise<Made | Nothing>) {
  /** The data that was sent last, for whom, and to change which record, while nobody knows whether it has arrived. */
  const unsure = useRef<{sent: Sent; shopperId: number | undefined; made: Made | undefined}>(undefined)

  return async function makeOnce<Answer>(send: (made?: Made) => Promise<Answer>, sent: Sent): Promise<Answer | Made> {
    const shopperId = shopperIdOf(getCommonData())
    // Home and the other tabs stay open when somebody else signs in.
    if (unsure.current?.shopperId && unsure.current.shopperId !== shopperId) unsure.current = undefined
    const last = unsure.current
    if (last) Toast.hide() // The message about the failed try may still show, and would ask for another one.
    const found = (last && (await forSamePerson(findMade(last.sent, last.made)))) || undefined
    const made = found ?? last?.made
    const find = () => {
      unsure.current = {sent, shopperId, made}
      return findMade(sent, made)
    }
    const answer = found && isEqual(last?.sent, sent) ? found : await findIfLost(send(made), find)
    unsure.current = undefined // The next call makes another record.
    return answer
  }
}
