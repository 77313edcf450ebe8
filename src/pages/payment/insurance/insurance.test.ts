import {screen} from '@testing-library/react-native'
import {INSURANCE_AUTHORISATION} from '@/constants/environments'
import {FROM_MINI_PROGRAM, miniProgramHost} from '@/platform/mini-program-host'
import {storage} from '@/platform/storage'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import type {Sandbox} from '../../../../sandbox/control-client'
import {choices, order, placeInsuredOrder} from '../shared/insurance/testing'

jest.mock('@/platform/other-apps', () => require('../shared/insurance/testing'))
// Takes the web version of the host, so that the pages find one and behave as in a mini program.
jest.mock('@/platform/mini-program-host', () => require('@/platform/mini-program-host/index.web'))

const WX_PAY = '*/wxMiPay'
const RESULT = '*/queryPayResult'
const NO = '不在医保目录内'

// The array is shared with the mock, so it is emptied in place. A new array wouldn't reach the
// mock.
beforeEach(() => choices.splice(0))

/**
 * `before` is taken out of the options because they are spread last and would otherwise replace
 * the wrapper below. The wrapper places the order first, so that a test's own `before` can change
 * it.
 */
const open = ({before, ...options}: Options = {}, payment = {}) =>
  openPage(
    'EBaoDetail',
    {...order, channel: 'SHENZHEN_ONLINE_MEDICAL', ...payment},
    {
      as: mobiles.shopper,
      over: ['About'],
      also: ['EBaoRefuse', 'EBaoResult', 'PlatformEBaoResult', 'OrderDetail'],
      async before(sandbox) {
        await placeInsuredOrder(sandbox)
        await before?.(sandbox)
      },
      ...options,
    },
  )

/** Presses a button that opens the insurer's app, and waits for the return. */
async function leaveBy(button: string) {
  await press(button)
  await pass(1000)
}

test('after refusing twice, the buyer can still allow the insurance, choose who pays, and pay once', async () => {
  // Two refusals, two permissions because the first one gets no result, and one payment. The
  // payment that the backend turns down opens no app and uses up no entry.
  choices.push('refuse', 'refuse', 'allow', 'allow', 'pay')
  const {sandbox, sent, shown, stack} = await open()
  await leaveBy('确定')
  expect(screen.getByText('授权失败，请重试！')).toBeVisible()
  await leaveBy('重新授权')
  // The buyer allows the insurance, but no permission number comes back. So the page stays, and
  // they have to allow it once more.
  await sandbox.trouble('*/queryAuthResult', {does: 'answer', data: null, times: 1})
  await leaveBy('重新授权')
  expect(shown().name).toBe('EBaoRefuse')
  await leaveBy('重新授权')
  // 12.00, 6.00, 0.00 and 2.00 make up the 20.00. The buyer owes the 2.00 in cash and the 5.00 of
  // freight, which gives 7.00.
  const shares = '医保基金支付 | ¥12.00 | 个人帐户支付 | ¥6.00 | 其他抵扣金额 | ¥0.00 | 现金支付 | ¥2.00'
  expect(textsOnScreen()).toContain(`费用总额 | ¥20.00 | ${shares}`)
  expect(textsOnScreen()).toContain('配送费/打包费 | ¥5.00')
  expect(screen.getByText('您还需支付：¥7.00')).toBeVisible()

  // Without the account its 6.00 falls to the buyer: 7.00 + 6.00 = 13.00.
  await press('不使用')
  expect(screen.getByText('¥13.00')).toBeVisible()
  // This refusal comes inside a successful answer. It has to show the insurer's reason and leave
  // the buyer on the page to try again.
  await sandbox.trouble(WX_PAY, {does: 'answer', data: {err_code: '7', err_code_des: '医保账户已冻结'}, times: 1})
  await leaveBy('去支付')
  await leaveBy('知道了')
  expect(screen.getByText('医保账户已冻结')).toBeOnTheScreen()
  expect(shown().name).toBe('EBaoDetail')

  await press('去支付')
  await press('知道了')
  await press('去支付') // The insurer's app is open at this moment.
  await pass(2000)
  expect(shown()).toMatchObject({name: 'EBaoResult', params: {orderId: 5, told: {payResult: 1}}})
  expect(screen.getByText('就医费用支付成功 ¥20.00')).toBeVisible()
  // The payment page is gone from the stack, so going back doesn't lead to an order that is
  // already paid.
  expect(stack()).toEqual(['Main', 'About', 'EBaoResult'])
  // One for the refused attempt and one for the payment. The press while the insurer's app was
  // open sent nothing.
  expect(sent(WX_PAY)).toHaveLength(2)
  const {payments, dues} = (await sandbox.getData()).contracts[7]!
  expect(payments).toMatchObject([{amount: 2500, status: 'PAY_SUCCESS'}])
  expect(dues[0]!.paidAt).toBeTruthy()

  await change(() => NavigationService.navigate('OrderDetail', {orderId: 5}))
  // The 13.00 are the 25.00 of the order less the 12.00 of the fund, as the account was left out.
  expect(textsOnScreen()).toContain('医保支付 | ¥12.00 | 现金支付 | ¥13.00')
})

