import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {nameOf, packOf} from '@/components/order/line/facts'
import {useAnswer} from '@/hooks/use-answer'

interface Wanted {
  tradeOrderId: number | undefined
  isArchived: boolean | undefined
}

const findOrder = async ({tradeOrderId, isArchived}: Wanted) =>
  tradeOrderId ? postApiTradeOrderDetail({tradeOrderId, isArchived}) : null

// The order may have been paid or cancelled on another phone.
export const useOrder = (tradeOrderId: number | undefined, isArchived?: boolean) =>
  useAnswer(findOrder, {tradeOrderId, isArchived}, {isLive: true})

/** `kind` is the `businessType` of the product that was bought as a code, and `product` its name and pack. */
export const vouchersOf = ({tradeOrderLineList}: TradeOrder) =>
  tradeOrderLineList?.flatMap((line) => {
    const about = {kind: line.shopSku?.businessType, product: `${nameOf(line)} ${packOf(line) ?? ''}`.trim()}
    return line.tradeOrderLineCoupon?.map((voucher) => ({...voucher, ...about})) ?? []
  }) ?? []
