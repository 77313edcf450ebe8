import {pick} from 'es-toolkit/object/pick'
import type {OmsOrderQuery} from '@/api/order-management/orders'
import {isUnanswered} from '@/api/request'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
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

/** Resolves to true if the desk no longer offers the operation. */
async function findDone(operation: string, id: Wanted['id'], place: DeskPlace & Pick<OmsOrderQuery, 'queryParams'>) {
  const {storeId, orderType, tabType, ...code} = pick(place, [...KEYS, 'queryParams'])
  if (!storeId || !orderType || tabType === undefined) return undefined // A link has opened the page.
  const order = await findOrder({id, query: {...code, storeId, orderType, tabType, pageSize: 100}})
  return order?.operationList?.includes(operation) ? undefined : true
}

type Offer = Parameters<typeof findDone>

/**
 * Sends a request for one of the desk's operations. If the answer got lost, a second try first asks the desk, which no
 * longer offers an operation that is done. Pass the staff's choice as a text, so that another choice isn't taken for
 * done.
 */
export const useOfferedOnce = (...offer: Offer) => useSafeRetry((_choice: string | void) => findDone(...offer))

/**
 * Sends an approval or a refusal, and tells the staff how it ended. If the answer got lost, or the backend refuses, and
 * the desk no longer offers the operation, a colleague may have decided otherwise. So the staff only hear that the order
 * has changed.
 */
export function useDecidedOnce(...offer: Offer) {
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
    if (isUnknown) Toast.info(t('orderManagement.order.changed'))
    else Toast.success(t(done))
  }
}