test('the insurer’s payment doesn’t open for a buyer who has gone back', async () => {
  choices.push('allow', 'pay')
  const {sandbox} = await open()
  await leaveBy('确定')
  // The answer takes a second, and the buyer goes back within it.
  await sandbox.trouble(WX_PAY, {does: 'slow', ms: 1000})
  await press('去支付')
  await press('知道了')
  await change(NavigationService.goBack)
  await pass(2000)
  // The entry is still there, so the insurer's app was not opened for the payment.
  expect(choices).toEqual(['pay'])
})

test('if the choice of the account is refused, the old choice and its amounts stay', async () => {
  choices.push('allow')
  const {sandbox} = await open()
  await leaveBy('确定')
  // One refusal is a failed request, the other an answer with an error code. Both must have the
  // same effect.
  const refusals = [
    () => sandbox.trouble('*/againFeeUploadIn', {does: 'fail', times: 1}),
    () => sandbox.trouble('*/againFeeUploadIn', {does: 'answer', data: {infcode: -1, err_msg: '账户已停用'}, times: 1}),
  ]
  for (const refuse of refusals) {
    await refuse()
    await press('不使用')
    expect(screen.getByRole('radio', {name: '使用'})).toBeChecked()
    expect(screen.getByText('¥7.00')).toBeVisible()
  }
})

// The backend also refuses with the status 500. So the choice is taken back, although it may be in force.
test.each([
  {trouble: {does: 'lose-answer'}, choice: '不使用', amount: '¥13.00'},
  {trouble: {does: 'answer', data: null}, choice: '不使用', amount: '¥13.00'},
  {trouble: {does: 'do-and-fail'}, choice: '使用', amount: '¥7.00'},
] as const)(
  'if no amounts come for the choice of the account ($trouble.does), nothing can be paid until a retry has brought them',
  async ({trouble, choice, amount}) => {
    // After a lost or empty answer the new choice stays checked; after the reported failure the
    // old one returns. The retry sends whichever is checked, hence 13.00 in the first two cases
    // and 7.00 in the last.
    choices.push('allow')
    const {sandbox} = await open()
    await leaveBy('确定')
    await sandbox.trouble('*/againFeeUploadIn', {...trouble, times: 1})
    await press('不使用')
    expect(screen.getByRole('radio', {name: choice})).toBeChecked()
    expect(screen.queryByText('¥7.00')).toBeNull()
    expect(screen.getByRole('button', {name: '去支付'})).toBeDisabled()
    await press('重试')
    expect(screen.getByText(amount)).toBeVisible()
    expect(screen.getByRole('button', {name: '去支付'})).toBeEnabled()
  },
)

test('after a visit to another app the choice of the account stays, whatever fails, and the old amounts can’t be paid', async () => {
  // One permission for the first opening, one for the return below, and one for each round of the
  // loop.
  choices.push('allow', 'allow', 'allow', 'allow')
  const listen = jest.spyOn(miniProgramHost!, 'onAppShow')
  const {sandbox} = await open()
  await leaveBy('确定')
  await press('不使用')
  // Calls the listener that the page has registered with the host. The scene 0 stands for a return
  // from somewhere other than the insurer's mini program.
  const comeBack = () => change(() => listen.mock.calls[0]![0]({scene: 0}))
  // The new settlement brings no amounts, so the page offers a retry instead of the bill.
  await sandbox.trouble('*/presettle', {does: 'lose-answer', times: 1})
  await comeBack()
  await leaveBy('确定')
  expect(screen.queryByText('去支付')).toBeNull()
  // The first round starts from the failed page by its retry, the second from the bill by another
  // return. Each settles anew and has to send the choice again. If that fails, the choice stays
  // checked but can't be paid.
  for (const status of [500, 200]) {
    await sandbox.trouble('*/againFeeUploadIn', {does: 'fail', status, times: 1})
    await (status === 500 ? press('重试') : comeBack())
    await leaveBy('确定')
    expect(screen.getByRole('radio', {name: '不使用'})).toBeChecked()
    expect(screen.getByRole('button', {name: '去支付'})).toBeDisabled()
    await press('重试')
    expect(screen.getByRole('radio', {name: '不使用'})).toBeChecked()
    expect(screen.getByText('¥13.00')).toBeVisible()
  }
})

