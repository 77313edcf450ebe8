/*
 * Plays purchases through the app's real pages against a sandbox backend, with the bridge to the
 * wallets mocked. A test opens a cashier, disturbs the backend or the phone, presses what a buyer
 * would press, and checks the texts, the route stack or the requests sent. `sandbox.trouble`
 * changes how endpoints answer, `sandbox.setData` and `sandbox.passTime` change the orders without
 * telling the app, and `pass` moves the app's own time. Many steps depend on the 30 minutes for
 * paying, so the order of `pass`, presses and troubles matters.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {delay} from 'es-toolkit/promise/delay'
import {links} from '@/platform/links'
import {payBridge} from '@/platform/pay-bridge'
import {PayResultCode} from '@/platform/pay-bridge/types'
import {social} from '@/platform/social'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {checkOut, forCustomer} from '@/testing/buying'
import {change, pass, press, pressBack, swipeBack, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {appHeaders} from '../../../../sandbox/control-client'
import {openCashier} from '../shared/testing'

// Both flags have to be in the mock itself: `channels.ts` reads them while it is imported, so a
// test that sets them later would change nothing.
jest.mock('@/platform/pay-bridge', () => ({
  payBridge: {
    hasWallets: true,
    hasAlipayLinks: true,
    // By default the phone has each wallet. Tests override single calls for a missing app or a
    // late answer.
    checkSupport: async () => ({isInstall: true}),
    // By default the wallet succeeds at once. A cancelled or failed payment is a rejection with a
    // `code`.
    pay: async () => {},
  },
}))

const FIRST_PAY = '/api/trade/order/pay/first-pay'
const OPEN_CASHIER = '/api/trade/pay/cashier'

test('the second tap of a double tap on the button that places the order doesn’t pay', async () => {
  const {sent} = await checkOut([101011], {}, {also: ['Cashier']})
  await press('提交订单')
  // No time has passed since the press that placed the order, so this is the second tap of the
  // double tap, landing on the cashier's button.
  await press(/^确定支付/)
  expect(sent(FIRST_PAY)).toEqual([])
  // After 500 ms the same press pays. Without this wait it would be ignored like the one before.
  await pass(500)
  await press(/^确定支付/)
  expect(sent(FIRST_PAY)).toHaveLength(1)
})

test('a double press pays once, and the result waits for the backend and then leads to the buyer’s group', async () => {
  const {sandbox, sent, shown, contract} = await openCashier()
  // Puts the order into group 851, which the result page needs to offer `查看拼团`.
  await sandbox.setData({orders: {[contract.orderIds[0]!]: {groupId: 851}}})
  await press('模拟支付')
  // Not awaited, so the second press follows without a pause in which the first could finish.
  fireEvent.press(screen.getByText('确定支付¥24.80'))
  await press('确定支付¥24.80')
  expect(shown().name).toBe('Checkout')
  // The result page opens before the backend has confirmed anything, and says so until it has.
  expect(screen.getByText('支付中')).toBeVisible()
  await pass(3000)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(screen.getByText('金额 ¥24.80')).toBeVisible()
  expect(sent(FIRST_PAY)).toHaveLength(1)
  // One request could still be booked twice, so the payments that the backend holds are counted
  // too.
  const {contracts} = await sandbox.getPlaced()
  expect(contracts.map(({payments}) => payments.length)).toEqual([1])
  await press('查看拼团')
  expect(shown()).toMatchObject({name: 'GroupDetail', params: {groupId: 851, orderLineId: expect.any(Number)}})
})

test('a buyer who cancels in the wallet, or whose wallet fails, can pay again, and can’t go back to the failed result', async () => {
  const {sent, stack} = await openCashier()
  const pay = jest.spyOn(payBridge, 'pay')
  // `gets` are the arguments expected by the bridge, `answers` is what it rejects with, and `says`
  // is the title of the result. A cancellation counts as failed at once, while another error
  // leaves the result pending.
  const wallets = [
    {
      name: '支付宝',
      gets: ['1', {sign: expect.stringMatching(/^payment=\d+$/)}],
      answers: {code: PayResultCode.USER_CANCEL},
      says: '支付失败',
    },
    {
      name: '微信支付',
      gets: ['2', {orderStr: expect.any(String), payment: expect.any(Number)}],
      answers: {code: '-1', message: '微信暂时无法支付'},
      says: '支付中',
    },
  ]
  for (const {name, gets, answers, says} of wallets) {
    pay.mockRejectedValueOnce(answers)
    await press(name)
    await press('确定支付¥24.80')
    expect(pay).toHaveBeenLastCalledWith(...gets)
    expect(screen.getByText(says)).toBeVisible()
    // The time of payment belongs to a paid result only. The successful attempt at the end does
    // show it.
    expect(screen.queryByText('支付时间')).toBeNull()
    await press('重新支付')
    await press('继续支付') // The wallet has told the backend nothing, so this attempt is closed before the next.
    // The new cashier has taken the place of the result, so going back from here leads to `About`
    // and not to the failed attempt.
    expect(stack()).toEqual(['Main', 'About', 'Cashier'])
    await pass(500)
  }
  await press('模拟支付')
  await press('确定支付¥24.80')
  await pass(3000)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(screen.getByText('支付时间')).toBeVisible()
  // Two failed attempts and one that succeeds: 2 + 1 requests.
  expect(sent(FIRST_PAY)).toHaveLength(3)
})

test('the second cashier offers the medical insurance again, with all that its link needs', async () => {
  const {shown} = await openCashier({}, [101051])
  const params = shown().params as unknown as RouteParams['Cashier']
  // No link may claim that an insurance has paid its part, since the order would then count as unpaid.
  await change(() => NavigationService.replace('Cashier', {...params, isBlance: 'true'} as typeof params))
  expect(screen.getByText('医保移动支付')).toBeVisible()
  // Cancelling is the quickest way to a result page that offers to pay again.
  jest.spyOn(payBridge, 'pay').mockRejectedValueOnce({code: PayResultCode.USER_CANCEL})
  await pass(500)
  await press(/^确定支付/)
  await press('重新支付')
  await press('继续支付')
  expect(screen.getByText('医保移动支付')).toBeVisible()
  // `params` was read before `isBlance` was added, so equality means that the second cashier got
  // everything but this flag.
  expect(shown().params).toEqual(params)
})

test('whoever returns to the cashier learns that the order was paid on another phone', async () => {
  const {sandbox, contract, due, shown} = await openCashier()
  // The first return finds an unpaid order and must change nothing. Only the second, after the
  // payment, may lead to the result.
  await visitOtherApp()
  expect(shown().name).toBe('Cashier')
  // A `paidAt` is enough for the due to count as paid, whatever the time.
  await sandbox.setData({contracts: {[contract.id]: {dues: [{...due, paidAt: 1}]}}})
  await visitOtherApp()
  expect(shown().name).toBe('Checkout')
})

// `undefined` leaves the backend working. In the other two rows it gives no answer, so the message
// has to come from what the app already knows.
test.each([undefined, {does: 'offline'}, {does: 'hang'}] as const)(
  'whoever returns to the cashier of a closed order reads so at once, also without an answer: %j',
  async (trouble) => {
    const {sandbox} = await openCashier()
    if (trouble) await sandbox.trouble('*', trouble)
    // One minute more than the 30 that the buyer has.
    await visitOtherApp(31 * 60_000)
    expect(screen.getByText('支付时间已过')).toBeVisible()
    expect(screen.queryByText('确定支付¥24.80')).toBeNull()
  },
)

test('an order that was paid elsewhere is not paid again, and shows its result', async () => {
  const {sandbox, contract, due} = await openCashier()
  // The app isn't told, and the buyer doesn't leave it, so the button is still there and the press
  // is what finds the payment.
  await sandbox.setData({contracts: {[contract.id]: {dues: [{...due, paidAt: 1}]}}})
  await press('确定支付¥24.80')
  expect(screen.getByText('支付成功')).toBeVisible()
})

test('an order that was closed can’t be paid, and leads to the orders', async () => {
  const {sandbox, shown} = await openCashier()
  // Moves the backend's time, in seconds, and not the app's. The cashier therefore still offers
  // its button, and the refusal comes from the backend.
  await sandbox.passTime(31 * 60)
  await press('确定支付¥24.80')
  expect(shown().name).toBe('Cashier')
  expect(screen.queryByText('确定支付¥24.80')).toBeNull()
  await press('查看订单')
  expect(shown().name).toBe('Orders')
})

test('leaving the cashier without paying needs a confirmation', async () => {
  const {shown} = await openCashier()
  await swipeBack()
  expect(screen.getByText('您的订单在30分内未支付将被取消，请尽快完成支付')).toBeTruthy()
  // The dialog has just opened, and its buttons get the same half second as a new page.
  await pass(500)
  await press('继续支付')
  expect(shown().name).toBe('Cashier')
  // With the 500 ms above, a little less than 20 minutes remain, about 19:59.5. The question says
  // 20, so the minutes are not rounded down.
  await pass(10 * 60_000)
  await press('返回')
  expect(screen.getByText('您的订单在20分内未支付将被取消，请尽快完成支付')).toBeTruthy()
  await pass(500)
  await press('确定离开')
  expect(shown().name).toBe('About')
})

/** Places an order. Its cashier is still loading, and gets its answer after two seconds. */
async function openSlowCashier() {
  const page = await checkOut([101011], {}, {also: ['Cashier', 'Checkout']})
  // Set before the order is placed, because the cashier asks for its channels as soon as it opens.
  await page.sandbox.trouble(OPEN_CASHIER, {does: 'slow', ms: 2000})
  await press('提交订单')
  return page
}

