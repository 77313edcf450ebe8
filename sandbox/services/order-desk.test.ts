/** @jest-environment node */
import type {OmsOrder} from '@/api/order-management/orders'
import {mobiles} from '../sample/accounts'
import {visitor} from '../visitor'

/**
 * Without a number, the visitor is an employee. A refused search has no data, so search then gives
 * undefined and not an empty list.
 */
async function signIn(mobile = mobiles.employee) {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile})
  const search = async (orderType: string, tabType: string, storeId = 301, pageSize = 50): Promise<OmsOrder[]> =>
    (await ask('POST /api/order/search', {storeId, orderType, tabType, pageSize})).data?.data
  return {ask, search}
}

/**
 * Paper prescriptions have no tabs, so an empty text stands for their whole list.
 */
const tabs = {
  PICK_UP: ['WAIT_AUDIT', 'WAIT_PICK_UP', 'WAIT_REVIEW', 'REVERSE'],
  FLASH: ['WAIT_AUDIT', 'WAIT_DELIVERY', 'WAIT_NOTICE', 'WAIT_REVIEW', 'WAITING', 'OUTBOUND', 'DELIVERY_ERROR', 'URGE'],
  EXPRESS: ['WAIT_AUDIT', 'WAIT_DELIVERY', 'WAITING', 'SEND_DELIVERY', 'WAIT_REVIEW', 'DELIVERY_ERROR', 'REVERSE'],
  OFFLINE: [''],
}

test('every tab of the desk has orders, as many as its count says', async () => {
  const {ask, search} = await signIn()
  for (const [type, keys] of Object.entries(tabs)) {
    // The parcels are looked for at another store than the rest.
    const storeId = type === 'EXPRESS' ? 303 : 301
    const counts = (await ask('POST /api/order/queryTabNumber', {storeId})).data
    // The answer has one map for each type, and that map also holds a total under the type's own
    // name. This key is what identifies it.
    const ofType = Object.values(counts).find((map) => type in (map as object)) as Record<string, number>
    for (const tab of keys) {
      const rows = await search(type, tab, storeId)
      // Type and tab are part of the comparison so that a failure names the tab that is empty.
      expect([type, tab, rows.length > 0]).toEqual([type, tab, true])
      // For the paper prescriptions the empty tab falls back to the total. A search gives at most
      // 50 rows, so this comparison holds for tabs up to that size.
      expect(ofType[tab || type]).toBe(rows.length)
      // The rows of REVERSE are claims and not orders, and they may have nothing left to do.
      if (tab !== 'REVERSE') expect(rows.every(({operationList}) => operationList?.length)).toBe(true)
    }
  }
})

test('a shopper can neither see nor handle the orders of a store', async () => {
  const {ask} = await signIn(mobiles.shopper)
  // Having no stores is not an error here: the list is just empty.
  expect((await ask('POST /api/mobile/common/queryUserStore', {})).data).toEqual([])
  expect(await ask('POST /api/order/queryTabNumber', {storeId: 301})).toMatchObject({success: false})
  // The store is checked before the code, so the answer says that the store is forbidden and not
  // that the code is wrong.
  expect(await ask('POST /api/order/verifyPickupCode', {fulfilmentOrderId: 740300, pickupCode: '1'})).toMatchObject({
    code: 'oms.store.forbidden',
  })
})

test('a pick-up code works only once', async () => {
  const {ask, search} = await signIn()
  const [order] = await search('PICK_UP', 'WAIT_PICK_UP')
  const verify = (pickupCode: string) =>
    ask('POST /api/order/verifyPickupCode', {fulfilmentOrderId: order.id, pickupCode})
  // The refusal of a wrong code contains the right one, which is how the test learns it.
  const {message} = await verify('000000')
  const code = message.match(/\d{6}/)[0]
  expect(await verify(code)).toMatchObject({success: true})
  // The order is complete by now and no longer offers this step, so the request fails before the
  // code is compared.
  expect(await verify(code)).toMatchObject({code: 'oms.order.changed'})
})

test('every piece of an order must be checked, and a trace code can be sold only once', async () => {
  const {ask, search} = await signIn()
  const [order] = await search('PICK_UP', 'WAIT_REVIEW')
  const info = (await ask('POST /api/order/get/reviewInfo', {fulfilmentOrderCode: order.id})).data
  expect(info.thingsToCharge).toHaveLength(3)
  // Each start is filled up with zeros to 20 digits, so the three codes have the right length and
  // still differ.
  const traceCodes = ['81', '82', '83'].map((start) => start.padEnd(20, '0'))
  const things = traceCodes.map((traceCode) => ({traceCode, lotIdModel: {lotId: 'A12'}}))
  const review = (thingsToCharge: object[], allotOrderId = info.allotOrderId) =>
    ask('POST /api/order/review', {allotOrderId, thingsToCharge})
  // Two of three pieces are not enough. The refusal must leave the order as it was, since the full
  // list is accepted right after it.
  expect(await review(things.slice(1))).toMatchObject({success: false})
  expect((await review(things)).data).toEqual({isSuccess: true})
  expect((await search('PICK_UP', 'WAIT_PICK_UP')).map(({id}) => id)).toContain(order.id)

  const [other] = await search('FLASH', 'WAIT_REVIEW')
  // The request itself succeeds here, and the used trace code is reported inside its data. A
  // missing piece, in contrast, makes the request fail.
  expect((await review([things[0]], other.id)).data).toEqual({
    isSuccess: false,
    errorMsg: `${traceCodes[0]}:该追溯码已销售`,
  })
})

