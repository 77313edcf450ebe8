/** @jest-environment node */
import {checkoutRequest, orderFrom, visitor} from '../visitor'

/**
 * Signs in as the sample shopper, orders one item and begins its payment, up to the moment when
 * the wallet opens. Each step needs ids from the answer before it, so the order of the requests
 * matters.
 */
async function openWallet() {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  const checkout = {...checkoutRequest, renderTradeOrderLineReqVO: [{shopSkuId: 101011, tradeQty: 1}]}
  const {data} = await ask('POST /api/trade/order/render', checkout)
  const {id, payUniqueKey} = (await ask('POST /api/trade/order/create', orderFrom(data))).data
  const {paymentOrderId} = (await ask('POST /api/trade/pay/cashier', {tradeId: payUniqueKey})).data
  const payment = {payChannel: 'ALIPAY_APP', paymentOrderId, contractId: id}
  const {redirectInfo} = (await ask('POST /api/trade/order/pay/first-pay', payment)).data
  // The wallet finds its payment by searching the order's text, so it doesn't matter under which
  // key `orderStr` stands.
  const visit = {app: 'wallet', payload: {wallet: '1', order: {sign: redirectInfo.orderStr}}}
  // The data is read afresh each time, because the payment changes on the server and not in this
  // object.
  const isPaid = async () => !!JSON.parse((await ask('GET /sandbox/data')).text).contracts[id].dues[0].paidAt
  return {
    ask,
    payment,
    isPaid,
    // Without a choice, the reply is `null`, which means that the person has closed the wallet.
    reply: (choice?: string) => ask('POST /sandbox/apps', {...visit, reply: choice ? {choice} : null}),
  }
}

test.each([
  {why: 'a payment', choice: 'pay', code: '0', paid: true},
  {why: 'a failed payment', choice: 'fail', code: '10005', paid: false},
  {why: 'a wallet that was closed', choice: undefined, code: '10004', paid: false},
  {why: 'a payment for an expired order', choice: 'pay', minutes: 30, code: '10005', paid: false},
])('the app learns of $why by the code $code', async ({choice, minutes = 0, code, paid}) => {
  const {ask, isPaid, reply} = await openWallet()
  // The clock moves between opening the wallet and replying. 30 minutes are 1800 seconds, enough
  // for the order to expire. The other rows move it by 0.
  await ask('POST /sandbox/clock', {seconds: minutes * 60})
  expect(JSON.parse((await reply(choice)).text)).toMatchObject({result: {code}})
  expect(await isPaid()).toBe(paid)
})

test('a payment can’t begin without a login', async () => {
  const {ask, payment} = await openWallet()
  // The payment exists already, so the 401 can come only from the missing login.
  await ask('POST /api/user/web/login/logout')
  expect((await ask('POST /api/trade/order/pay/first-pay', payment)).status).toBe(401)
})

test('Alipay’s web page opens without a login, and again, but nobody finds it by counting', async () => {
  const {ask, payment, isPaid} = await openWallet()
  const onPage = {...payment, payChannel: 'ALIPAY_WAP'}
  const {outOrderNo, redirectInfo} = (await ask('POST /api/trade/order/pay/first-pay', onPage)).data
  const guest = visitor()
  const page = await guest(`GET ${redirectInfo}`)
  expect(page.text).toContain('支付 ¥')
  // Opening the page a second time must change nothing, or a reload would spoil the payment.
  expect(await guest(`GET ${redirectInfo}`)).toEqual(page)
  // The payment's number alone leads nowhere, not even for the buyer. Only the address from
  // `redirectInfo` does.
  for (const anybody of [guest, ask]) {
    expect(await anybody(`GET /sandbox/web/payment/${outOrderNo}`)).toMatchObject({status: 404})
  }
  await guest(`POST ${redirectInfo}`, 'choice=pay', {'content-type': 'application/x-www-form-urlencoded'})
  expect(await isPaid()).toBe(true)
})

test('a medical insurance takes back its share if the buyer never pays the rest', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  const orderId = 700100
  const {orderCode} = (await ask('POST /api/trade/order/detail', {tradeOrderId: orderId})).data
  // The two empty parameters must be there, because the pattern that reads the link matches only
  // with both. Encoding keeps the whole text inside the one parameter `query`.
  const query = encodeURIComponent(`mtOrdId=${orderCode}&returnUrl=&platform=`)
  const visit = {app: 'alipays', payload: {url: `alipays://insurance?query=${query}`}, reply: {choice: 'share'}}
  await ask('POST /sandbox/apps', visit)
  const find = async () => (await ask('POST /api/trade/medicalInsurance/queryPay', {orderId})).data
  const {payStatus, ebaoAmount} = await find()
  // The fund has paid its share, but the order as a whole isn't paid yet.
  expect([payStatus, ebaoAmount > 0]).toEqual([0, true])
  // The unpaid rest expires after 1800 seconds, and the fund's amount must then go back to 0.
  await ask('POST /sandbox/clock', {seconds: 30 * 60})
  expect(await find()).toMatchObject({payStatus: 2, ebaoAmount: 0})
})
