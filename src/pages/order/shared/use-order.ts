import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {useAnswer} from '@/hooks/use-answer'

interface Wanted {
  tradeOrderId: number | undefined
  isArchived: boolean | undefined
}

/** Nothing, for an address without the order's number. */
const findOrder = async ({tradeOrderId, isArchived}: Wanted) =>
  tradeOrderId ? postApiTradeOrderDetail({tradeOrderId, isArchived}) : null

/** An order, asked for anew on each return to the page. */
export const useOrder = (tradeOrderId: number | undefined, isArchived?: boolean) =>
  useAnswer(findOrder, {tradeOrderId, isArchived})

/** The codes that its buyer has got with it. */
export const vouchersOf = ({tradeOrderLineList}: TradeOrder) =>
  tradeOrderLineList?.flatMap(({tradeOrderLineCoupon}) => tradeOrderLineCoupon ?? []) ?? []
