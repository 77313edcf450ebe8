/** @jest-environment node */
import {checkoutRequest, orderFrom, visitor} from '../visitor'

async function openWallet() {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  const checkout = {...checkoutRequest, renderTradeOrderLineReqVO: [{shopSkuId: 101011, tradeQty: 1}]}
  const {data} = await ask('POST /api/trade/order/render', checkout)
  const {id, payUniqueKey} = (await ask('POST /api/trade/order/create', orderFrom(data))).data
  const {paymentOrderId} = (await ask('POST /api/trade/pay/cashier', {tradeId: payUniqueKey})).data
  const payment = {payChannel: 'ALIPAY_APP', paymentOrderId, contractId: id}
  const {redirectInfo} = (await ask('POST /api/trade/order/pay/first-pay', payment)).data
  const visit = {app: 'wallet', payload: {wallet: '1', order: {sign: redirectInfo.orderStr}}}
  const isPaid = async () => !!JSON.parse((await ask('GET /sandbox/data')).text).contracts[id].dues[0].paidAt
  return {
    ask,
    payment,
    isPaid,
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
  await ask('POST /sandbox/clock', {seconds: minutes * 60})
  expect(JSON.parse((await reply(choice)).text)).toMatchObject({result: {code}})
  expect(await isPaid()).toBe(paid)
})

test('a payment can’t begin without a login', async () => {
  const {ask, payment} = await openWallet()
  await ask('POST /api/user/web/login/logout')
  expect((await ask('POST /api/trade/order/pay/first-pay', payment)).status).toBe(401)
})
