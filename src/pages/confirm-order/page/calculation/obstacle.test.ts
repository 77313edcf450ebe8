/*
 * Checks when an order counts as refused, then goes through the checkout with goods that are out
 * of stock, to see what the smaller order keeps and what the buyer is told.
 */
import {screen} from '@testing-library/react-native'
import {checkOut} from '@/testing/buying'
import {mobiles, openPage, pass, press} from '@/testing/open-page'
import {isRefused} from './obstacle'

// A `canBuy` of true or false decides by itself. If it is null or missing, a reason is enough for
// a refusal.
test.each([
  [{canBuy: true, reason: '欢迎选购'}, false],
  [{canBuy: false}, true],
  [{reason: '库存不足'}, true],
  [{canBuy: null, reason: '库存不足'}, true],
  [{canBuy: null}, false],
  [null, false],
])('an order with %j is refused: %s', (buyCanBuyTO, refused) => expect(isRefused({buyCanBuyTO})).toBe(refused))

const [thermometer, plaster, ointment] = [107031, 101041, 103011]
const lineOf = (id: number, tradeQty = 1, more = {}) => ({
  skuShopRelation: {id},
  tradeQty,
  orderedQty: tradeQty,
  ...more,
})

// The lines ask for 3 plasters to buy and 1 in exchange. The purchase is served first, although
// the exchange comes earlier in the list: a stock of 3 leaves nothing for the exchange, and a
// stock of 2 also cuts the purchase to 2.
test.each([
  {stock: 100, ordered: ['3 NORMAL', '1 EXCHANGE']},
  {stock: 3, ordered: ['3 NORMAL']},
  {stock: 2, ordered: ['2 NORMAL']},
])('of goods that are bought and exchanged, with $stock in stock, a smaller order keeps $ordered', async (row) => {
  const exchange = {itemBusinessTypeDict: 'EXCHANGE', chosenShopBenefit: {linkId: 814}}
  const orderLineList = [lineOf(thermometer), lineOf(plaster, 1, exchange), lineOf(plaster, 3), lineOf(ointment)]
  // The ointment has no stock in any row, so there is something to leave out even when 100
  // plasters are there.
  const {sandbox} = await checkOut(
    [],
    {orderLineList},
    {before: ({setData}) => setData({shopSkus: {[plaster]: {stock: row.stock}, [ointment]: {stock: 0}}})},
  )
  await press('继续购买')
  await press('提交订单')
  const {lines} = (await sandbox.getPlaced()).orders[0]!
  const ofPlaster = lines.filter(({shopSkuId}) => shopSkuId === plaster)
  expect(ofPlaster.map(({quantity, type}) => `${quantity} ${type}`)).toEqual(row.ordered)
})

test.each([
  {what: 'a medicine of the prescription', shopSkuId: 108021, isTold: true},
  {what: 'something else', shopSkuId: 107021, isTold: false},
])('a buyer who can’t have $what reads that the prescription is good for one order: $isTold', async (row) => {
  await openPage(
    'PrescriptionList',
    {},
    {
      as: mobiles.shopper,
      also: ['PreOrder'],
      async before(sandbox) {
        const demand = (await sandbox.getData()).users[90001]!.demands.find(({id}) => id === 50002)!
        // Both rows put their SKU on the second line and leave it without stock, so only the goods
        // differ.
        const lines = [demand.lines[0]!, {id: 2, shopSkuId: row.shopSkuId, quantity: 1}]
        const shopSkus = {[row.shopSkuId]: {stock: 0}}
        await sandbox.setData({shopSkus, users: {90001: {demands: [{...demand, lines}]}}})
      },
    },
  )
  await press('立即购买')
  await pass(500)
  // Must come before the next check: without the button on the screen, a missing text would prove
  // nothing.
  expect(screen.getByText('继续购买')).toBeOnTheScreen()
  expect(!!screen.queryByText(/处方只能下单一次/)).toBe(row.isTold)
})
