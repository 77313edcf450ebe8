import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {useAnswer} from '@/hooks/use-answer'
import {useReturnToApp} from '@/hooks/use-return-to-app'

interface Wanted {
  tradeOrderId: number | undefined
  isArchived: boolean | undefined
}

const findOrder = async ({tradeOrderId, isArchived}: Wanted) =>
  tradeOrderId ? postApiTradeOrderDetail({tradeOrderId, isArchived}) : null

export function useOrder(tradeOrderId: number | undefined, isArchived?: boolean) {
  const answer = useAnswer(findOrder, {tradeOrderId, isArchived})
  useReturnToApp(answer.refetch) // The order may have been paid or cancelled on another phone.
  return answer
}

export const vouchersOf = ({tradeOrderLineList}: TradeOrder) =>
  tradeOrderLineList?.flatMap(({tradeOrderLineCoupon}) => tradeOrderLineCoupon ?? []) ?? []
