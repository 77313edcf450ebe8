/*
 * Opens the checkout with sandbox data and checks what it shows for the goods of a shop, then what
 * reaches the placed order. The first table pairs kinds of goods with texts that have to be
 * visible. The second compares an order from the cart with one from an item's page. The last test
 * types notes, picks an invoice, changes the order and reads the placed orders back from the
 * sandbox.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {checkOut} from '@/testing/buying'
import {change, pass, press} from '@/testing/open-page'

test.each([
  {why: 'goods by weight show the price of the line and of a unit', skus: [113011], shown: ['单价: ¥6.80/两', '1两']},
  {
    why: 'goods from abroad show their tax',
    skus: [405031],
    input: {tradeType: 'cbe'},
    shown: ['税费 ¥11.65', '¥139.65'],
  },
  {
    why: 'a presale with a deposit shows both payments and their dates',
    skus: [107061],
    input: {preSellPayTypeDict: 'DEPOSIT_PAYMENT'},
    shown: ['商品定金¥100.00', '商品尾款¥1,609.10', /起可支付尾款/, /^订单需在.+前支付尾款$/, /预计最晚\d+天内发货/],
  },
  {
    why: 'a presale that is paid at once has no deposit',
    skus: [307081],
    input: {preSellPayTypeDict: 'FULL_PAYMENT'},
    shown: [/^合计: /],
  },
  {
    why: 'a paying member sees their price and that of others',
    skus: [105051],
    users: {90001: {member: {isPaid: true}}},
    shown: ['¥79.20', '¥88.00'],
  },
  {why: 'an order too small for riders says so', skus: [101051], shown: ['未满20元，仅支持到店自提']},
])('$why', async ({skus, input, users, shown}) => {
  await checkOut(skus, input, {before: (sandbox) => sandbox.setData({users})})
  // `getAllByText` throws if nothing matches, so a missing text fails here. A text may occur more
  // than once, and then the first match is the one that has to be visible.
  for (const text of shown) expect(screen.getAllByText(text)[0]).toBeVisible()
})

test.each([
  {way: 'from the cart', line: {cartLineId: 4101}, offers: ['9.9元换购', '满89元，可享2件换购，已选0件']},
  {way: 'from an item’s page', line: {}, offers: []},
])('an order $way offers these exchange purchases: $offers', async ({line, offers}) => {
  const thermometer = 107031
  const cart = [{id: 4101, shopSkuId: thermometer, skuQty: 1}]
  // The spread adds `cartLineId` 4101, the id of the cart entry above, in the first case. In the
  // second the line has no link to the cart, although the same goods are in it.
  const orderLineList = [{skuShopRelation: {id: thermometer}, tradeQty: 1, orderedQty: 1, ...line}]
  await checkOut([], {orderLineList}, {before: (sandbox) => sandbox.setData({users: {90001: {cart}}})})
  expect(screen.getByText('红外额温计')).toBeVisible()
  // A text with inserted values can have several children, so they are joined before the
  // comparison. The whole list is compared in order: a further offer fails the first case, and any
  // offer at all fails the second.
  expect(screen.queryAllByText(/换购/).map(({children}) => children.join(''))).toEqual(offers)
  expect(!!screen.queryByRole('button', {name: '购物车'})).toBe(offers.length > 0)
})

test('each shop’s note and invoice stay while the order changes, and go to that shop', async () => {
  const {sandbox} = await checkOut([101011, 201011], {}, {also: ['InvoiceList']})
  const notes = screen.getAllByLabelText('备注')
  await change(() => fireEvent.changeText(notes[0]!, '请按两次门铃'))
  await change(() => fireEvent.changeText(notes[1]!, '放门口'))
  await press(screen.getAllByText('开具发票')[1]!)
  await press(/望潮/)
  await pass(500)
  await press(screen.getByRole('switch', {name: '健康豆抵扣'}))
  // The button of the second shop was pressed, so exactly one shop may show an invoice after the
  // switch has changed the order.
  expect(screen.getAllByText(/^电子发票/)).toHaveLength(1)
  expect(screen.getByDisplayValue('请按两次门铃')).toBeVisible()
  await press('提交订单')
  const {orders} = await sandbox.getPlaced()
  // Shop 301 keeps the first note and has no invoice. Shop 302 gets the second note and title 602,
  // so a mix-up of the two shops would show in either column.
  expect(orders.map(({shopId, remark, invoice}) => [shopId, remark, invoice?.id])).toEqual([
    [301, '请按两次门铃', undefined],
    [302, '放门口', 602],
  ])
})
