import {postApiTradeOrderPage} from '@/api/trade/order'
import type {OrderQuery, TradeOrder} from '@/api/trade/order'
import type {PagedResult} from '@/api/types'

/** An order in a list. It may come into sight long after it was asked for, so it knows when it closes. */
export interface ListedOrder extends TradeOrder {
  closesAt?: number
}

/** The buyer's orders, page by page, for lists that show them as cards. */
export async function getListedOrders(query: OrderQuery): Promise<PagedResult<ListedOrder>> {
  const {data, total} = (await postApiTradeOrderPage(query)) ?? {data: [], total: 0}
  const now = Date.now()
  const withEnd = (order: TradeOrder) => {
    const {payDeadlineMillis: left} = order
    return left ? {...order, closesAt: now + left} : order
  }
  return {data: data?.map(withEnd) ?? [], total}
}
