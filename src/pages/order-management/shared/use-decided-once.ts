import {isUnanswered} from '@/api/request'
import type {MessageId} from '@/locales/zh-cn'
import type {Place} from './find-order'
import {tellChanged, tellStaff} from './tell-staff'
import type {KnownRecord} from './tell-staff'
import {findDone, useOfferedOnce} from './use-offered-once'

/**
 * Sends one of the desk's operations, and tells the staff how it ended. If the answer got lost, or the backend refuses,
 * and the desk no longer offers the operation, a colleague may have decided otherwise. So the staff only hear that the
 * order has changed.
 */
export function useDecidedOnce(record: KnownRecord, place: Place) {
  const sendOnce = useOfferedOnce(record, place)
  return async (operation: string, send: () => Promise<unknown>, done: MessageId) => {
    const decide = async () => {
      await send()
      return false
    }
    const isUnknown = await sendOnce(operation, decide).catch(async (error: unknown) => {
      // Staff correct a wrong pick-up code at once, so they don't wait for the desk's answer.
      const isCorrected = operation === 'VERIFY_PICK_UP_CODE'
      if (isCorrected || isUnanswered(error) || !(await findDone(operation, record?.id, place))) throw error
      return true
    })
    if (isUnknown) tellChanged(record!)
    else tellStaff(done, record)
  }
}
