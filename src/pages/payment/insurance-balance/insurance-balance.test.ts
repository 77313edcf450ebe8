/*
 * Takes one order through the page, from an unknown result to a failure, a part payment and the
 * full payment, by changing the sandbox between the page's requests. The steps build on each
 * other, so their order matters.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, visitOtherApp} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import {placeInsuredOrder} from '../shared/insurance/testing'

const QUERY = '*/queryPay'
/**
 * Two ids on purpose: `Number.parseInt('5,6')` stops at the comma, which gives the order 5
 * expected in the requests below.
 */
const schemeQuery = encodeURIComponent(
  'tradeId=P7&contractId=7&medicalType=SHANGHAI_WANXU_MEDICAL&tradeOrderIdList=5,6',
)

test('the page asks until the insurance knows the result, and shows the order once it is paid', async () => {
  const {sandbox, sent, shown} = await openPage(
    'Balance',
    {schemeQuery},
    {as: mobiles.shopper, also: ['Checkout'], before: placeInsuredOrder},
  )
  expect(screen.getByText('支付结果查询中...')).toBeVisible()
  await pass(3000)
  await visitOtherApp()
  // One request on opening, one during the three seconds, and one on the return from the other
  // app.
  expect(sent(QUERY).map(({body}) => body)).toEqual(Array(3).fill(expect.objectContaining({orderId: 5})))

  // The two dues split the 2500 of the order: 1200 is paid through the insurance, 1300 is still
  // open.
  const share = {id: 2, payKey: 'P7-Y', amount: 1200, paidAt: 1}
  const payment = {channel: 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY', status: 'PAY_SUCCESS', amount: 1200} as const
  const paid = {id: 3, dueId: 2, startedAt: 1, updatedAt: 1, ...payment}
  const rest = {id: 1, payKey: 'P7', amount: 1300}
  // Only one answer is replaced. The next request gets its result from the sandbox's own data
  // again.
  await sandbox.trouble(QUERY, {does: 'answer', data: {payStatus: '2'}, times: 1})
  await pass(3000)
  expect(screen.getByText('医保支付失败')).toBeVisible()
  await sandbox.setData({contracts: {7: {dues: [share, rest], payments: [paid]}}})
  await pass(3000)
  expect(screen.getByText('医保支付失败')).toBeVisible() // A known result is asked for only on a return.
  await visitOtherApp()
  expect(screen.getByText('支付成功,还需个人支付')).toBeVisible()
  const amounts = '总金额 | ¥25.00 | 医保支付金额 | ¥12.00 | 个人支付金额 | ¥0.00 | 剩余支付金额 | ¥13.00'
  expect(textsOnScreen()).toContain(amounts)

  // With both dues paid nothing is left, so the page gives way to the checkout.
  await sandbox.setData({contracts: {7: {dues: [share, {...rest, paidAt: 2}]}}})
  await visitOtherApp()
  expect(shown()).toMatchObject({
    name: 'Checkout',
    params: {tradeId: 'P7', contractId: '7', told: {status: 'success'}, medicalType: 'SHANGHAI_WANXU_MEDICAL'},
  })
  expect(screen.getByText('支付成功')).toBeVisible()
})
