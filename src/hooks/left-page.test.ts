import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, visitOtherApp} from '@/testing/open-page'

const fails = {does: 'fail', message: '系统繁忙'} as const
const message = () => screen.queryByTestId('toast-message')

/** These pages ask for something, and depending on the answer for more. `path` is the later request. */
test.each<{route: RouteName; params: object; as?: string; path: string}>([
  {route: 'HealthyBeansExchange', params: {cardNo: '310000900011', merchantId: 31}, path: '*/queryMerchantPoint'},
  {route: 'GroupDetail', params: {scene: '700501-700500'}, path: '*/group-order/search'},
  {route: 'DistributionShop', params: {}, as: mobiles.employee, path: '*/distribute/shopItem/page'},
])('nobody reads on another page or after a night that a later request of $route has failed', async (row) => {
  const {route, params, path, as = mobiles.shopper} = row
  const {sandbox, sent} = await openPage(route as 'GroupDetail', params, {
    as,
    async before({trouble}) {
      await trouble(path, {does: 'slow', ms: 1000, times: 1})
      await trouble(path, fails)
    },
  })
  expect(sent(path)).toHaveLength(1)
  await change(() => NavigationService.push('About'))
  await pass(1500)
  expect(message()).toBeNull()

  await sandbox.endTrouble()
  await change(NavigationService.goBack)
  await sandbox.trouble(path, fails)
  const before = sent(path).length
  await visitOtherApp(8 * 60 * 60_000)
  expect(sent(path).length).toBeGreaterThan(before)
  expect(message()).toBeNull()
})
