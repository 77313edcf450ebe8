/*
 * Drives the payment result page through whole journeys against a sandbox backend. Most tests open
 * a cashier or the page itself, disturb the result request with `trouble`, move the time on with
 * `pass` in milliseconds, and then check texts, sent requests and the navigation stack. Together
 * they fix two rules: nobody is asked to pay again while the result is unknown, and an answer that
 * comes late never pulls the buyer off the page they are on.
 */
import {screen} from '@testing-library/react-native'
import {AppState} from 'react-native'
import {sendEvent} from '@/platform/event-sender'
import {payBridge} from '@/platform/pay-bridge'
import {PayResultCode} from '@/platform/pay-bridge/types'
import {getEnvAsync} from '@/services/environment'
import {NavigationService} from '@/services/navigation'
import {enterInternalMall} from '@/services/shopping-mode'
import {change, mobiles, openPage, pass, press, pressBack, swipeBack, visitOtherApp} from '@/testing/open-page'
import {placeInsuredOrder} from '../shared/insurance/testing'
import {openCashier} from '../shared/testing'
import type {Sandbox} from '../../../../sandbox/control-client'

// Replaced by a mock, so that the tests can read which events were reported.
jest.mock('@/platform/event-sender', () => ({sendEvent: jest.fn()}))
// Pretends that the wallet app is installed, which a test device can't offer.
jest.spyOn(payBridge, 'checkSupport').mockResolvedValue({isInstall: true})

const RESULT = '/api/trade/order/pay-result/query'

/**
 * Reads the mock anew at each call and leaves out other events, so a test can compare before and
 * after.
 */
const payments = () => jest.mocked(sendEvent).mock.calls.filter(([{eventId}]) => eventId === 'Um_Event_OrderPay')

// The requests go out at about 0, 3 and 6 seconds. The first two are offline, so the page still
// waits after 3 seconds and succeeds with the third.
test('the page asks until the backend knows the result, and reports the payment once', async () => {
  const {sandbox, sent, contract, due} = await openCashier()
  // Changes the environment object in place, so it works only for code that gets this same object.
  Object.assign(await getEnvAsync(), {enableTrack: true})
  await press('模拟支付')
  await sandbox.trouble(RESULT, {does: 'offline', times: 2})
  await press('确定支付¥24.80')
  await pass(3000)
  expect(screen.getByText('支付中')).toBeVisible()
  expect(payments()).toEqual([])
  await pass(3000)
  expect(screen.getByText('支付成功')).toBeVisible()
  // A refund changes the payment's state, but nobody who has paid is asked to pay again.
  const refunded = {payments: [], dues: [{...due, paidAt: undefined}]}
  await sandbox.setData({contracts: {[contract.id]: refunded}})
  // Leaving the page and coming back could start the questions again. The 9 seconds after it would
  // hold three more at the usual pace, yet the count must stay at 3.
  await change(() => NavigationService.push('Guide'))
  await change(NavigationService.goBack)
  await pass(9000)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(sent(RESULT)).toHaveLength(3)
  const args = {Um_Key_OrderContractID: String(contract.id), Um_Key_UserID: '90001'}
  expect(payments()).toEqual([[{eventId: 'Um_Event_OrderPay', args: expect.objectContaining(args)}]])
})

// The page goes on asking after a refusal, so more refusals arrive during the 6 seconds. None of
// them may bring the message back.
test('repeated failures of the request show only one message', async () => {
  const {sandbox} = await openCashier()
  await press('模拟支付')
  await sandbox.trouble(RESULT, {does: 'fail', message: '查询失败'})
  await press('确定支付¥24.80')
  expect(screen.getByText('查询失败')).toBeTruthy()
  expect(screen.getByText('重新支付')).toBeVisible() // A refusal is an answer.
  await pass(6000)
  expect(screen.queryByText('查询失败')).toBeNull()
})