// Each way out reaches the app by a different route, so a guard on the header's arrow alone would
// miss the other two.
test.each([
  {way: 'the header’s arrow', goBack: () => press('返回')},
  {way: 'the back key', goBack: pressBack},
  {way: 'an iPhone’s swipe', goBack: swipeBack},
])('while the cashier loads, $way asks too, and both answers do what they say', async ({goBack}) => {
  const {shown} = await openSlowCashier()
  await goBack()
  // The cashier's answer arrives while the question is open. Choosing to stay must then show the
  // loaded page.
  await pass(2000)
  await press('继续支付')
  expect(screen.getByText('确定支付¥24.80')).toBeVisible()
  // Loads the cashier afresh. The trouble has no `times`, so this answer is slow too, and the
  // buyer can leave before it arrives.
  await change(() => NavigationService.replace('Cashier', shown().params as never))
  await goBack()
  await pass(500)
  await press('确定离开')
  expect(shown().name).toBe('About')
})

test.each([
  {outcome: 'was paid elsewhere', says: '支付成功'},
  {outcome: 'was closed', says: '查看订单'},
  {outcome: 'can’t be loaded', says: '查看订单'},
])('the question closes when it turns out that the order $outcome, and then nothing holds the buyer', async (row) => {
  const {sandbox, shown} = await openSlowCashier()
  await press('返回')
  expect(screen.getByText('确认离开支付？')).toBeTruthy()
  // Placing the order returned only the page, so the contract is read from the backend.
  const [contract] = (await sandbox.getPlaced()).contracts
  const {id, dues} = contract!
  // All three outcomes are set while the cashier's answer is on its way, so the question is
  // already open when the page learns of them.
  if (row.outcome === 'was closed') await sandbox.passTime(31 * 60)
  else if (row.outcome === 'can’t be loaded') await sandbox.trouble('*', {does: 'offline'})
  else await sandbox.setData({contracts: {[id]: {dues: dues.map((due) => ({...due, paidAt: 1}))}}})
  await pass(2000)
  expect(screen.queryByText('确认离开支付？')).toBeNull()
  expect(screen.getByText(row.says)).toBeVisible()
  // One press is enough now. If the page still asked, the buyer would stay on it.
  await press('返回')
  expect(shown().name).toBe('About')
})

