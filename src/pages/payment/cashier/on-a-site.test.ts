/*
 * Tests the cashier under the conditions of a browser: no other apps, the web version of the pay
 * bridge and a fake `links.openSite`. The backend is a sandbox, whose offers and answers the tests
 * change to see which page, message or way to pay follows.
 */
import {screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {NavigationService} from '@/services/navigation'
import {change, pass, press} from '@/testing/open-page'
import {openCashier} from '../shared/testing'

// With a real backend, a browser has no wallet.
jest.mock('@/platform/other-apps', () => ({hasOtherApps: () => false}))
jest.mock('@/platform/pay-bridge', () => jest.requireActual('@/platform/pay-bridge/index.web'))

// A payment's site may refuse to show in a frame.
const openSite = jest.fn<Promise<boolean>, Parameters<NonNullable<typeof links.openSite>>>()
// With `openSite` set, `payOnPage` takes its branch for browsers and doesn't open the page
// `WebPage`. `void` keeps the hook from returning the mock, as Jest accepts only a promise or
// nothing.
beforeAll(() => void (links.openSite = openSite))

const FIRST_PAY = '/api/trade/order/pay/first-pay'

test('in a browser, whoever refuses to open Alipay’s site can still pay, and only the site that opens leads to the result', async () => {
  const {sandbox, sent, shown, stack} = await openCashier()
  openSite.mockResolvedValueOnce(false)
  await press('确定支付¥24.80')
  expect(sent(FIRST_PAY)).toMatchObject([{body: {payChannel: 'ALIPAY_WAP'}}])
  expect(openSite).toHaveBeenCalledWith(expect.stringMatching(/^https:.*payment/), expect.any(Function))
  // Longer than the longest delay before a result in `usePay`, 2000, so a late change of page
  // would be noticed.
  await pass(3000)
  expect(shown().name).toBe('Cashier')

  openSite.mockResolvedValueOnce(true)
  await press('确定支付¥24.80')
  expect(screen.getByText('支付中')).toBeVisible()
  // The result has taken the place of the cashier, so going back doesn't lead to it.
  expect(stack()).toEqual(['Main', 'About', 'Checkout'])
  const [contract] = (await sandbox.getPlaced()).contracts
  // The second press made a new payment and the first one was closed, which leaves a single
  // payment pending.
  expect(contract!.payments.map(({status}) => status)).toEqual(['PAY_CLOSED', 'PAY_PENDING'])
})

// The first two values aren't strings and the third doesn't start with http or https. `payOnPage`
// turns each of them down with a message before it would open a site.
test.each([null, {}, '/pay/7'])(
  'without an address to pay at (%j), the order isn’t shown as being paid',
  async (redirectInfo) => {
    const {sandbox, shown} = await openCashier()
    await sandbox.trouble(FIRST_PAY, {does: 'answer', data: {outOrderNo: '7', redirectInfo}})
    await press('确定支付¥24.80')
    expect(screen.getByText('响应异常')).toBeTruthy()
    expect(shown().name).toBe('Cashier')
  },
)

test('in a browser, a medical insurance that only Alipay’s app takes is not offered, and the next way to pay is chosen', async () => {
  const offer = (...payChannels: string[]) => ({shops: {301: {payChannels}}})
  const insurance = 'SHANGHAI_MEDICAL_INSURANCE_ALIPAY'
  const {sandbox, shown} = await openCashier({before: ({setData}) => setData(offer(insurance, 'MOCKPAY'))})
  // Replacing the page mounts a new cashier, which reads the offer as it is now. The parameters
  // stay the same but for `medicalType`.
  const reopen = () =>
    change(() =>
      NavigationService.replace('Cashier', {...shown().params, medicalType: 'SHANGHAI_WANXU_MEDICAL'} as never),
    )
  const ways = () => screen.queryAllByRole('radio').map(({props}) => props.accessibilityLabel)
  await reopen()
  expect(ways()).toEqual(['模拟支付'])
  expect(screen.getByRole('radio')).toBeChecked()
  // Now the insurance is the whole offer, so no channel is left and the page says so in place of
  // the counter.
  await sandbox.setData(offer(insurance))
  await reopen()
  expect(ways()).toEqual([])
  expect(screen.getByText('暂无可用的支付方式')).toBeVisible()
})
