import {pick} from 'es-toolkit/object/pick'
import type {OmsOrderQuery} from '@/api/order-management/orders'
import {isUnanswered} from '@/api/request'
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
export function useOrderFromDesk(...[id, place]: Parameters<typeof wantedAt>) {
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

type Offer = Parameters<typeof findDone>

/**
 * Sends a request for one of the desk's operations. If the answer got lost, this asks the desk, which no longer offers an
 * operation that is done.
 */
export const useOfferedOnce = (...offer: Offer) => useSafeRetry(() => findDone(...offer))

/** Tells the staff that an operation is done. They may be at the next order by now, so the message names its own. */
export const tellDone = (done: MessageId, record: DeskRecord | null | undefined) =>
  Toast.info([t(done), record && shortNameOf(record)].filter(Boolean).join('\n'))

/**
 * Sends an approval, a refusal or a hand-over, and tells the staff how it ended. If the answer got lost, or the backend
 * refuses, and the desk no longer offers the operation, a colleague may have decided otherwise. So the staff only hear
 * that the order has changed. The record is missing if a link has opened the page and doesn't tell the order's place.
 */
export function useDecidedOnce(operation: string, record: DeskRecord | null | undefined, place: Place) {
  const offer: Offer = [operation, record?.id, place]
  const sendOnce = useOfferedOnce(...offer)
  return async (send: () => Promise<unknown>, done: MessageId) => {
    const decide = async () => {
      await send()
      return false
    }
    const isUnknown = await sendOnce(decide).catch(async (error: unknown) => {
      if (isUnanswered(error) || !(await findDone(...offer))) throw error
      return true
    })
    if (isUnknown) Toast.info(t('orderManagement.order.changed', {order: shortNameOf(record!)}))
    else tellDone(done, record)
  }
}
