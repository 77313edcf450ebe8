import {mayBeDone, sendWith} from '@/api/request'
import type {MessageId} from '@/locales/zh-cn'
import {findOrder, wantedAt} from './find-order'
import type {DeskPlace} from './find-order'
import {sendAbout, tellChanged, tellStaff} from './tell-staff'
import type {KnownRecord} from './tell-staff'

interface Operation {
  /** Its code in the record's `operationList`. */
  code: string
  record: KnownRecord
  place: DeskPlace
}

/**
 * Sends one of the desk's operations, and tells the staff how it ended. Without `done`, the caller reads the answer and
 * tells of the success.
 *
 * If the answer got lost, or the backend refuses, and the desk no longer offers the operation, a colleague may have
 * decided otherwise. So the staff only hear that the order has changed, and nothing is returned.
 */
export async function sendOperation<Answer>(
  {code, record, place}: Operation,
  send: () => Promise<Answer>,
  done?: MessageId,
) {
  try {
    const answer = await sendAbout(record, send)
    if (done) tellStaff(done, record)
    return answer
  } catch (error) {
    // Staff correct a wrong pick-up code at once, so they don't wait for the desk's answer.
    const isCorrected = code === 'VERIFY_PICK_UP_CODE' && !mayBeDone(error)
    const wanted = wantedAt(record?.id, place, code)
    if (isCorrected || !wanted) throw error
    const newest = await sendWith({quiet: true, preventToLogin: true}, () => findOrder(wanted))
    if (newest?.operationList?.includes(code)) throw error
    tellChanged(record!, code)
    return undefined
  }
}
