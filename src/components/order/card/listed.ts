import {postApiTradeOrderPage} from '@/api/trade/order'
import type {OrderQuery, TradeOrder} from '@/api/trade/order'
import type {PagedResult} from '@/api/types'

/** `closesAt` is a time, not a countdown, because a card may be drawn long after the answer came. */
export interface ListedOrder extends TradeOrder {
  closesAt?: number
}

export async function getListedOrders(query: OrderQuery): Promise<PagedResult<ListedOrder>> {
  const {data, total} = (await postApiTradeOrderPage(query)) ?? {data: [], total: 0}
  const now = Date.now()
  const withEnd = (order: TradeOrder) => {
    const {payDeadlineMillis: left} = order
    return left ? {...order, closesAt: now + left} : order
  }
  return {data: data?.map(withEnd) ?? [], total}
}
