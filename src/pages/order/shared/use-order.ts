import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {useAnswer} from '@/hooks/use-answer'

/** Nothing, for an address without the order's number. */
const findOrder = async (tradeOrderId: number | undefined) =>
  tradeOrderId ? postApiTradeOrderDetail({tradeOrderId}) : null

/** An order, asked for anew on each return to the page. */
export const useOrder = (orderId: number | undefined) => useAnswer(findOrder, orderId)

/** The codes that its buyer has got with it. */
export const vouchersOf = ({tradeOrderLineList}: TradeOrder) =>
  tradeOrderLineList?.flatMap(({tradeOrderLineCoupon}) => tradeOrderLineCoupon ?? []) ?? []
