/** @jest-environment node */
import {sampleData} from '../sample'
import {mobiles} from '../sample/accounts'
import {statusOfDemand} from '../trade/demands'
import {checkoutRequest, orderFrom, visitor} from '../visitor'

/**
 * Complete health information, as an inquiry needs it. A test below empties one field to provoke a
 * refusal.
 */
const patientInfo = {
  name: '林小满',
  id_no: '310101199205201224',
  mobile: mobiles.shopper,
  liver_function: '0',
  renal_function: '0',
  special: '无',
  allergy: '无',
  pre_medical: '无',
  family_medical: '无',
  diseases_names: ['痛风'],
}
/**
 * An inquiry for one piece of a medicine, with the address to which the doctor's page leads back.
 */
const inquiry = (shopSkuId: number) => ({
  purchaseOrder: {purchaseOrderLineList: [{shopSkuId, purchaseQty: 1}], baseData: {patientInfo}},
  backUrl: 'navigateto://buyer/prescription-list',
})

async function begin() {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile: mobiles.shopper})
  // Fetches the latest demand anew at each call, so the tests can watch its status change with the
  // clock.
  const last = async () => (await ask('POST /api/item/purchase/last/info', {type: 1})).data.purchaseOrder
  return {ask, last}
}

// The status in "at" is expected right after the answer, the one in "becomes" twenty seconds
// later. Only a declined demand is final at once, the others wait for an audit first.
test.each([
  {answer: 'prescribe', at: 'WAITING_AUDIT', becomes: 'WAITING_ORDER'},
  {answer: 'doubt', at: 'WAITING_AUDIT', becomes: 'AUDIT_REJECT'},
  {answer: 'decline', at: 'CLOSE', becomes: 'CLOSE'},
])('after the doctor’s answer "$answer", the demand becomes $becomes', async ({answer, at, becomes}) => {
  const {ask, last} = await begin()
  const {link} = (await ask('POST /api/item/purchase/inquiries', inquiry(108021))).data
  // The link is a full address, but the visitor takes only a path.
  const page = new URL(link).pathname
  expect(await last()).toMatchObject({status: 'WAITING_SYC', baseData: {patientInfo}})
  expect((await ask(`GET ${page}`)).text).toContain(`value="${answer}"`)

  // Answers the way a browser submits the page's form.
  const say = (what: string) =>
    ask(`POST ${page}`, `answer=${what}`, {'content-type': 'application/x-www-form-urlencoded'})
  await say(answer)
  await say('prescribe') // The doctor's first answer stays.
  expect((await last()).status).toBe(at)
  const {text} = await ask(`GET ${page}`)
  // Once answered, the page offers no more buttons, only the way back to the app.
  expect(text).not.toContain('<button')
  expect(text).toContain('navigateto://buyer/prescription-list')

  // Long enough for the audit to finish.
  await ask('POST /sandbox/clock', {seconds: 20})
  expect((await last()).status).toBe(becomes)
})

test('the doctor’s page opens without a login, but nobody finds it by counting', async () => {
  const {ask, last} = await begin()
  const {link} = (await ask('POST /api/item/purchase/inquiries', inquiry(108021))).data
  const {id} = await last()
  // A second visitor who never signs in, yet the link shows the patient's name.
  const guest = visitor()
  expect((await guest(`GET ${new URL(link).pathname}`)).text).toContain(patientInfo.name)
  for (const anybody of [guest, ask]) {
    // The page's address isn't built from the demand's id, so guessing ids finds nothing, not even
    // for the patient's own account.
    expect(await anybody(`GET /sandbox/web/doctor/${id}`)).toMatchObject({status: 404})
  }
})

