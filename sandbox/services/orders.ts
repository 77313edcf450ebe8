import type {postApiTradeReverseBuyPage} from '@/api/trade/after-sales'
import type {postApiTradeOrderPage} from '@/api/trade/order'
import {page, type CallOf, type Service} from '../service'

const findOrders = ({user, body}: CallOf<typeof postApiTradeOrderPage>) =>
  page(
    user.orders.filter(({code}) => code.includes(body.fuzzyValue.value ?? '')),
    body,
  )

const findAfterSales = ({user, body}: CallOf<typeof postApiTradeReverseBuyPage>) => {
  const found = user.afterSales.filter(({code}) => code.includes(body.reverseTradeOrderCode ?? ''))
  return {reverseTradeOrderPaging: {...page(found, body), count: found.length}}
}

export const orders: Service = {
  'POST /api/trade/order/page': findOrders,
  'POST /api/trade/reverse/buy/page': findAfterSales,
}