test.each([
  {choice: 'fail', lost: 0, says: '支付失败 ¥20.00'},
  {choice: 'pay', lost: 2, says: '支付中 ¥20.00', later: '就医费用支付成功 ¥20.00'},
])('after "$choice" and $lost failed requests the result is "$says"', async ({choice, lost, says, later = says}) => {
  // Where no `later` is given, the first text must still be there after three more seconds. With
  // two lost requests the page first says that the payment is under way, then finds out by asking
  // again.
  choices.push('allow', choice)
  await open({before: (sandbox) => sandbox.trouble(RESULT, {does: 'fail', times: lost})})
  await leaveBy('确定')
  await press('去支付')
  await press('知道了')
  await pass(2000)
  expect(screen.getByText(says)).toBeVisible()
  await pass(3000)
  expect(screen.getByText(later)).toBeVisible()
})

test.each<{how: string; before: Options['before']}>([
  {
    how: 'a failure',
    // Only the Chinese part of a failure's message reaches the buyer: the prefix `E700: ` is cut
    // off, which leaves the text of `NO`.
    before: ({trouble}) => trouble('*/getAuthUrl', {does: 'fail', code: '700', message: `E700: ${NO}`}),
  },
  ...[701, 702].map((code) => ({
    how: `the answer ${code}`,
    before: ({trouble}: Sandbox) => trouble('*/getAuthUrl', {does: 'answer', data: {code, msg: NO}}),
  })),
])("a partner's order that the insurer refuses by $how ends on the partner's result", async ({before}) => {
  const {shown} = await open({stored: {platformOrd: '{"ordId":"A9","type":"MT"}'}, before})
  // Spreading `shown()` lets its other fields pass, while the name and the parameters must match
  // in full. `toMatchObject` would accept additional parameters.
  expect(shown()).toEqual({
    ...shown(),
    name: 'PlatformEBaoResult',
    params: {orderId: 'A9', type: 'MT', told: {payResult: 2, errMsg: NO}},
  })
  expect(screen.getByText('支付失败')).toBeVisible()
  // A refused order stays stored together with the reason, unlike a paid one, which is removed.
  expect(await storage.get('platformOrd')).toBeTruthy()
  expect(await storage.get('errMsg')).toBe(NO)
})

test('a partner’s order is paid under the partner’s id, leaves no choice of the account, and is then forgotten', async () => {
  choices.push('allow', 'pay')
  // The route names the order 4 and the storage the partner's 5. The payment has to be sent for 5.
  const {sent, shown} = await open({stored: {platformOrd: '{"ordId":5,"type":"MT"}'}}, {tradeOrderId: 4})
  await leaveBy('确定')
  expect(screen.getByText('¥7.00')).toBeVisible()
  expect(screen.queryByRole('radio')).toBeNull()
  await press('去支付')
  await press('知道了')
  await pass(2000)
  expect(sent(WX_PAY)).toMatchObject([{body: {orderId: 5, platform: 'MT'}}])
  expect(shown()).toMatchObject({name: 'EBaoResult', params: {orderId: 5}})
  expect(await storage.get('platformOrd')).toBeNull()
})

test('an insurance that needs no permission reports the result to the mini program behind the order', async () => {
  // No entry for a permission, since this channel goes straight to the amounts.
  choices.push('pay')
  const goBack = jest.spyOn(miniProgramHost!, 'navigateBackMiniProgram')
  const payment = {channel: 'SHEN_ZHEN_EBAO', outCode: 'M7', longitude: '121.5', latitude: '31.2'}
  const {sent, shown} = await open({}, payment)
  // The partner's code and the place must arrive under the same names as in the route. The channel
  // isn't looked for in the request.
  const {channel, ...place} = payment
  expect(sent('*/yyb/beforePayOrder')[0]!.body).toMatchObject({id: 7, ...place})
  await press('不使用')
  expect(sent('*/yyb/againFeeUploadIn')[0]!.body).toMatchObject({orderId: 5, acctUsedFlag: 0})
  expect(screen.getByText('¥13.00')).toBeVisible()
  await press('去支付')
  await press('知道了')
  await pass(2000)
  // The result goes to the mini program that opened this one, and no result page is shown.
  expect(goBack).toHaveBeenCalledWith({extraData: {payResult: 1}})
  expect(shown().name).toBe('About')
})