test('staff who leave the cashier, or have failed to pay, learn that the order waits in their customer’s app', async () => {
  const {shown} = await openCashier(forCustomer)
  await press('返回')
  expect(screen.getByText(/离开后您无法返回此页/)).toBeTruthy()
  await pass(500)
  await press('继续支付')
  // A cancelled wallet brings staff to the result page, which carries the hint in its own text,
  // without a question.
  jest.spyOn(payBridge, 'pay').mockRejectedValueOnce({code: PayResultCode.USER_CANCEL})
  await press('支付宝')
  await press(/^确定支付/)
  expect(shown().name).toBe('Checkout')
  expect(screen.getByText(/离开后您无法返回此页/)).toBeVisible()
})

test('after the time for paying the button is gone, and leaving needs no confirmation', async () => {
  const {shown} = await openCashier()
  // Exactly the 30 minutes, so the last moment already counts as over.
  await pass(30 * 60_000)
  expect(screen.queryByText('确定支付¥24.80')).toBeNull()
  await press('返回')
  expect(shown().name).toBe('About')
})

// `left` lists the seconds that the first answers grant, and every answer after them says -1. The
// first row thus gets 2, 0, -1, -1 and the second -1 four times.
test.each([
  {opened: 'before', left: [2, 0]},
  {opened: 'after', left: []},
])(
  'a cashier opened $opened the end takes no payment after it, and shows a late one, even if the backend closes the order later',
  async ({left}) => {
    const answer = (expireDuration: number) => {
      const data = {expireDuration, cashierChannelTOList: [{payProductCode: 'MOCKPAY', payAmount: 24.8}]}
      return {does: 'answer', data} as const
    }
    const {sandbox, sent, contract, due} = await openCashier({
      // The troubles must exist before the cashier opens, since its first request already takes
      // the first of these answers.
      async before({trouble}) {
        for (const seconds of left) await trouble(OPEN_CASHIER, {...answer(seconds), times: 1})
        await trouble(OPEN_CASHIER, answer(-1))
      },
    })
    for (let second = 1; second <= 10; second++) {
      await pass(1000)
      // The first second is skipped because a cashier that was granted 2 seconds is still open
      // then.
      if (second > 1) expect(screen.getByText('支付时间已过')).toBeVisible()
    }
    // Four requests in ten seconds in both rows: the page asks again after the end, but not
    // without limit.
    expect(sent(OPEN_CASHIER)).toHaveLength(4)

    // From here the backend answers normally. The late payment must appear without a press.
    await sandbox.endTrouble()
    await sandbox.setData({contracts: {[contract.id]: {dues: [{...due, paidAt: 1}]}}})
    await pass(3000)
    expect(screen.getByText('支付成功')).toBeVisible()
  },
)

