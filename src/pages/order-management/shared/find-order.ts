import {pick} from 'es-toolkit/object/pick'
import type {OmsOrderQuery} from '@/api/order-management/orders'
import {withOptionsOfNow} from '@/api/request'
import {useAnswer} from '@/hooks/use-answer'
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

/**
 * Where an order stood at the desk when a page about it was opened, and the code that finds it there. An after-sale has
 * the code of its order.
 */
export type DeskPlace = Partial<Pick<OmsOrderQuery, (typeof KEYS)[number]>>

/**
 * Until somebody has checked the goods of an order, it stands in 待复核 and in the tab of its next step. The check or the
 * step takes it out of one of them. For each operation, these are the tabs in which the order may still be then.
 */
const OTHER_TABS: Record<string, string[] | undefined> = {
  ORDER_REVIEW: ['WAIT_REVIEW'],
  VERIFY_PICK_UP_CODE: ['WAIT_PICK_UP'],
  CALL_DELIVERY_RIDER: ['WAIT_DELIVERY'],
  SELF_EMP: ['WAIT_DELIVERY'],
  TO_SELF_EMP: ['WAIT_NOTICE', 'WAITING'], // Not once the rider has fetched the goods.
  CALL_COURIER: ['WAIT_DELIVERY'],
  DELIVER: ['WAITING'],
  CANCEL_EXPRESS: ['WAITING'],
}

interface Wanted {
  id: DeskRecord['id']
  query: OmsOrderQuery
  /** The desk's operation for which the staff need the order. */
  operation?: string | undefined
}

export async function findOrder({id, query, operation = ''}: Wanted) {
  const search = withOptionsOfNow(searchDesk)
  const isInTwoTabs = query.tabType === 'WAIT_REVIEW' || operation === 'ORDER_REVIEW'
  const others = (isInTwoTabs && OTHER_TABS[operation]) || []
  const queries = [...new Set([query.tabType, ...others])].map((tabType) => ({...query, tabType}))
  // Not every backend finds an after-sale by the number of its order. Then all after-sales are looked through.
  if (query.queryParams) queries.push({...query, queryParams: undefined})
  for (const one of queries) {
    const order = await findOnPages(search, one, id)
    if (order) return order
  }
  return undefined
}

/** Ends at the latest with a page that has no new rows, because a backend may repeat its last page for ever. */
async function findOnPages(search: typeof searchDesk, query: OmsOrderQuery, id: DeskRecord['id']) {
  const found = new Map<string, DeskRecord>()
  for (let pageNo = 1; ; pageNo++) {
    const {data, total} = await search({...query, pageNo})
    const before = found.size
    for (const row of data) found.set(String(row.id), row)
    const order = found.get(String(id))
    if (order || found.size === before || found.size >= total) return order
  }
}

/** Undefined if a link has opened the page and doesn't tell the order and its place. */
export function wantedAt(id: Wanted['id'] | undefined, place: DeskPlace, operation?: string): Wanted | undefined {
  const {storeId, orderType, tabType, ...code} = pick(place, KEYS)
  if (!id || !storeId || !orderType || tabType === undefined) return undefined
  // A search for the number of an order also finds its after-sales.
  const found = tabType === 'REVERSE' ? {queryParams: code.fulfilmentOrderCode} : code
  return {id, query: {...found, storeId, orderType, tabType, pageSize: 100}, operation}
}

/** Asks for the order that the desk has opened a page for. Undefined if nobody knows which one a link has meant. */
export function useOrderFromDesk(id: Wanted['id'] | undefined, place: DeskPlace, operation?: string) {
  const wanted = wantedAt(id, place, operation)
  const answer = useAnswer(wanted ? findOrder : null, wanted!, {once: true})
  return wanted && answer
}

export type OrderFromDesk = ReturnType<typeof useOrderFromDesk>
