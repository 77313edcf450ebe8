import {sendWith} from '@/api/request'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {shortNameOf} from './record-name'
import type {DeskRecord} from './search-desk'

/** Missing if a link has opened the page and doesn't tell the order's place. */
export type KnownRecord = DeskRecord | null | undefined

// The staff may be at the next order when an answer comes. So all messages name the order that they are about.

/** Sends a request about a record. If it fails, the message also names the record. */
export const sendAbout = <Answer>(record: KnownRecord, send: () => Answer) =>
  sendWith({about: record ? shortNameOf(record) : undefined}, send)

export const tellStaff = (message: MessageId, record: KnownRecord, values?: Record<string, number | undefined>) =>
  Toast.info([t(message, values), record && shortNameOf(record)].filter(Boolean).join('\n'))

/**
 * For an order that has left its tab, or for which the desk no longer offers the operation `code`. While a pick-up code is
 * checked, the customer waits at the counter. So the staff hear where they can see whether the code was accepted.
 */
export const tellChanged = (record: DeskRecord, code?: string) =>
  code === 'VERIFY_PICK_UP_CODE'
    ? tellStaff('orderManagement.pickUpCode.over', record)
    : Toast.info(t('orderManagement.order.changed', {order: shortNameOf(record)}))