test('the question about leaving closes when the payment has gone through', async () => {
  const {sandbox} = await openCashier()
  // Keeps the payment on its way long enough for the buyer to press back.
  await sandbox.trouble(FIRST_PAY, {does: 'slow', ms: 2000})
  await press('模拟支付')
  await press('确定支付¥24.80')
  await press('返回')
  expect(screen.getByText('确认离开支付？')).toBeTruthy()
  // Covers the slow request of 2000 ms and the wait of the result page for its confirmation.
  await pass(8000)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(screen.queryByText('确认离开支付？')).toBeNull()
})

test('if the time for paying ends while the buyer is asked, the question closes and no wallet opens', async () => {
  const {sandbox} = await openCashier()
  // `spyOn` returns the existing spy if the method is spied already, along with its earlier calls.
  // Clearing it keeps those out of the check below.
  const pay = jest.spyOn(payBridge, 'pay').mockClear()
  // Leaves 3000 ms. The payment request takes 1000 of them, so its answer arrives in time but
  // finds the question open, and after 4000 ms the time is over.
  await pass(30 * 60_000 - 3000)
  await sandbox.trouble(FIRST_PAY, {does: 'slow', ms: 1000})
  await press('支付宝')
  await press('确定支付¥24.80')
  await press('返回')
  await pass(4000)
  expect(screen.getByText('支付时间已过')).toBeVisible()
  expect(screen.queryByText('确认离开支付？')).toBeNull()
  expect(pay).not.toHaveBeenCalled()
})

test('if the time for paying ends before the phone has told its wallets, nothing is paid', async () => {
  const {sent} = await openCashier()
  // The phone answers after 2000 ms, but only 1500 are left at the press, so the answer comes 500
  // ms too late. The time must be checked again after it, before the request is sent.
  jest.spyOn(payBridge, 'checkSupport').mockImplementationOnce(() => delay(2000).then(() => ({isInstall: true})))
  await pass(30 * 60_000 - 1500)
  await press('支付宝')
  await press('确定支付¥24.80')
  await pass(3000)
  expect(sent(FIRST_PAY)).toEqual([])
})

test('if the time for paying ends while the buyer is asked whether to go to WeChat, the answer doesn’t lead there', async () => {
  // The shop's only channel, so it is chosen without a press.
  await openCashier({before: ({setData}) => setData({shops: {301: {payChannels: ['SHENZHEN_ONLINE_MEDICAL']}}})})
  const visit = jest.spyOn(social, 'visitMiniProgram').mockClear()
  await press('确定支付¥24.80')
  // The question about WeChat stays open past the end, unlike the one about leaving, so the buyer
  // can still confirm it.
  await pass(30 * 60_000)
  await press('确定')
  expect(visit).not.toHaveBeenCalled()
  expect(screen.getByText('支付时间已过')).toBeVisible()
})

