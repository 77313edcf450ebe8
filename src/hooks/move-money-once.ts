import {forSamePerson, getPerson} from '@/api/changes'
import {mayBeDone} from '@/api/request'
import {Toast} from '@/kit/toast'
import {findIfLost, refuse} from '@/services/failures'
import type {Nothing} from '@/services/failures'
import {t} from '@/services/intl'
import {inTurn, mayStillArrive, notesIn, sendNoted} from '@/services/late-requests'
import {NavigationService} from '@/services/navigation'
import {asOfNow} from './as-of-now'

interface Note {
  sent: unknown
  /** The key of the page that has sent it. */
  page: string | undefined
  /** When it was sent. Undefined if it can't arrive any more. */
  sentAt: number | undefined
}

/** The requests that nobody has answered yet. */
const notes = notesIn<Note>('unansweredRequests')

/**
 * For a request that moves money or points each time it is sent. If nobody knows what has become of the last one for this
 * `errand`, `find` looks for it first, also if people have opened the page again or have started the app anew. While the
 * last one may still be on its way, nothing is sent, and people read so.
 *
 * What `find` finds counts as the answer if this page has sent it. On another page, people may want one more. So they read
 * that the last one went through, and the next press sends.
 *
 * `sent` is what `find` needs to know of the request. The phone keeps it as JSON.
 */
export function moveMoneyOnce<Sent, Answer, Found>(
  errand: string,
  sent: Sent,
  send: () => Promise<Answer>,
  find: (sent: Sent) => Promise<Found | Nothing>,
) {
  const person = getPerson()
  const page = NavigationService.getPage()?.key
  const sendAsOfNow = asOfNow(send) // People may leave the page while an earlier press is under way.
  /** If somebody else has signed in meanwhile, the notes are theirs. */
  const write = async (note?: Note) => (getPerson() === person ? notes.write(errand, note) : undefined)
  const act = async (wasDoneMeanwhile: boolean): Promise<Answer | Found> => {
    if (wasDoneMeanwhile) return refuse(t('common.request.unsent'))
    const last = await forSamePerson(notes.read(errand))
    if (last) Toast.hide() // The message about the failed try may still show, and would ask for another one.
    const found = last && (await forSamePerson(find(last.sent as Sent)))
    if (found) {
      await write()
      return last.page === page ? found : refuse(t('common.request.unsent'))
    }
    if (mayStillArrive(last?.sentAt)) return refuse(t('common.request.awaited'))
    const made = sendNoted(sendAsOfNow, (sentAt) => write({sent, page, sentAt})).catch(async (error: unknown) => {
      if (!mayBeDone(error)) await write(last)
      throw error
    })
    const answer = await findIfLost(made, () => find(sent))
    await write()
    return answer
  }
  return inTurn(`${person} ${errand}`, act, Boolean)
}
