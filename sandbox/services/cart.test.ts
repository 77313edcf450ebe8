/** @jest-environment node */
import {visitor} from '../visitor'

const add = 'POST /api/trade/cart/batch-add-v1'

// The quantity 0.0001 gets the same message as a negative one, not the message about whole pieces
// that 0.5 gets.
test.each([
  {shopSkuId: 101061, skuQty: 1, message: '库存不足，看看其他商品吧'},
  {shopSkuId: 101081, skuQty: 1, message: '商品已下架'},
  {shopSkuId: 107013, skuQty: 1, message: '商品已下架'},
  {shopSkuId: 115031, skuQty: 1, message: '赠品不能单独购买'},
  {shopSkuId: 112061, skuQty: 4, message: '该商品限购3件'},
  {shopSkuId: 101021, skuQty: -1, message: '请选择购买数量'},
  {shopSkuId: 101021, skuQty: 0.5, message: '购买数量须为1件的整数倍'},
  {shopSkuId: 101021, skuQty: 0.0001, message: '请选择购买数量'},
])('the cart refuses $skuQty of $shopSkuId, and all lines of the same request', async ({message, ...line}) => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  expect(await ask(add, [{shopSkuId: 101011, skuQty: 1}, line])).toMatchObject({success: false, message})
  // The first line of the request could be bought, so a count that is still 2 shows that it wasn't
  // kept either.
  expect(await ask('POST /api/trade/cart/count')).toMatchObject({data: 2})
})

test.each([
  {why: 'a quantity that is a text to the existing line', shopSkuId: 101021, added: ['2'], inCart: 4},
  {why: 'decimal quantities exactly', shopSkuId: 113011, added: [0.1, 0.2, 0.7], inCart: 1},
  {why: 'at least the smallest quantity that is sold', shopSkuId: 110081, added: [1], inCart: 2},
])('the cart adds $why', async ({shopSkuId, added, inCart}) => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  // The step of 0.1 lets the second case add parts of a unit.
  await ask('POST /sandbox/data', {products: {1301: {adjustStep: 0.1}}})
  const lines = added.map((skuQty) => ({shopSkuId, skuQty}))
  expect(await ask(add, lines)).toMatchObject({data: inCart})
})

// The limit of 5 pieces is inclusive: 5 pass and 6 don't. The visitor isn't signed in, so the
// check has to work without a user.
test.each([
  {generalCode: 'SG1022', number: 5, flag: /^GREEN/},
  {generalCode: 'SG1022', number: 6, flag: /^LIMIT_REACHED:.*5件/},
  {generalCode: 'SG1071', number: 1, flag: /^YELLOW/},
])('the purchase check answers $flag to $number of $generalCode', async ({flag, ...asked}) => {
  const {data} = await visitor()('POST /api/trade/order/queryQualityLimit', asked)
  expect(data.qualityLimitFlag).toMatch(flag)
})