describe('a mini program that the phone has ended during the visit to the insurer', () => {
  // Reports the return as soon as the page starts to listen, as happens after a restart. It has to
  // be set up before `open`, and holds for one registration only.
  const comeBack = (referrerInfo: object) =>
    jest.spyOn(miniProgramHost!, 'onAppShow').mockImplementationOnce((listener) => {
      listener({scene: FROM_MINI_PROGRAM, referrerInfo})
      return () => {}
    })

  test('goes on with the permission that the buyer has given', async () => {
    choices.push('allow', 'pay')
    await open()
    await press('确定')
    // What the first run has stored is all that the second one gets to recognise the return.
    const stored = {from: (await storage.get('from'))!}
    comeBack({appId: INSURANCE_AUTHORISATION, extraData: {retCode: 0, authCode: 'insurance-authorised'}})
    await open({stored})
    expect(screen.getByText('¥7.00')).toBeVisible()
    expect(await storage.get('from')).toBeNull()
  })

  test('doesn’t take the payment of another order for this one’s', async () => {
    choices.push('allow')
    comeBack({appId: 'insurer'})
    // The stored payment belongs to the order 4 and the page to 5. So the return says nothing
    // about this order, and the permission is asked for as usual.
    await open({stored: {YYBOrderId: '4'}})
    await leaveBy('确定')
    expect(screen.getByText('¥7.00')).toBeVisible()
  })

  test('shows how the payment has ended', async () => {
    choices.push('allow', 'pay')
    await open()
    await leaveBy('确定')
    await press('去支付')
    await press('知道了')
    const stored = {YYBOrderId: (await storage.get('YYBOrderId'))!}
    comeBack({appId: 'insurer'})
    // The route has no order id this time, so the 5 can come only from the storage. It is text
    // there, hence '5' below.
    const {shown, sent} = await open({stored}, {tradeOrderId: undefined})
    await pass(1000)
    expect(sent(RESULT)[0]!.body).toMatchObject({orderId: '5'})
    expect(shown()).toMatchObject({name: 'EBaoResult', params: {orderId: '5'}})
  })
})

test('another visit to the insurer’s permission page doesn’t ask for the permission again', async () => {
  choices.push('allow')
  const listen = jest.spyOn(miniProgramHost!, 'onAppShow')
  const {sent} = await open()
  await leaveBy('确定')
  const [comeBack] = listen.mock.calls[0]!
  // This return carries no `extraData`, so there is no new answer about the permission. The one
  // already given must stay in use.
  await change(() => comeBack({scene: FROM_MINI_PROGRAM, referrerInfo: {appId: INSURANCE_AUTHORISATION}}))
  expect(sent('*/getAuthUrl')).toHaveLength(1)
})

test('an expired permission, and a settlement without amounts, are asked for again', async () => {
  choices.push('allow', 'allow')
  // The old permission number makes the first settlement fail, which is why the test begins with a
  // retry. The second failure is the empty answer, and each one costs a new permission.
  const {sandbox} = await open({}, {reset: {payAuthNo: 'YB-old'}})
  await sandbox.trouble('*/presettle', {does: 'answer', data: null, times: 1})
  await press('重试')
  await leaveBy('确定')
  expect(screen.queryByText('去支付')).toBeNull()
  await press('重试')
  await leaveBy('确定')
  expect(screen.getByText('¥7.00')).toBeVisible()
})

test('a permission in a link is ignored, and the buyer is asked for theirs', async () => {
  choices.push('allow')
  // Text instead of an object, as a link would bring it.
  await open({}, {reset: 'YB-foreign'})
  await leaveBy('确定')
  expect(screen.getByText('¥7.00')).toBeVisible()
})

test.each([
  {lost: '*/getAuthUrl', channel: 'SHENZHEN_ONLINE_MEDICAL', shows: '前往医保授权'},
  {lost: '*/beforePayOrder', channel: 'SHEN_ZHEN_EBAO', shows: '¥7.00'},
])('a buyer whose answer to $lost is lost stays on the page, and can try again', async ({lost, channel, shows}) => {
  await open({before: ({trouble}) => trouble(lost, {does: 'lose-answer', times: 1})}, {channel})
  // The same wait as in the test below, where a refused order has led back by then. Here the page
  // must still be open.
  await pass(2000)
  await press('重试')
  expect(screen.getByText(shows)).toBeOnTheScreen()
})

// Unlike a lost answer, these cases are final: a closed order, no permission page to open, and a
// refusal by the insurer. A retry couldn't help, so the page closes by itself.
test.each<{why: string; payment?: object; before: Options['before']}>([
  {why: 'is closed', before: ({setData}) => setData({contracts: {7: {closedAt: 1}}})},
  {why: 'has no page for the permission', before: ({trouble}) => trouble('*/getAuthUrl', {does: 'answer', data: ''})},
  {
    why: 'the insurer refuses',
    payment: {channel: 'SHEN_ZHEN_EBAO'},
    before: ({trouble}) => trouble('*/beforePayOrder', {does: 'answer', data: {infcode: -1, err_msg: NO}}),
  },
])('an order that $why leads back', async ({payment, before}) => {
  const {shown} = await open({before}, payment)
  await pass(2000)
  expect(shown().name).toBe('About')
})
