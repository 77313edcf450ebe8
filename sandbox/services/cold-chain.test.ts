/** @jest-environment node */
import {createSandbox} from '..'
import {mobiles} from '../sample/accounts'
import {visitor} from '../visitor'

const ORDER = 701_300

/** The shopper's order is at the door: a cold box that holds two packs. */
async function openDoor() {
  // The box exists in a sandbox made for this call, so a test can change the order without
  // affecting another.
  const ask = visitor(createSandbox())
  await ask('POST /sandbox/sign-in', {mobile: mobiles.shopper})
  const data = async () => JSON.parse((await ask('GET /sandbox/data')).text)
  // The line is read first and spread back in the next request, so that its quantity is the one
  // field that differs.
  const [line] = (await data()).orders[ORDER].lines
  await ask('POST /sandbox/data', {orders: {[ORDER]: {lines: [{...line, quantity: 2}]}}})
  // The body is spread last, so a test can ask about another order by passing its own
  // tradeOrderId.
  const post = (path: string, body: object) => ask(`POST /api/trade/${path}`, {tradeOrderId: ORDER, ...body})
  // Asks for a refund of reverseQty packs of the order's first line, the step that the app takes
  // before it reports a refusal.
  const claim = async (reverseQty: number) => {
    const reverseTradeOrderLineList = [{tradeOrderLineId: line.id, reverseQty}]
    const order = {tradeOrderId: ORDER, reverseTradeOrderType: 'SALE_REFUND', reverseTradeOrderLineList}
    const baseDataInfo = {remarkList: [{remark: '箱子有破损'}]}
    return post('reverse/buyer/apply', {reverseTradeOrder: {...order, reverseReason: 'OTHER', baseDataInfo}})
  }
  // Reads the data afresh and gives the stock as the change since openDoor finished, so 1 means
  // that one pack came back.
  const outcome = async () => {
    const {orders, shopSkus} = await data()
    const {steps, cancelledAt} = orders[ORDER]
    return {stage: steps.at(-1).stage, isCancelled: !!cancelledAt, stock: shopSkus[line.shopSkuId].stock - stock}
  }
  // The starting stock has to be read before a test acts. The outcome function above closes over
  // this constant, which works because it runs only after openDoor has returned.
  const {stock} = (await data()).shopSkus[line.shopSkuId]
  return {ask, post, claim, outcome}
}

// With two packs, refusing one leaves one that is received, so the order ends as COMPLETE.
// Refusing both leaves nothing to sign for, and the order ends cancelled with both packs back in
// stock.
test.each([
  {
    rejectType: '2',
    refused: 1,
    end: {stage: 'COMPLETE', isCancelled: false, stock: 1},
    why: 'the buyer keeps the rest',
  },
  {rejectType: '1', refused: 2, end: {stage: 'DELIVERING', isCancelled: true, stock: 2}, why: 'the whole order'},
])('goods that the buyer refuses at the door go back to the store: $why', async ({rejectType, refused, end}) => {
  const {ask, post, claim, outcome} = await openDoor()
  // A refusal with no open after-sale behind it has to fail, which is why the same request is sent
  // again after the claim.
  expect(await post('order/coldChain/reject', {rejectType})).toMatchObject({success: false})
  expect(await claim(refused)).toMatchObject({success: true})
  expect(await post('order/coldChain/sign', {})).toMatchObject({success: false})
  expect(await post('order/coldChain/reject', {rejectType})).toMatchObject({success: true})
  await ask('POST /sandbox/clock', {seconds: 60})
  expect(await outcome()).toEqual(end)
})

test('goods that the buyer has accepted can’t be given back', async () => {
  const {post, claim} = await openDoor()
  expect(await post('order/coldChain/sign', {})).toMatchObject({success: true})
  expect(await claim(1)).toMatchObject({success: false})
})

test('only a cold delivery that has arrived has a receipt', async () => {
  const {post} = await openDoor()
  expect((await post('order/coldChain/detail', {})).data).toMatchObject({
    boxNumber: 'LL-0300',
    transportStatus: 'Delivering',
  })
  // An order that isn't a cold delivery answers with null data.
  expect((await post('order/coldChain/detail', {tradeOrderId: 701_200})).data).toBeNull()
})
