import {useRef} from 'react'
import {isUnanswered} from '@/api/request'

/**
 * For a request that makes a record of which there may be only one. Without a whole answer the record may be there all the
 * same: then `findMade` asks the backend for it, at once and before each further try. What it finds counts as the answer.
 *
 *     const makeOnce = useMakeOnce(async () => (await getEvaluation(orderId)) ?? undefined)
 *     const [submit, isBusy] = useSendOnce(async () => {
 *       await makeOnce(() => sendEvaluation(text))
 *       Toast.success(…)
 *     })
 */
export function useMakeOnce<Answer>(findMade: () => Promise<Answer | undefined>) {
  const isUnsure = useRef(false)

  return async function makeOnce(send: () => Promise<Answer>): Promise<Answer> {
    const made = isUnsure.current ? await findMade() : undefined
    if (made !== undefined) return made
    try {
      return await send()
    } catch (error) {
      if (!isUnanswered(error)) throw error
      isUnsure.current = true
      const found = await findMade()
      if (found === undefined) throw error
      return found
    }
  }
}
