/*
 * Checks that a failed request stays silent when nobody is waiting for it: after the page was
 * left, or when the app comes back after a night. Each test makes requests fail, looks for the
 * toast and counts the requests, because silence alone could also mean that nothing was sent.
 */
import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {moveTo} from '@/testing/phone'

const fails = {does: 'fail', message: '系统繁忙'} as const
const message = () => screen.queryByTestId('toast-message')
const NIGHT = 8 * 60 * 60_000

interface Page {
  route: RouteName
  params: object
  as?: string
  path: string
}

/**
 * The cast lets one function open all of these routes, although each has its own type of params.
 */
const open = ({route, params, as = mobiles.shopper}: Page, before?: Options['before']) =>
  openPage(route as 'GroupDetail', params, {as, before})

/** These pages ask for something, and depending on the answer for more. `path` is the later request. */
const pages: Page[] = [
  {route: 'HealthyBeansExchange', params: {cardNo: '310000900011', merchantId: 31}, path: '*/queryMerchantPoint'},
  {route: 'GroupDetail', params: {scene: '700501-700500'}, path: '*/group-order/search'},
  {route: 'DistributionShop', params: {}, as: mobiles.employee, path: '*/distribute/shopItem/page'},
]
/** What these have loaded stays, so they don't ask again after a night. */
const lastingPages: Page[] = [
  {route: 'ShopHome', params: {shopId: 302, selectKey: 'item'}, path: '*/front-category/page'},
  {
    route: 'OrderCallExpress',
    params: {roleCategory: 'EXPRESS', allotOrderId: 1000741300},
    as: mobiles.employee,
    path: '*/getCarrierAccountList',
  },
]

test.each([...pages, ...lastingPages])(
  'nobody reads on another page that a later request of $route has failed, and a return sends it again',
  async (page) => {
    // The first rule delays one request by a second and the second one makes it fail. So the
    // failure comes when another page is already in front.
    const {sandbox, sent} = await open(page, async ({trouble}) => {
      await trouble(page.path, {does: 'slow', ms: 1000, times: 1})
      await trouble(page.path, fails)
    })
    expect(sent(page.path)).toHaveLength(1)
    await change(() => NavigationService.push('About'))
    // This is longer than the delay, so the failure has arrived before the message is looked for.
    await pass(1500)
    expect(message()).toBeNull()

    await sandbox.endTrouble()
    await change(NavigationService.goBack)
    // The first request is still counted, so more than one means that the return has sent another.
    expect(sent(page.path).length).toBeGreaterThan(1)
  },
)

test.each(pages)('nobody reads after a night that a later request of $route has failed', async (page) => {
  const {sandbox, sent} = await open(page)
  // The page has loaded by now, so only what is asked after the night can fail.
  await sandbox.trouble(page.path, fails)
  const before = sent(page.path).length
  await visitOtherApp(NIGHT)
  expect(sent(page.path).length).toBeGreaterThan(before)
  expect(message()).toBeNull()
})

test('nobody reads after a night that a product still can’t be loaded for a new place', async () => {
  const path = '*/shopItem/dynamic'
  const {sandbox, sent} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701})
  await sandbox.trouble(path, fails)
  await moveTo(39.9, 116.4)
  // While the page is in use, the same failure does show a message. This gives meaning to its
  // absence after the night.
  expect(message()).toBeOnTheScreen()
  // The toast has to be gone first. Otherwise the last check could find this one.
  await pass(4000)
  expect(message()).toBeNull()
  const before = sent(path).length
  await visitOtherApp(NIGHT)
  expect(sent(path).length).toBeGreaterThan(before)
  expect(message()).toBeNull()
})
