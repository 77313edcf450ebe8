import type {postApiTradeReverseBuyPage} from '@/api/trade/after-sales'
import type {postApiTradeOrderPage} from '@/api/trade/order'
import type {Data} from '../records'
import type {Order} from '../records/trade'
import {byId, page, type Call, type CallOf, type Service} from '../service'
import {isPaid} from '../trade/payments'

/** The latest first. */
function findOrders({data, user, body}: CallOf<typeof postApiTradeOrderPage>) {
  const own = Object.values(data.orders).filter(({userId}) => userId === user.profile.id)
  const found = own.filter(({code}) => code.includes(body.fuzzyValue.value ?? ''))
  const {total, data: rows} = page(found.toReversed(), body)
  return {total, data: rows.map((order) => orderRecord(data, order))}
}

/** What the app learns of an order so far: whether it is paid. */
const orderRecord = ({contracts}: Data, {id, code, contractId}: Order) => ({
  id,
  orderCode: code,
  payStatus: isPaid(contracts[contractId]) ? 'PAID' : 'UNPAID',
})

const findAfterSales = ({user, body}: CallOf<typeof postApiTradeReverseBuyPage>) => {
  const found = user.afterSales.filter(({code}) => code.includes(body.reverseTradeOrderCode ?? ''))
  return {reverseTradeOrderPaging: {...page(found, body), count: found.length}}
}

export const orders: Service = {
  'POST /api/trade/order/page': findOrders,
  'POST /api/trade/order/detail': ({data, body}: Call<{tradeOrderId: number}>) =>
    orderRecord(data, byId(data.orders, body.tradeOrderId)),
  'POST /api/trade/reverse/buy/page': findAfterSales,
}