// `payments` counts the requests to pay, `wallets` the wallets opened. The phone is asked before
// the backend, so leaving during its delay sends no request. With a late backend the request is
// already out, and only the wallet can be held back. The back key closes the question and counts
// as staying.
test.each([
  {late: 'the phone', answer: '确定离开', payments: 0, wallets: 0},
  {late: 'the backend', answer: '确定离开', payments: 1, wallets: 0},
  {late: 'the backend', answer: '继续支付', payments: 1, wallets: 1},
  {late: 'the backend', answer: 'the back key', payments: 1, wallets: 1},
])(
  'if $late is late, no wallet opens over the question about leaving, and $wallets after "$answer"',
  async ({late, answer, payments, wallets}) => {
    const {sandbox, sent} = await openCashier()
    const pay = jest.spyOn(payBridge, 'pay').mockClear()
    if (late === 'the backend') await sandbox.trouble(FIRST_PAY, {does: 'slow', ms: 1000})
    else jest.spyOn(payBridge, 'checkSupport').mockImplementationOnce(() => delay(1000).then(() => ({isInstall: true})))
    await press('支付宝')
    await press('确定支付¥24.80')
    await press('返回')
    await pass(2000)
    // The delay of 1000 ms is over by now, so only the open question keeps the wallet closed.
    expect(pay).not.toHaveBeenCalled()
    await (answer === 'the back key' ? pressBack() : press(answer))
    expect(pay).toHaveBeenCalledTimes(wallets)
    expect(sent(FIRST_PAY)).toHaveLength(payments)
  },
)

/**
 * Pays on the sandbox's web page by posting its choice. The app learns nothing from this, so a
 * test that wants the page to end must call `handleUrlChange` itself.
 */
function payOnPage(uri: string) {
  const body = new FormData()
  body.append('choice', 'pay')
  return change(() => fetch(uri, {method: 'POST', headers: appHeaders, body}))
}

// Without the app, `ALIPAY_APP` has to be sent under another code, while `ALLIN_ALIPAY` keeps its
// own.
test.each([
  {offered: 'ALIPAY_APP', payChannel: 'ALIPAY_WAP'},
  {offered: 'ALLIN_ALIPAY', payChannel: 'ALLIN_ALIPAY'},
])(
  'without the Alipay app $offered is paid on a web page, which the result replaces',
  async ({offered, payChannel}) => {
    const {sent, stack, shown} = await openCashier({
      before: ({setData}) => setData({shops: {301: {payChannels: [offered]}}}),
    })
    // Set after the cashier has opened, so that the check made by the press gets this one answer.
    jest.spyOn(payBridge, 'checkSupport').mockResolvedValueOnce({isInstall: false})
    await press('确定支付¥24.80')
    expect(sent(FIRST_PAY)).toEqual([expect.objectContaining({body: expect.objectContaining({payChannel})})])
    const {uri, handleUrlChange, options} = shown().params as unknown as RouteParams['WebPage']
    // Without `isPayment`, the page couldn't lead to the backend's endpoints.
    expect(options).toEqual({isPayment: true})
    await payOnPage(uri)
    // The relative address replaces the last part of the page's path. Arriving there is the sign
    // that the payment page has ended.
    await change(() => handleUrlChange?.(new URL('payresult', uri).href))
    expect(screen.getByText('支付成功')).toBeVisible()
    // Neither the web page nor the cashier remains, so the buyer can't go back to pay again.
    expect(stack()).toEqual(['Main', 'About', 'Checkout'])
  },
)

test('Alipay’s web page that ends late closes no other page, and the result shows on the return', async () => {
  const {stack, shown} = await openCashier()
  jest.spyOn(payBridge, 'checkSupport').mockResolvedValueOnce({isInstall: false})
  await press('确定支付¥24.80')
  const {uri, handleUrlChange} = shown().params as unknown as RouteParams['WebPage']
  // Another page now lies over the web page. Closing whatever is on top when the payment ends
  // would close the wrong one.
  await change(() => NavigationService.navigate('Guide'))
  await payOnPage(uri)
  await change(() => handleUrlChange?.(new URL('payresult', uri).href))
  expect(shown().name).toBe('Guide')
  await change(NavigationService.goBack)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(stack()).toEqual(['Main', 'About', 'Checkout'])
})

