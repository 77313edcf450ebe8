import {useRef} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {forSamePerson} from '@/api/changes'
import {Toast} from '@/kit/toast'
import {getCommonData, shopperIdOf} from '@/services/common-data'
import {findIfLost} from '@/services/failures'
import type {Nothing} from '@/services/failures'
import {t} from '@/services/intl'

/** Longer than the page's own message of success, which hides this one until it closes. */
const TOAST_SECONDS = 6

/** Says that an earlier try has arrived, and that what people have changed since wasn't sent. */
export const tellUnsent = () => void Toast.info(t('common.request.unsent'), TOAST_SECONDS)

/**
 * For a request that makes a record of which there may be only one. If the answer is lost on its way, or is the status
 * 500, the request may have succeeded all the same. So `findMade` then asks the backend for the record, at once and before
 * the next try. A record that it finds counts as the answer.
 *
 *     const saveOnce = useSafeRetry(findPatient)
 *     const [save, isBusy] = useSendOnce(async () => {
 *       await saveOnce((made) => savePatient({...typed, id: made?.id}), typed)
 *       Toast.success(…)
 *     })
 *
 * People may correct something before the next try, so the data are the second argument. They hold only what people
 * choose: a time, or the code from a text message, would make a plain second press look like a correction. After a
 * correction, `send` gets the record that was found, and changes it. Such a change can simply be sent again.
 *
 * If the record can't be changed any more, `findMade` answers `true`. Then nothing is sent after a correction, and people
 * read so.
 *
 * `isOther` tells whether the corrected data need a record of their own, beside the one that was found.
 */
export function useSafeRetry<Made, Sent>(
  findMade: (sent: Sent) => Promise<Made | Nothing>,
  isOther: (made: Made, sent: Sent) => boolean = () => false,
) {
  /** The data that was sent last, for whom, and to change which record, while nobody knows whether it has arrived. */
  const unsure = useRef<{sent: Sent; shopperId: number | undefined; made: Made | undefined}>(undefined)

  return async function makeOnce<Answer>(send: (made?: Made) => Promise<Answer>, sent: Sent): Promise<Answer | Made> {
    const shopperId = shopperIdOf(getCommonData())
    // Home and the other tabs stay open when somebody else signs in.
    if (unsure.current?.shopperId && unsure.current.shopperId !== shopperId) unsure.current = undefined
    const last = unsure.current
    if (last) Toast.hide() // The message about the failed try may still show, and would ask for another one.
    // The record that was to be changed is known. Finding it again wouldn't prove that the change has arrived.
    const found = last && !last.made ? await forSamePerson(findMade(last.sent)) : undefined
    const isSame = isEqual(last?.sent, sent)
    if (found === true || (found && isSame)) {
      unsure.current = undefined // The next call makes another record.
      if (!isSame) tellUnsent()
      return found
    }
    const known = found || last?.made
    const made = known && !isOther(known, sent) ? known : undefined
    const answer = await findIfLost(send(made), async () => {
      unsure.current = {sent, shopperId, made}
      return made ? undefined : findMade(sent)
    })
    unsure.current = undefined
    return answer
  }
}