test('the backend fetches a prescription’s picture only for the patient’s account, and nothing else', async () => {
  const {ask} = await begin()
  const {purchaseOrder} = (await ask('POST /api/item/purchase/detail', {purchaseOrderId: 50007})).data
  const fetchPicture = async (url: string) => {
    // The status and the success flag are compared together, because a refused picture still
    // answers with 200. Only a missing login changes the status.
    const {status, success} = await ask(`GET /api/image/getImageBase64?url=${url}`)
    return [status, success]
  }
  // Takes out the picture's own address, which the listed link carries in its url parameter.
  const address = purchaseOrder.baseData.preScImageListByObs[0].split('url=')[1]
  expect(await fetchPicture(address)).toEqual([200, true])
  // This is a picture too, but not one of a prescription, so it is refused even for a signed-in
  // user.
  expect(await fetchPicture('/sandbox/pictures/avatar/1.svg')).toEqual([200, false])
  // Another account asks for the same address and is refused, then a visitor who has signed out.
  await ask('POST /sandbox/sign-in', {mobile: mobiles.buyer})
  expect(await fetchPicture(address)).toEqual([200, false])
  await ask('DELETE /sandbox/sign-in')
  expect(await fetchPicture(address)).toEqual([401, false])
})

test('a new inquiry closes the one that waits for a doctor, if patient and medicine are the same', async () => {
  const {ask} = await begin()
  // The third inquiry repeats the first. The second asks for another medicine, so it must not be
  // closed.
  for (const medicine of [108021, 108011, 108021]) await ask('POST /api/item/purchase/inquiries', inquiry(medicine))
  const {paging} = (await ask('POST /api/item/purchase/page', {tagFlag: '100', pageNo: 1, pageSize: 3})).data
  // The newest demand comes first, so the closed one at the end is the first inquiry.
  expect(paging.data).toMatchObject([{status: 'WAITING_SYC'}, {status: 'WAITING_SYC'}, {status: 'CLOSE'}])
})

test('an inquiry needs a prescription medicine and the patient’s whole health information', async () => {
  const {ask} = await begin()
  const asked = 'POST /api/item/purchase/inquiries'
  // This product isn't a prescription medicine.
  expect(await ask(asked, inquiry(101011))).toMatchObject({success: false})
  const {purchaseOrder, ...rest} = inquiry(108021)
  // Only the allergy field is emptied, so nothing else can cause the refusal.
  const baseData = {patientInfo: {...patientInfo, allergy: ''}}
  expect(await ask(asked, {...rest, purchaseOrder: {...purchaseOrder, baseData}})).toMatchObject({success: false})
})

test.each([
  {disease: 'SG115', medicine: '左氧氟沙星滴眼液', usagem: '滴眼'},
  {disease: 'SG107', medicine: '苯磺酸氨氯地平片', usagem: '口服'}, // No medicine is known to treat this one.
])('without a wish, the doctor prescribes $medicine for the disease $disease', async ({disease, medicine, usagem}) => {
  const {ask, last} = await begin()
  const baseData = {patientInfo: {...patientInfo, diseases_codes: [disease]}}
  // The order with the id 0 is replaced by one without lines, so no medicine is asked for and the
  // doctor has to choose by the disease.
  await ask('POST /api/item/purchase/inquiries', {
    ...inquiry(0),
    purchaseOrder: {purchaseOrderLineList: [], baseData},
  })
  expect((await last()).purchaseOrderLineList).toMatchObject([{lineBaseData: {shopSku: {skuName: medicine}, usagem}}])
})

test('a prescription is good for one order, unless that is never paid, and for no more than was prescribed', async () => {
  const {ask} = await begin()
  // Goes through the checkout as the app does, first rendering and then creating the order, and
  // tells whether the purchase was allowed. Without a demandId no prescription is attached.
  const order = async (quantity: number, demandId?: number) => {
    const {data} = await ask('POST /api/trade/order/render', {
      ...checkoutRequest,
      renderTradeOrderLineReqVO: [{shopSkuId: 108011, tradeQty: quantity, orderedQty: quantity}],
      ...(demandId && {shopAndPurchaseMap: {301: demandId}}),
    })
    const answer = await ask('POST /api/trade/order/create', orderFrom(data))
    return !!answer.data?.buyCanBuyTO?.canBuy
  }
  // The orders run in sequence. The first has no prescription, the second wants 3 pieces, which is
  // too many, and the third takes 2 and succeeds. The fourth fails because the prescription is in
  // use. The refused attempts before it did not use it up.
  expect([await order(1), await order(3, 50002), await order(2, 50002), await order(2, 50002)]).toEqual([
    false,
    false,
    true,
    false,
  ])
  const status = async () =>
    (await ask('POST /api/item/purchase/detail', {purchaseOrderId: 50002})).data.purchaseOrder.status
  expect(await status()).toBe('WAITING_WIPE')
  // After 31 minutes the unpaid order has run out of time, and the prescription can be used again.
  await ask('POST /sandbox/clock', {seconds: 31 * 60})
  expect(await status()).toBe('WAITING_ORDER')
})