test('the store can’t refund more than was sold, needn’t pack what it has refunded, and the buyer sees it', async () => {
  const {ask, search} = await signIn()
  // The order is searched for again at each call, so that the lines after the refund can be
  // compared with those before it.
  const findOrder = async (id: number) => (await search('FLASH', 'WAIT_DELIVERY')).find((order) => order.id === id)!
  const order = await findOrder(740600) // This order has two kinds of goods.
  const ids = {fulfilmentOrderId: order.id}
  const [line] = (await ask('POST /api/order/getPartRefund', ids)).data.fulfilmentOrderLineBOList
  const refund = (refundNum: number) =>
    ask('POST /api/order/partRefund', {
      ...ids,
      partRefundLineTOList: [{fulfillmentLineId: line.id, refundNum}],
      applyType: 'ONLY_REFUND_NOT_SHIP',
      isRefundShipAmt: false,
    })
  // One piece more than the line holds is refused, and the valid refund below starts from the
  // unchanged quantity.
  expect(await refund(line.dealQty + 1)).toMatchObject({code: 'reverse.quantity.exceeded'})
  expect(await refund(1)).toMatchObject({success: true})
  const {fulfilmentOrderLineBOList: packed} = await findOrder(740600)
  // Refunding one piece uses up the first line, so it disappears from what is to be packed and the
  // other lines stay as they were.
  expect(packed).toEqual(order.fulfilmentOrderLineBOList!.slice(1))
  // The same visitor changes from the employee to the buyer, so the claim is now read from the
  // other side.
  await ask('POST /sandbox/sign-in', {mobile: mobiles.buyer})
  const {reverseTradeOrderPaging: found} = (await ask('POST /api/trade/reverse/buy/page', {pageSize: 20})).data
  expect(found.data.find((claim: {tradeOrderId: number}) => claim.tradeOrderId === order.id)).toMatchObject({
    reverseTradeOrderStatus: 'REFUND_DONE',
  })
})

test('the store can’t refund a part of an order that a medical insurance has paid', async () => {
  const {ask, search} = await signIn()
  const payments = [{id: 1, channel: 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY', amount: 100, status: 'PAY_SUCCESS'}]
  // The payment is put on the contract and not on the order, so the desk has to look there to find
  // the insurance.
  await ask('POST /sandbox/data', {contracts: {740699: {payments}}})
  const order = (await search('FLASH', 'WAIT_DELIVERY')).find(({id}) => id === 740600)!
  // Cancelling the whole order is still offered; it is just the partial refund that is gone.
  expect(order.operationList).toContain('CANCEL_FULFILMENT')
  expect(order.operationList).not.toContain('PART_REFUND')
  const partRefundLineTOList = [{fulfillmentLineId: order.fulfilmentOrderLineBOList![0]!.id, refundNum: 1}]
  const refund = {fulfilmentOrderId: order.id, partRefundLineTOList, applyType: 'RETURN', isRefundShipAmt: false}
  // The request is sent although the operation is not offered, to show that the service refuses it
  // too.
  expect(await ask('POST /api/order/partRefund', refund)).toMatchObject({code: 'oms.order.changed'})
})

const sender = {senderName: '阿桐', senderMobile: '13800000000', senderAddress: '滨江路'}

// In each case, from and to are tabs of the desk, and steps are the last parts of the request
// paths with their bodies, in the order in which they are sent. A step without a body sends just
// the id of the order.
test.each([
  {
    way: 'a courier',
    type: 'EXPRESS',
    from: 'WAIT_DELIVERY',
    steps: [
      ['callCourier', {callType: 'CUSTOM', carrierId: 8082, expressOrderCode: 'YX1', ...sender}],
      ['expressDeliver'],
    ],
    to: 'SEND_DELIVERY',
  },
  {
    way: 'the store itself',
    type: 'FLASH',
    from: 'WAIT_DELIVERY',
    steps: [['selfDelivery', {expressDriverName: '阿桐', expressDriverPhone: '13800000000'}]],
    to: 'OUTBOUND',
  },
  {
    way: 'another rider',
    type: 'FLASH',
    from: 'DELIVERY_ERROR',
    steps: [['callDeliveryRider', {callType: 'BY_RULE'}]],
    to: 'WAIT_NOTICE',
  },
])('$way can deliver an order', async ({type, from, steps, to}) => {
  const {ask, search} = await signIn()
  const storeId = type === 'EXPRESS' ? 303 : 301
  const [{id}] = await search(type, from, storeId)
  // The desk knows a parcel by allotOrderId and a flash order by fulfilmentOrderId.
  const ids = type === 'EXPRESS' ? {allotOrderId: id} : {fulfilmentOrderId: id}
  // The steps run one after another because a later one may need the earlier: a parcel is handed
  // over after its courier has been called.
  for (const [operation, body] of steps as [string, object?][]) {
    expect(await ask(`POST /api/order/${operation}`, {...ids, ...body})).toMatchObject({success: true})
  }
  // The id was taken before the steps, so this finds the same order in its new tab.
  expect((await search(type, to, storeId)).map((row) => row.id)).toContain(id)
})
