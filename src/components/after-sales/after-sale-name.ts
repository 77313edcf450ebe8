import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {nameGoods} from '@/components/order/order-name'

/** Names an after-sale to its buyer by the first product and the count. */
export const afterSaleNameOf = ({reverseTradeOrderLineList: lines}: ReverseTradeOrder) =>
  nameGoods((lines ?? []).map((line) => ({...line, tradeQty: line.reverseQty ?? null})))