test('a prescribed medicine leaves the cart, but not the pieces beyond the prescription', async () => {
  const {ask} = await begin()
  // Both medicines get 2 pieces in the cart, under the ids 1 and 2.
  const cart = [108011, 108021].map((shopSkuId, id) => ({id: id + 1, shopSkuId, skuQty: 2}))
  // Writes the cart directly into the sandbox's data, so the test doesn't depend on the sample
  // cart.
  await ask('POST /sandbox/data', {users: {90001: {cart}}})
  // Orders both pieces of the first medicine, but only one of the second.
  const {data} = await ask('POST /api/trade/order/render', {
    ...checkoutRequest,
    renderTradeOrderLineReqVO: [
      {shopSkuId: 108011, tradeQty: 2},
      {shopSkuId: 108021, tradeQty: 1},
    ],
    shopAndPurchaseMap: {301: 50002},
  })
  await ask('POST /api/trade/order/create', orderFrom(data))
  const {users} = JSON.parse((await ask('GET /sandbox/data')).text)
  // The first line is gone, since all of it was ordered. The second keeps 2 − 1 = 1 piece.
  expect(users[90001].cart).toEqual([{id: 2, shopSkuId: 108021, skuQty: 1}])
})

test('a prescription is good again once its medicine is cancelled, but not with an order from another shop', async () => {
  const {ask} = await begin()
  // Three products end up in separate orders of one checkout, while the prescription belongs to
  // just one of them.
  const {data} = await ask('POST /api/trade/order/render', {
    ...checkoutRequest,
    renderTradeOrderLineReqVO: [305011, 108011, 201011].map((shopSkuId) => ({shopSkuId, tradeQty: 1, orderedQty: 1})),
    shopAndPurchaseMap: {301: 50002},
    benefitParams: [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}], // The card pays for all of it.
  })
  const {tradeOrderIdList} = (await ask('POST /api/trade/order/create', orderFrom(data))).data
  const seen: string[] = []
  for (const id of tradeOrderIdList) {
    // This route cancels orders that are already paid, so the checkout has to be paid in full
    // beforehand.
    await ask(`POST /api/trade/order/close/order/after/paid?tradeOrderId=${id}`)
    seen.push((await ask('POST /api/item/purchase/detail', {purchaseOrderId: 50002})).data.purchaseOrder.status)
  }
  // The status is noted after each cancellation. The first order doesn't contain the prescribed
  // medicine, so the prescription stays in use. The second frees it, and the third changes
  // nothing.
  expect(seen).toEqual(['WAITING_WIPE', 'WAITING_ORDER', 'WAITING_ORDER'])
})

// Works on the sample data directly, without a visitor, because the status is derived from the
// order's record alone.
test('a prescription stays used if the buyer has received its medicine, and then got a refund', () => {
  // Months count from zero in Date.UTC, so this is the first of June.
  const now = Date.UTC(2026, 5, 1, 4)
  const data = sampleData(now)
  const demand = data.users[90001].demands.find(({orderId}) => orderId === 702900)!
  // A cancelled order would otherwise free its prescription, as in the test above. Here the
  // medicine was already received, so the demand must stay done.
  data.orders[702900].cancelledAt = now
  expect(statusOfDemand(data, demand)).toBe('DONE')
})
