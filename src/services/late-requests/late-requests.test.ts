/*
 * Runs three scenarios on each request that must not be made twice: one the gateway gives up, one
 * that is slow, and one still open when the app starts again. A row of the table tells how to
 * reach the button and which path its request takes. The helpers open the page, hold up the
 * request in the sandbox and press again, and the requests recorded for that path show whether the
 * repeat was held back.
 */
import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {storage} from '@/platform/storage'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {Trouble} from '../../../sandbox/session'

const sale = {id: 1, at: 0, settledAt: 1, customerId: 83001, level: 1, shopSkuId: 105011, quantity: 1, amount: 100_00}

interface Errand {
  what: string
  route: RouteName
  params: object
  as: string
  data?: object
  fillIn?: () => Promise<unknown>
  button: string
  path: string
}

const errands: Errand[] = [
  {
    what: 'a payout',
    route: 'DistributionWithdraw',
    params: {payMethod: {id: 1}},
    as: mobiles.employee,
    data: {distribution: {withdrawLimit: 20}, users: {90002: {commissions: [sale]}}},
    button: '申请发放',
    path: '*/withdraw/apply',
  },
  {
    what: 'an exchange of points',
    route: 'HealthyBeansExchange',
    params: {cardNo: '310000900011', merchantId: 31, pointTypeId: 1},
    as: mobiles.shopper,
    button: '立即兑换',
    path: '*/point/exchange',
  },
  {
    what: 'a claim',
    route: 'AsApply',
    params: {tradeOrderId: 701700, tradeOrderLineId: '701701', asType: 'SALE_REFUND'},
    as: mobiles.shopper,
    async fillIn() {
      await press('售后原因')
      await press('确定')
    },
    button: '提交',
    path: '*/buyer/apply',
  },
]

/**
 * The options come last, so a `before` among them replaces the one that sets the errand's data.
 * The casts let one call serve routes whose parameters differ.
 */
const open = ({route, params, as, data = {}}: Errand, options?: Options) =>
  openPage(route as 'About', params as never, {as, over: ['Guide'], before: ({setData}) => setData(data), ...options})

/**
 * Presses the button, leaves, and presses it again on a new page with the same parameters. Only
 * the first request gets the trouble, so a second one would go through and be counted. The result
 * is a function because the tests let time pass before they count.
 */
async function pressOnTwoPages(errand: Errand, trouble: Trouble) {
  const {route, params, fillIn, button, path} = errand
  const {sandbox, sent} = await open(errand)
  await fillIn?.()
  await sandbox.trouble(path, {...trouble, times: 1})
  await press(button)
  await pressBack()
  await change(() => NavigationService.navigate(route as 'About', params as never))
  await fillIn?.()
  await press(button)
  return () => sent(path).length
}

test.each(errands)('$what that a gateway has given up is made once, even if people press again', async (errand) => {
  const countSent = await pressOnTwoPages(errand, {does: 'do-late', ms: 20_000})
  expect(screen.getByText(/可能仍在处理中/)).toBeOnTheScreen()
  // The first request has been carried out by now, so this third press is told of its success
  // instead of being refused as uncertain.
  await pass(20_000)
  await press(errand.button)
  expect(screen.getByText('之前已提交成功，这次没有提交')).toBeOnTheScreen()
  expect(countSent()).toBe(1)
})

test.each(errands)('$what that is slow is made once, even if people press again', async (errand) => {
  const countSent = await pressOnTwoPages(errand, {does: 'slow', ms: 3000})
  await pass(3000)
  // No third press is needed here: the second one waits for the first and then learns how it
  // ended.
  expect(screen.getByText('之前已提交成功，这次没有提交')).toBeOnTheScreen()
  expect(countSent()).toBe(1)
})

test.each(errands)(
  '$what that may be on its way isn’t sent again after a start without a known user',
  async (errand) => {
    const {fillIn, button, path} = errand
    const {sandbox} = await open(errand)
    await fillIn?.()
    await sandbox.trouble(path, {does: 'do-late', ms: 20_000})
    await press(button)
    // `sendNoted` writes its note before it sends, so the note is already stored while the request
    // has no answer. It is what the second start has to go by.
    const stored = {unansweredRequests: (await storage.get('unansweredRequests'))!}
    const before: Options['before'] = (next) => next.trouble('*/current-user', {does: 'fail'})
    const {sent} = await open(errand, {stored, before})
    await fillIn?.()
    await press(button)
    expect(screen.getByText(/可能仍在处理中/)).toBeOnTheScreen()
    // This `sent` belongs to the second start, so the request of the first one isn't in it and the
    // list must be empty.
    expect(sent(path)).toEqual([])
  },
)