test('whoever has paid on Alipay’s web page when the time for paying ends sees the result on the return', async () => {
  const {stack} = await openCashier()
  jest.spyOn(payBridge, 'checkSupport').mockResolvedValueOnce({isInstall: false})
  await press('确定支付¥24.80')
  const {uri} = NavigationService.getCurrentNav()!.params as unknown as RouteParams['WebPage']
  // `handleUrlChange` is not called here, so the web page stays open, and the result has to be
  // found on the return.
  await payOnPage(uri)
  await pass(30 * 60_000)
  await change(NavigationService.goBack)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(stack()).toEqual(['Main', 'About', 'Checkout'])
})

/**
 * Goes back one page, here from the web page to the cashier or from the guide.
 */
const leave = () => change(NavigationService.goBack)

// `spend` is what the buyer does after opening the web page, and `shows` is what the cashier says
// afterwards while no payment is known: its button while time is left, the notice once it is over.
test.each([
  {when: 'just before the bank confirms', shows: '确定支付¥24.80', spend: leave},
  {
    when: 'and uses another app meanwhile',
    shows: '确定支付¥24.80',
    async spend() {
      await leave()
      await visitOtherApp()
    },
  },
  {
    when: 'for a second time, much later',
    shows: '确定支付¥24.80',
    async spend() {
      await leave()
      // Twenty of the 30 minutes, so the button must still be there after the second return.
      await pass(20 * 60_000)
      await change(() => NavigationService.navigate('Guide'))
      await leave()
    },
  },
  {
    when: 'shortly before the time for paying is over',
    shows: '支付时间已过',
    async spend() {
      // Leaves the page with 5000 ms to go and waits 6000, so the time ends on the cashier itself.
      await pass(30 * 60_000 - 5000)
      await leave()
      await pass(6000)
    },
  },
  {
    when: 'and lets that time end in another app',
    shows: '支付时间已过',
    async spend() {
      await leave()
      await visitOtherApp(31 * 60_000)
    },
  },
])('whoever leaves Alipay’s web page $when sees the result as soon as there is one', async ({shows, spend}) => {
  const {sandbox, sent, contract, due} = await openCashier()
  jest.spyOn(payBridge, 'checkSupport').mockResolvedValueOnce({isInstall: false})
  await press('确定支付¥24.80')
  await spend()
  // The cashier has to keep looking for a result through ten seconds without a network, and
  // without a message about it, since the buyer has pressed nothing.
  await sandbox.trouble('*', {does: 'offline'})
  await pass(10_000)
  expect(screen.getByText(shows)).toBeVisible()
  expect(screen.queryByText(/网络/)).toBeNull()
  await sandbox.endTrouble()
  await sandbox.setData({contracts: {[contract.id]: {dues: [{...due, paidAt: 1}]}}})
  await pass(3000)
  expect(screen.getByText('支付成功')).toBeVisible()
  // Looking for the result must not start another payment.
  expect(sent(FIRST_PAY)).toHaveLength(1)
})

test('whoever may still be paying in WeChat’s mini program isn’t told that the payment has failed', async () => {
  const {shown} = await openCashier({
    before: ({setData}) => setData({shops: {301: {payChannels: ['ALLIN_WECHATPAY']}}}),
  })
  // The mini program doesn't open this time, so nothing can have been paid there and the buyer
  // stays on the cashier.
  const visit = jest.spyOn(social, 'visitMiniProgram').mockRejectedValueOnce(new Error('unavailable'))
  await press(/^确定支付/)
  await pass(2000)
  expect(shown().name).toBe('Cashier')
  // Now it opens. The app can't see what the buyer does there, so the result stays pending.
  visit.mockResolvedValueOnce()
  await press(/^确定支付/)
  await pass(2000)
  expect(screen.getByText('支付中')).toBeVisible()
})