// Each of these troubles leaves open whether the order is paid, unlike the plain refusal in the
// test above. The hanging request gets 10 seconds before the page is checked.
test.each([
  {does: 'offline', after: 0},
  {does: 'do-and-fail', after: 0},
  {does: 'fail', status: 429, after: 0},
  {does: 'hang', after: 10},
] as const)('if the first request is "$does", nobody is asked to pay again before an answer', async (trouble) => {
  const {sandbox} = await openCashier()
  await sandbox.trouble(RESULT, {...trouble, times: 1})
  // “模拟支付” isn't pressed here, so nothing pays the order. The second request therefore answers
  // “still pending”, which removes the warning and brings the button.
  await press('确定支付¥24.80')
  await pass(trouble.after * 1000)
  expect(screen.getByText('支付中')).toBeVisible()
  expect(screen.getByText('正在确认支付结果，请勿重复支付')).toBeVisible()
  expect(screen.queryByText('重新支付')).toBeNull()
  await pass(3000)
  expect(screen.getByText('支付中')).toBeVisible()
  expect(screen.queryByText('正在确认支付结果，请勿重复支付')).toBeNull()
  expect(screen.getByText('重新支付')).toBeVisible()
})

test.each([
  {when: 'while the page loads', isTold: true},
  {when: 'while the page loads, by the back key', isTold: true, goBack: pressBack},
  {when: 'while the page loads, by an iPhone’s swipe', isTold: true, goBack: swipeBack},
  {when: 'after a cancelled wallet', isTold: false, told: {status: 'failed'} as const},
  {when: 'once it shows', isTold: false, afterMs: 1500},
])(
  'whoever leaves the result $when goes at once, told that the payment is being confirmed: $isTold',
  async ({isTold, goBack = () => press('返回'), told, afterMs = 0}) => {
    const {stack} = await openPage(
      'Checkout',
      {tradeId: 'P7', contractId: 7, told},
      {
        as: mobiles.shopper,
        over: ['About'],
        async before({trouble}) {
          // Both troubles act on the same request: this one delays the answer by 1.5 seconds, the
          // next one sets its content.
          await trouble(RESULT, {does: 'slow', ms: 1500})
          await trouble(RESULT, {does: 'answer', data: {paymentRecord: {recordStatus: 'PAY_SUCCESS'}}})
        },
      },
    )
    await pass(afterMs)
    // Proves that the row tests the phase it names: with `afterMs` 0 the result isn't there yet,
    // with 1500 it is.
    expect(!!screen.queryByText('支付成功')).toBe(afterMs > 0)
    await goBack()
    expect(stack()).toEqual(['Main', 'About'])
    expect(!!screen.queryByText('正在确认支付结果，请勿重复支付')).toBe(isTold)
  },
)

// The answer takes 12 seconds, far longer than the 3 seconds between questions elsewhere. It must
// still be used when it arrives.
test('the result comes through a slow network too', async () => {
  const {sandbox} = await openCashier()
  await press('模拟支付')
  await sandbox.trouble(RESULT, {does: 'slow', ms: 12_000})
  await press('确定支付¥24.80')
  await pass(30_000)
  expect(screen.getByText('支付成功')).toBeVisible()
})

test.each(['a press on "pay again"', 'a few seconds'])(
  'an order that is paid on a second phone after all shows it after %s',
  async (what) => {
    const {sandbox, contract, due} = await openCashier()
    // Rejects only the first payment, as if the buyer had closed the wallet.
    jest.spyOn(payBridge, 'pay').mockRejectedValueOnce({code: PayResultCode.USER_CANCEL})
    await press('确定支付¥24.80')
    const {payments} = (await sandbox.getData()).contracts[contract.id]
    await sandbox.setData({
      contracts: {[contract.id]: {payments: payments.map((one) => ({...one, status: 'PAY_CLOSED'}))}},
    })
    await pass(3000)
    expect(screen.getByText('支付失败')).toBeVisible()
    // Only the due is marked as paid and the payments stay closed, so the page has to learn of the
    // success from the due.
    await sandbox.setData({contracts: {[contract.id]: {dues: [{...due, paidAt: 1}]}}})
    // Both ways must lead to the same result: the page's own next question, or the check that a
    // press on “重新支付” makes before anything is paid again.
    await (what === 'a few seconds' ? pass(3000) : press('重新支付'))
    expect(screen.getByText('支付成功')).toBeVisible()
  },
)

