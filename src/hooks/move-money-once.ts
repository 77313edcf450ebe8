import {forSamePerson} from '@/api/changes'
import {mayBeDone} from '@/api/request'
import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {findIfLost} from '@/services/failures'
import type {Nothing} from '@/services/failures'
import {t} from '@/services/intl'
import {inTurn, mayStillArrive, notesIn, sendNoted} from '@/services/late-requests'
import {asOfNow} from './use-debounced-action'
import {tellUnsent} from './use-safe-retry'

interface Note {
  sent: unknown
  /** When it was sent. Undefined if it can't arrive any more. */
  sentAt: number | undefined
}

/** The requests that nobody has answered yet. */
const notes = notesIn<Note>('unansweredRequests')

/**
 * For a request that moves money or points each time it is sent. If nobody knows what has become of the last one with this
 * `key`, `find` looks for it first, also if people have opened the page again or have started the app anew. What it finds
 * counts as the answer. While the last one may still be on its way, nothing is sent, and people read so.
 *
 * `sent` is what `find` needs to know of the request. The phone keeps it as JSON.
 */
export function moveMoneyOnce<Sent, Answer, Found>(
  key: string,
  sent: Sent,
  send: () => Promise<Answer>,
  find: (sent: Sent) => Promise<Found | Nothing>,
) {
  const sendAsOfNow = asOfNow(send) // People may leave the page while an earlier press is under way.
  const act = async (wasDoneMeanwhile: boolean): Promise<Answer | Found> => {
    if (wasDoneMeanwhile) {
      tellUnsent()
      throw new PlatformError('cancelled')
    }
    const last = await forSamePerson(notes.read(key))
    if (last) Toast.hide() // The message about the failed try may still show, and would ask for another one.
    let answer: Answer | Found | Nothing = last && (await forSamePerson(find(last.sent as Sent)))
    if (!answer) {
      if (mayStillArrive(last?.sentAt)) {
        Toast.info(t('common.request.awaited'))
        throw new PlatformError('cancelled')
      }
      const made = sendNoted(sendAsOfNow, (sentAt) => notes.write(key, {sent, sentAt})).catch(
        async (error: unknown) => {
          if (!mayBeDone(error)) await notes.write(key, last)
          throw error
        },
      )
      answer = await findIfLost(made, () => find(sent))
    }
    await notes.write(key)
    return answer
  }
  return inTurn(key, act, Boolean)
}