test('the insurance pays for the person whom the buyer confirms, on the cashier and not on a page opened since', async () => {
  // The default person comes second, so taking simply the first of the list would be noticed.
  const certifiedPeople = [
    {id: 1, name: '林小满', certificateNumber: '31**01', isDefault: false},
    {id: 2, name: '林知秋', certificateNumber: '31**02', isDefault: true},
  ]
  const {sandbox, sent, shown, contract, due} = await openCashier({
    before: ({setData}) => setData({users: {90001: {certifiedPeople}}}),
  })
  // `tradeOrderIdList` comes in as the text `[7,8]` and must reach the `Balance` page as `7,8`.
  const order = {
    tradeId: due.payKey,
    contractId: contract.id,
    medicalType: 'SHANGHAI_WANXU_MEDICAL',
    orderId: 7,
    tradeOrderIdList: '[7,8]',
  }
  await change(() => NavigationService.replace('Cashier', order))
  await press('医保支付')
  // Gives the buyer two seconds to open another page before the question about the person is
  // ready. It must not appear there.
  await sandbox.trouble('*/certification/list', {does: 'slow', ms: 2000})
  await press('确定支付¥24.80')
  await change(() => NavigationService.navigate('Guide'))
  await pass(2000)
  expect(screen.queryByText(/当前默认实名人/)).toBeNull()

  await change(NavigationService.goBack)
  // The first press has lapsed with the change of page, so the buyer has to press again.
  await press('确定支付¥24.80')
  await pass(2000)
  expect(screen.getByText(/当前默认实名人林知秋/)).toBeTruthy()
  jest.spyOn(links, 'canOpen').mockResolvedValueOnce(true)
  const open = jest.spyOn(links, 'open').mockResolvedValueOnce()
  await press('确定')
  // An array in `toMatchObject` must match in length too, so this also shows that the first press
  // submitted nothing.
  expect(sent('*/sh/submit')).toMatchObject([{body: {name: '林知秋', idNo: '31**02'}}])
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^alipays:/))
  await pass(1000)
  expect(shown()).toMatchObject({name: 'Balance', params: {contractId: contract.id, tradeOrderIdList: '7,8'}})
})

test('whoever isn’t certified for the insurance finds the cashier again, and pays once in another way', async () => {
  const {sandbox, stack, contract, due} = await openCashier({
    before: ({setData}) => setData({users: {90001: {certifiedPeople: []}}}),
  })
  const order = {tradeId: due.payKey, contractId: contract.id, medicalType: 'SHANGHAI_WANXU_MEDICAL'}
  await change(() => NavigationService.replace('Cashier', order))
  // Taken after the replacement, as the stack to which the buyer must come back.
  const pages = stack()
  await pass(500)
  await press('医保支付')
  await press('确定支付¥24.80')
  await pass(500)
  await press('取消')
  expect(stack()).toEqual(pages)

  await press('确定支付¥24.80')
  await pass(500)
  await press('前往实名')
  expect(stack()).toEqual([...pages, 'UserCertification'])
  // The cashier loads again on the return, and the next presses come while that answer is on its
  // way.
  await sandbox.trouble(OPEN_CASHIER, {does: 'slow', ms: 2000, times: 1})
  await change(NavigationService.goBack)
  // The backend books the payment, but the app hears nothing of it and offers its button again.
  await sandbox.trouble(FIRST_PAY, {does: 'lose-answer', times: 1})
  await press('模拟支付')
  await press('确定支付¥24.80')
  await pass(5000)
  await press('确定支付¥24.80') // The answer was lost, but the payment has gone through.
  expect(screen.getByText('支付成功')).toBeVisible()
  // Two presses, but one payment: the second found the order already paid.
  const {contracts} = await sandbox.getPlaced()
  expect(contracts.map(({payments}) => payments.length)).toEqual([1])
})

test('a buyer can’t pay for a group that has become full, and gets the beans back at once', async () => {
  const {sandbox, contract, shown} = await openCashier()
  // Without beans spent, the check for 0 below would hold for an order that got nothing back.
  expect(contract.spent.beans).toBeGreaterThan(0)
  // Two members make group 851 full before the buyer pays.
  await sandbox.setData({
    orders: {[contract.orderIds[0]!]: {groupId: 851}},
    groups: {851: {members: [1, 2].map((id) => ({id, name: '林间小鹿', avatar: ''}))}},
  })
  await press('确定支付¥24.80')
  expect(screen.getByText('当前拼团人数已满，请重新开团')).toBeTruthy()
  // Read before the message is confirmed, since the beans must not wait for that press.
  expect((await sandbox.getData()).contracts[contract.id]!.spent.beans).toBe(0)
  await pass(500)
  await press('确定')
  expect(shown().name).toBe('About')
})

test('without an amount the cashier offers no payment, until loading it again brings the amount', async () => {
  // One amount is null and the other is missing. Both count as unknown, so neither channel is
  // offered.
  const cashierChannelTOList = [{payProductCode: 'ALIPAY_APP', payAmount: null}, {payProductCode: 'MOCKPAY'}]
  await openCashier({
    before: ({trouble}) => trouble('/api/trade/pay/cashier', {does: 'answer', data: {cashierChannelTOList}, times: 1}),
  })
  expect(screen.queryByText(/^确定支付/)).toBeNull()
  await press('重试')
  expect(screen.getByText('确定支付¥24.80')).toBeVisible()
})