// `late` names the request whose answer arrives only after the success. Without it, the dialog is
// already open when the success comes.
test.each<{what: string; late?: string; data?: unknown; steps: string[]}>([
  {what: 'the question about a second payment closes', steps: ['重新支付']},
  {
    what: 'that question doesn’t open any more',
    late: '*/secondary-pay',
    data: {paymentRecordStatus: 'PAY_PENDING', paymentRecordId: 1},
    steps: ['重新支付'],
  },
  {what: 'its answer opens no cashier', late: '*/close-record', data: true, steps: ['重新支付', '继续支付']},
])('once the result shows, $what', async ({late, data, steps}) => {
  const {sandbox, sent, shown} = await openCashier()
  await press('模拟支付')
  if (late) {
    await sandbox.trouble(late, {does: 'slow', ms: 5000})
    await sandbox.trouble(late, {does: 'answer', data})
  }
  await press('确定支付¥24.80')
  for (const step of steps) await press(step)
  // The success shows within these 3 seconds. The late answer is due after 5, so the 3 seconds
  // that follow cover it, and it must open neither a dialog nor a cashier.
  await pass(3000)
  expect(screen.getByText('支付成功')).toBeVisible()
  await pass(3000)
  expect(screen.queryByText(/重复支付风险/)).toBeNull()
  expect(shown().name).toBe('Checkout')
  // This one request comes from the first visit to the cashier.
  expect(sent('/api/trade/pay/cashier')).toHaveLength(1)
})

// Here the last payment turns from pending to failed while the dialog is open. Only a success
// closes the dialog, so “继续支付” still leads to the cashier.
test('the question about a second payment stays when the last one fails, and the order can be paid', async () => {
  const {sandbox, shown, contract} = await openCashier()
  await press('确定支付¥24.80')
  await press('重新支付')
  const {payments} = (await sandbox.getData()).contracts[contract.id]
  await sandbox.setData({
    contracts: {[contract.id]: {payments: payments.map((one) => ({...one, status: 'PAY_FAILED'}))}},
  })
  await pass(3000)
  await press('继续支付')
  expect(shown().name).toBe('Cashier')
})

test('pressing "pay again" twice sends one request, and a buyer who has left is not called back', async () => {
  const {sandbox, sent, stack} = await openCashier()
  await press('确定支付¥24.80')
  await press('重新支付')
  // Holds the answer back for 3 seconds, so that the second press on “重新支付” and the step back both
  // happen while it is on its way.
  await sandbox.trouble('*/close-record', {does: 'slow', ms: 3000})
  await pass(500)
  await press('继续支付')
  await press('重新支付')
  expect(sent('*/secondary-pay')).toHaveLength(1)
  await change(NavigationService.goBack)
  await pass(3000)
  // The answer has arrived by now. A cashier on top of the stack would mean that it had called the
  // buyer back.
  expect(stack()).toEqual(['Main', 'About'])
})

test('a link that claims success for unpaid orders is not believed, and both can still be paid', async () => {
  // The two products become two orders under one contract, which the last check needs.
  const {sandbox, shown, contract, due} = await openCashier({}, [101011, 305011])
  // The claim stands in the link twice, as a plain `status` and as text that looks like a `told`
  // object. The cast in `open` is needed because such parameters don't fit the route's type.
  const link = {status: 'success', told: '{"status":"success"}', medicalType: 'SHANGHAI_WANXU_MEDICAL'}
  const open = () =>
    change(() =>
      NavigationService.push('Checkout', {tradeId: due.payKey, contractId: String(contract.id), ...link} as never),
    )
  await open()
  expect(screen.getByText('支付失败')).toBeVisible()
  // Without an answer the claim isn't taken as a stopgap either: the page stays at pending.
  await sandbox.trouble(RESULT, {does: 'offline'})
  await open()
  expect(screen.getByText('支付中')).toBeVisible()
  await sandbox.endTrouble()
  await pass(3000)
  await press('重新支付')
  const [first, second] = contract.orderIds
  // Paying again has to take both orders along, not just the first.
  expect(shown()).toMatchObject({name: 'Cashier', params: {tradeOrderIdList: `[${first},${second}]`}})
})

// The same `PAY_UNPAID` counts as failed or pending depending on the channel. Unknown and missing
// states count as pending, so they never pass for a failure.
test.each([
  {recordStatus: 'PAY_UNPAID', payChannel: 'ALIPAY_APP', says: '支付失败'},
  {recordStatus: 'PAY_UNPAID', payChannel: 'ALLIN_WECHATPAY', says: '支付中'}, // They may still be in the mini program.
  {recordStatus: 'PAY_CLOSED', payChannel: 'ALLIN_WECHATPAY', says: '支付失败'},
  {recordStatus: 'PAY_IN_REVIEW', payChannel: 'ALIPAY_APP', says: '支付中'}, // The app doesn't know this state.
  {recordStatus: null, payChannel: 'ALIPAY_APP', says: '支付中'},
])('$recordStatus after $payChannel shows "$says"', async ({recordStatus, payChannel, says}) => {
  await openPage(
    'Checkout',
    {tradeId: 'P7', contractId: 7, payChannel},
    {
      as: mobiles.shopper,
      before: ({trouble}) => trouble(RESULT, {does: 'answer', data: {paymentRecord: {recordStatus}}}),
    },
  )
  expect(screen.getByText(says)).toBeVisible()
})

