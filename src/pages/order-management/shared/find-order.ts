import {pick} from 'es-toolkit/object/pick'
import type {OmsOrderQuery} from '@/api/order-management/orders'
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

/** Where an order stood at the desk when a page about it was opened, and the code that finds it there. */
export type DeskPlace = Partial<Pick<OmsOrderQuery, (typeof KEYS)[number]>>

interface Wanted {
  id: DeskRecord['id']
  query: OmsOrderQuery
}

/** The search may also find other orders. */
export const findOrder = async ({id, query}: Wanted) => (await searchDesk(query))?.data.find((row) => row.id === id)

export type Place = DeskPlace & Pick<OmsOrderQuery, 'queryParams'>

/** Undefined if a link has opened the page and doesn't tell the order and its place. */
export function wantedAt(id: Wanted['id'] | undefined, place: Place): Wanted | undefined {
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
