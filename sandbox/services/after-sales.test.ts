/** @jest-environment node */
import {visitor} from '../visitor'

test('an exchange brings the same pack, or another that costs no more today, but no money', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  const orderId = 701800
  const {tradeOrderLineList: lines} = (await ask('POST /api/trade/order/detail', {tradeOrderId: orderId})).data
  const {id: orderLineId} = lines.find(({shopSku}: {shopSku: {id: number}}) => shopSku.id === 109022)
  // No quantity is given, so the calculation takes all that can still be claimed of the line.
  const claim = {
    tradeOrderId: orderId,
    reverseTradeOrderType: 'SALE_EXCHANGE',
    reverseTradeOrderLineList: [{tradeOrderLineId: orderLineId}],
  }
  const {reverseTradeOrder} = (await ask('POST /api/trade/reverse/buyer/render', {reverseTradeOrder: claim})).data
  expect(reverseTradeOrder.availableRefundAmt).toBe(0)

  const offered = async () => {
    const line = {id: reverseTradeOrder.id, orderId, orderLineId}
    const {shopSkuList} = (await ask('POST /api/trade/reverse/buy/select-item', line)).data
    return shopSkuList.map(({id}: {id: number}) => id)
  }
  // At the sample prices both packs qualify: the bought one, and another that costs no more.
  expect(await offered()).toEqual([109021, 109022])
  // Lowers today's price of the bought pack below that of 109021. The other pack drops out, but
  // the same pack is still offered, as it needs no comparison.
  await ask('POST /sandbox/data', {shopSkus: {109022: {price: 90_00}}})
  expect(await offered()).toEqual([109022])
})