test('a failed payment is asked for less and less often, and not while nobody sees the page', async () => {
  const {sent} = await openPage(
    'Checkout',
    {tradeId: 'P7', contractId: 7},
    {as: mobiles.shopper, before: placeInsuredOrder},
  )
  const countIn = async (minutes: number) => {
    const before = sent(RESULT).length
    // Steps of one second let each answer arrive and set the next timer before the time moves on.
    for (let second = 0; second < minutes * 60; second++) await pass(1000)
    return sent(RESULT).length - before
  }
  expect(await countIn(1)).toBeGreaterThan(15)
  // At the first minute's pace of more than 15, nine minutes would bring over 135 requests.
  expect(await countIn(9)).toBeLessThan(30)
  // In the background the questions stop altogether. After the return they start again at the
  // quick pace, not at the slow one reached before.
  AppState.currentState = 'background'
  expect(await countIn(5)).toBe(0)
  AppState.currentState = 'active'
  await visitOtherApp()
  expect(await countIn(1)).toBeGreaterThan(15)
})

// With neither a trade nor a contract there is nothing to ask for, so the failure shows without a
// request.
test('without a payment the page shows a failure and leads to Home', async () => {
  const {sent, shown} = await openPage('Checkout', {} as never, {as: mobiles.shopper, over: ['About']})
  expect(screen.getByText('支付失败')).toBeVisible()
  expect(sent(RESULT)).toEqual([])
  await press('返回首页')
  expect(shown().name).toBe('Home')
})

/**
 * Answers each question about the result with a success, so a test can open the page without
 * paying first.
 */
const paid = (sandbox: Sandbox) =>
  sandbox.trouble(RESULT, {does: 'answer', data: {paymentRecord: {recordStatus: 'PAY_SUCCESS'}}})

test.each([
  {list: 'Orders', params: {tab: 'all'}, as: mobiles.shopper},
  {list: 'InternalPurchase', params: {tabIndex: 3}, as: mobiles.employee},
] as const)('“查看订单” opens $list anew, and a way back to the list keeps its tab', async ({list, params, as}) => {
  // The cast is there because `list` varies by row, while `openPage` ties the parameters to one
  // route.
  const {stack} = await openPage(list as 'Orders', params, {as, also: ['Checkout'], before: paid})
  const isChosen = (name: string) => !!screen.queryByRole('tab', {name, selected: true})
  await press('已完成')
  await change(() => NavigationService.push('OrderDetail', {orderId: 700100}))
  await change(() => NavigationService.push('Checkout', {tradeId: 'P7', contractId: 7}))
  // Two steps back, from the result and from the order, reach the old list, which still has the
  // tab chosen by hand.
  await change(NavigationService.goBack)
  await change(NavigationService.goBack)
  expect(isChosen('已完成')).toBe(true)

  await change(() => NavigationService.push('OrderDetail', {orderId: 700100}))
  await change(() => NavigationService.push('Checkout', {tradeId: 'P7', contractId: 7}))
  await press('查看订单')
  expect(stack()).toEqual(['Main', list])
  // The tab is “全部” again instead of the chosen “已完成”, which shows that this is a new list and not
  // the old one.
  expect(isChosen('全部')).toBe(true)
})

test('staff who have opened an order of their mall from their own list return to that list', async () => {
  const {stack} = await openPage('Orders', {tab: 'all'}, {as: mobiles.employee, also: ['Checkout'], before: paid})
  await change(() => NavigationService.push('OrderDetail', {orderId: 700100}))
  // The mall changes only after the list was opened. “查看订单” must follow the list in the stack, not
  // the current mall, whose own list would be `InternalPurchase`.
  await change(enterInternalMall)
  await change(() => NavigationService.push('Checkout', {tradeId: 'P7', contractId: 7}))
  await press('查看订单')
  expect(stack()).toEqual(['Main', 'Orders'])
})
