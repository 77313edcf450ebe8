import {sumBy} from 'es-toolkit'
import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {mobiles, openPage} from '@/testing/open-page'
import {feesOf} from './fees'

const fen = (amount: TradeOrder['paidAmt'] | undefined) => Math.round(Number(amount ?? 0) * 100)

test('the price of the goods and the fees of each sample order add up to its total', async () => {
  const {sandbox} = await openPage('OrderDetail', {orderId: 700100}, {as: mobiles.shopper})
  const {orders} = await sandbox.getData()
  const own = Object.values(orders).filter(({userId}) => userId === 90001)
  expect(own.length).toBeGreaterThan(20)
  for (const {id: tradeOrderId, archivedAt} of own) {
    const order = (await postApiTradeOrderDetail({tradeOrderId, isArchived: !!archivedAt}))!
    const rows = sumBy(feesOf(order), ({amount, isDeduction}) => (isDeduction ? -1 : 1) * fen(amount))
    const isPresale = ['PENDING_DEPOSIT', 'PENDING_BALANCE'].includes(order.displayStatus!)
    if (isPresale) continue // The page shows no fees for these orders yet.
    const total = order.timeline?.paidTime ? order.paidAmt : order.needPayAmt
    expect({tradeOrderId, total: fen(order.displaySkuAmt) + rows}).toEqual({tradeOrderId, total: fen(total)})
  }
})
