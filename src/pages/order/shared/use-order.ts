import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {useAnswer} from '@/hooks/use-answer'

interface Wanted {
  tradeOrderId: number | undefined
  isArchived: boolean | undefined
}

const findOrder = async ({tradeOrderId, isArchived}: Wanted) =>
  tradeOrderId ? postApiTradeOrderDetail({tradeOrderId, isArchived}) : null

export const useOrder = (tradeOrderId: number | undefined, isArchived?: boolean) =>
  useAnswer(findOrder, {tradeOrderId, isArchived})

export const vouchersOf = ({tradeOrderLineList}: TradeOrder) =>
  tradeOrderLineList?.flatMap(({tradeOrderLineCoupon}) => tradeOrderLineCoupon ?? []) ?? []
