import {postApiTradeOrderPage} from '@/api/trade/order'
import type {OrderQuery, TradeOrder} from '@/api/trade/order'
import {mapRows} from '@/hooks/use-pagination/pages'

/** `closesAt` is a time, not a countdown, because a card may be drawn long after the answer came. */
export interface ListedOrder extends TradeOrder {
  closesAt?: number
}

export async function getListedOrders(query: OrderQuery) {
  const answer = await postApiTradeOrderPage(query)
  const now = Date.now()
  return mapRows(answer, (order: TradeOrder): ListedOrder => {
    const left = order.payDeadlineMillis ?? 0
    // Some backends close an order late. Until then a countdown would end at once, and load the list again and again.
    return left > 0 ? {...order, closesAt: now + left} : order
  })
}
