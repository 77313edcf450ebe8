import {useRef} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {isUnanswered} from '@/api/request'

/**
 * For a request that makes a record of which there may be only one, or moves money. Without a whole answer that may have
 * been done all the same: then `findMade` asks the backend for it, at once and before the next try. What it finds counts as
 * the answer.
 *
 *     const makeOnce = useMakeOnce(async () => (await getEvaluation(orderId)) ?? undefined)
 *     const [submit, isBusy] = useSendOnce(async () => {
 *       await makeOnce(() => sendEvaluation(text))
 *       Toast.success(…)
 *     })
 *
 * Where somebody can change what they send before they try again, it goes along, and `findMade` looks for just that. If the
 * first try has made a record, the second one gets it, and can change it:
 *
 *     await saveOnce((made) => saveAddress({id: made?.id, ...typed}), typed)
 */
export function useMakeOnce<Made, Sent = void>(findMade: (sent: Sent) => Promise<Made | undefined>) {
  /** What was sent last, for as long as nobody knows whether it has arrived. */
  const unsure = useRef<{sent: Sent}>(undefined)

  return async function makeOnce<Answer>(send: (made?: Made) => Promise<Answer>, sent: Sent): Promise<Answer | Made> {
    const last = unsure.current
    const made = last && (await findMade(last.sent))
    if (made !== undefined && isEqual(last?.sent, sent)) {
      unsure.current = undefined // the next one is another record
      return made
    }
    try {
      const answer = await send(made)
      unsure.current = undefined
      return answer
    } catch (error) {
      if (!isUnanswered(error)) throw error
      unsure.current = {sent}
      const found = await findMade(sent)
      if (found === undefined) throw error
      unsure.current = undefined
      return found
    }
  }
}
