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

export const tellStaff = (message: MessageId, record: KnownRecord) =>
  Toast.info([t(message), record && shortNameOf(record)].filter(Boolean).join('\n'))

export const tellChanged = (record: DeskRecord) =>
  Toast.info(t('orderManagement.order.changed', {order: shortNameOf(record)}))
