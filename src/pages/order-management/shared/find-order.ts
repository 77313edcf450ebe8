import {pick} from 'es-toolkit/object/pick'
import type {OmsOrderQuery} from '@/api/order-management/orders'
import {isUnanswered, sendWith} from '@/api/request'
import {useAnswer} from '@/hooks/use-answer'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {shortNameOf} from './record-name'
import {searchDesk} from './search-desk'
import type {DeskRecord} from './search-desk'

const KEYS = [
  'storeId',
  'orderType',
  'tabType',
  'allotOrderCode',
  'fulfilmentOrderCode',
  'prescriptionOMSCode',
] as const

/** Where an order stood at the desk when a page about it was opened, and the code that finds it there. */
export type DeskPlace = Partial<Pick<OmsOrderQuery, (typeof KEYS)[number]>>

interface Wanted {
  id: DeskRecord['id']
  query: OmsOrderQuery
}

/** The search may also find other orders. */
export const findOrder = async ({id, query}: Wanted) => (await searchDesk(query))?.data.find((row) => row.id === id)

type Place = DeskPlace & Pick<OmsOrderQuery, 'queryParams'>

/** Undefined if a link has opened the page and doesn't tell the order and its place. */
function wantedAt(id: Wanted['id'] | undefined, place: Place): Wanted | undefined {
  const {storeId, orderType, tabType, ...code} = pick(place, [...KEYS, 'queryParams'])
  if (!id || !storeId || !orderType || tabType === undefined) return undefined
  return {id, query: {...code, storeId, orderType, tabType, pageSize: 100}}
}

/** Asks for the order that the desk has opened a page for. Undefined if nobody knows which one a link has meant. */
export function useOrderFromDesk(id: Wanted['id'] | undefined, place: Place) {
  const wanted = wantedAt(id, place)
  const answer = useAnswer(wanted ? findOrder : null, wanted!, {once: true})
  return wanted && answer
}

export type OrderFromDesk = ReturnType<typeof useOrderFromDesk>

/** Resolves to true if the desk no longer offers the operation. */
async function findDone(operation: string, id: Wanted['id'] | undefined, place: Place) {
  const wanted = wantedAt(id, place)
  if (!wanted) return undefined
  const order = await findOrder(wanted)
  return order?.operationList?.includes(operation) ? undefined : true
}

/** Missing if a link has opened the page and doesn't tell the order's place. */
type KnownRecord = DeskRecord | null | undefined

// The staff may be at the next order when an answer comes. So all messages name the order that they are about.

/** Sends a request about a record. If it fails, the message also names the record. */
export const sendAbout = <Answer>(record: KnownRecord, send: () => Answer) =>
  sendWith({about: record ? shortNameOf(record) : undefined}, send)

export const tellStaff = (message: MessageId, record: KnownRecord) =>
  Toast.info([t(message), record && shortNameOf(record)].filter(Boolean).join('\n'))

export const tellChanged = (record: DeskRecord) =>
  Toast.info(t('orderManagement.order.changed', {order: shortNameOf(record)}))

/**
 * Sends one of the desk's operations. If the answer got lost, and the desk no longer offers the operation, this resolves
 * to true. Nobody knows then what has happened: a colleague may have cancelled the order.
 */
export function useOfferedOnce(record: KnownRecord, place: Place) {
  const sendOnce = useSafeRetry((operation: string) => findDone(operation, record?.id, place))
  return <Answer>(operation: string, send: () => Promise<Answer>) => sendOnce(() => sendAbout(record, send), operation)
}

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
