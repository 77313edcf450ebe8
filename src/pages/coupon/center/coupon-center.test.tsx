import {screen} from '@testing-library/react-native'
import {finishLogin, loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'

const as = mobiles.shopper
const OFFERS = '*/queryCouponCenterOfCampaignCoupon'
const first = (text: string) => screen.getAllByText(text)[0]!

test('a received coupon can be used at once, and stays when it is no longer offered', async () => {
  const {sent, shown} = await openPage('CouponCenter', {}, {as})
  await press(first('立即领取'))
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
  expect(screen.getAllByText('立即领取')).toHaveLength(1)
  await press('立即使用') // The second tap of a double tap.
  expect(shown().name).toBe('CouponCenter')

  await pass(1000)
  expect(sent(OFFERS)).toHaveLength(2)
  expect(screen.getByText('¥5')).toBeVisible()
  await press('立即使用')
  expect(shown().name).toBe('Search')
})

test('a guest who has declined to sign in can still do so with a retry', async () => {
  const {shown} = await openPage('CouponCenter', {}, {before: (it) => it.trouble(OFFERS, {does: 'fail', status: 401})})
  expect(shown().name).toBe('Login')
  await change(NavigationService.goBack)
  await press('重试')
  expect(shown().name).toBe('Login')
})

test('one press receives all coupons, and nothing is left to receive', async () => {
  const {sandbox, sent} = await openPage('CouponCenter', {}, {as})
  await sandbox.trouble(OFFERS, {does: 'slow', ms: 300, times: 1})
  await press('一键领取')
  await press('一键领取') // The second tap of a double tap.
  await pass(300)
  expect(sent('*/batchReceiveCampaignCoupon')).toHaveLength(1)
  expect(sent('*/batchReceiveCampaignCoupon')[0]?.body).toMatchObject([
    {couponID: 8211, promotionCampaignID: 821, userID: 90001},
    {couponID: 8221, promotionCampaignID: 822, userID: 90001},
  ])
  expect(screen.getByText('所有优惠券已收入囊中')).toBeOnTheScreen()
  expect(screen.getByText('暂无优惠券')).toBeVisible()
  expect(screen.getByRole('button', {name: '一键领取'})).toBeDisabled()
})

test('a partial success is reported, and the list is loaded again', async () => {
  const {sandbox} = await openPage('CouponCenter', {}, {as})
  await sandbox.setData({coupons: {8211: {stock: 0}}})
  await press('一键领取')
  expect(screen.getByText('领券失败，部分券可能超过了领取限制数量')).toBeOnTheScreen()
  expect(screen.getByText('暂无优惠券')).toBeVisible()
})

test('a guest is led to the login, and receives the coupon after it', async () => {
  const {sandbox, shown} = await openPage('CouponCenter', {})
  await press(first('立即领取'))
  expect(shown().name).toBe('Login')
  expect(screen.getByText('请登录后再领取优惠券。')).toBeOnTheScreen()

  await sandbox.signIn()
  void finishLogin()
  await settle()
  expect(shown().name).toBe('CouponCenter')
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
})

test('a coupon that is received while the list loads can be used', async () => {
  const {sandbox} = await openPage('CouponCenter', {}, {as})
  await press(first('立即领取'))
  await pass(900)
  await sandbox.trouble('*/receiveCampaignCoupon', {does: 'slow', ms: 300})
  await press('立即领取')
  await pass(300)
  expect(screen.getAllByText('立即使用')).toHaveLength(2)
  expect(screen.queryByText('立即领取')).toBeNull()
})

test('after the login, coupons that the user has are no longer offered', async () => {
  const {sandbox} = await openPage('CouponCenter', {})
  expect(screen.getAllByText('立即领取')).toHaveLength(4)
  await change(() => void loginIntercept())
  await sandbox.signIn()
  await change(finishLogin)
  expect(screen.getAllByText('立即领取')).toHaveLength(2)
})