test('one way to pay is always chosen, even after a second press on it, and shows its own amount', async () => {
  const cashierChannelTOList = [
    {payProductCode: 'ALIPAY_APP', payAmount: 24.8},
    {payProductCode: 'MOCKPAY', payAmount: 19.8},
  ]
  await openCashier({
    before: ({trouble}) => trouble('/api/trade/pay/cashier', {does: 'answer', data: {cashierChannelTOList}}),
  })
  // Collects the label of each checked row, so the checks fail for two chosen rows as well as for
  // none.
  const chosen = () => screen.getAllByRole('radio', {checked: true}).map(({props}) => props.accessibilityLabel)
  // The first channel is chosen from the start, so this is the second press on it, and it must not
  // clear the choice.
  await press('支付宝')
  expect(chosen()).toEqual(['支付宝'])
  expect(screen.getByText('确定支付¥24.80')).toBeVisible()
  await press('模拟支付')
  expect(chosen()).toEqual(['模拟支付'])
  expect(screen.getByText('确定支付¥19.80')).toBeVisible()
})

test('a channel that the app can’t pay with is not offered, and without any other the cashier says so', async () => {
  const offer = (...payChannels: string[]) => ({shops: {301: {payChannels}}})
  const {sandbox, shown} = await openCashier({before: (before) => before.setData(offer('UNIONPAY_APP', 'MOCKPAY'))})
  expect(screen.getAllByRole('radio').map(({props}) => props.accessibilityLabel)).toEqual(['模拟支付'])
  expect(screen.getByRole('radio', {checked: true})).toBeVisible()

  // The cashier learns of the new offer only when it loads again, which the visit to another page
  // brings about.
  await sandbox.setData(offer('UNIONPAY_APP'))
  await change(() => NavigationService.navigate('Guide'))
  await change(NavigationService.goBack)
  expect(screen.getByText('暂无可用的支付方式')).toBeVisible()
  expect(screen.queryByText(/^确定支付/)).toBeNull()
  await press('查看订单')
  expect(shown().name).toBe('Orders')
})

test('a customer pays by scanning the code that staff show them, and the payment ends once all orders are paid', async () => {
  const {sandbox} = await openCashier(forCustomer, [101011, 305011])
  // One empty answer instead of a code. The buyer gets a message, and the next press asks again.
  await sandbox.trouble('*/replace/pay/code', {does: 'answer', data: null, times: 1})
  await press(/^确定支付/) // Staff don't pay with their own wallet, so the code is chosen already.
  expect(screen.getByText('响应异常')).toBeTruthy()
  await press(/^确定支付/)
  // Reports one of the two orders as paid, once. The other is still open, so the payment must not
  // end yet.
  await sandbox.trouble('/api/trade/order/detail', {does: 'answer', data: {payStatus: 'PAID'}, times: 1})
  await press('查询支付状态')
  expect(screen.getByText('顾客未支付当前订单')).toBeTruthy()
  // Ten seconds later the sandbox's customer has paid.
  await sandbox.passTime(10)
  await press('查询支付状态')
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(screen.queryByText('查看订单')).toBeNull()
})

test('staff see that a customer has paid a presale’s deposit, and then that the balance is still unpaid', async () => {
  const deposit = {activityTag: 'PRESELL', preSellPayTypeDict: 'DEPOSIT_PAYMENT'}
  const also: Options['also'] = ['Cashier', 'Checkout']
  const {sandbox, shown} = await checkOut([107061], deposit, {...forCustomer, also})
  await press('我已阅读并完全同意接受')
  await press('提交订单')
  await pass(500)
  // Shows the code and asks at once whether it has been paid.
  const check = async () => {
    await press(/^确定支付/)
    await press('查询支付状态')
  }
  await check()
  expect(screen.getByText('顾客未支付当前订单')).toBeTruthy()
  await sandbox.passTime(10)
  await press('查询支付状态')
  expect(screen.getByText('支付成功')).toBeVisible()

  const [contract] = (await sandbox.getPlaced()).contracts
  // The balance is paid from the order's own page, which opens a new cashier for the same
  // contract.
  await change(() => NavigationService.push('PreOrder', {tradeContractId: contract!.id, orderSource: 'order'}))
  await pass(500)
  await press('支付尾款')
  await pass(500)
  // Asked without letting time pass, so only the deposit is paid. If it counted for the balance,
  // the result page would open.
  await check()
  expect(shown().name).toBe('Cashier')
})
