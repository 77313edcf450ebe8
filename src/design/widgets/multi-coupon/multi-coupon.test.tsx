import {screen} from '@testing-library/react-native'
import {finishLogin, loginIntercept} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, pass, press, settle} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'
import type {Sandbox} from '../../../../sandbox/control-client'

const RECEIVE = '*/receiveCampaignCoupon'
const OFFERS = '*/queryCouponCenterOfCampaignCoupon'
const couponList = [823, 821, 822, 824]
const all = ['9折', '¥5', '¥10', '实物']

const values = () => screen.queryAllByText(/^(¥[\d.]+|[\d.]+折|实物)$/)

test.each([
  {settings: {}, shown: all},
  {settings: {rows: '5'}, shown: all.slice(0, 3)},
  {settings: {rows: 5, listType: '横向滑动优惠券'}, shown: all},
  {settings: {rows: 2, listType: '横向滑动优惠券'}, shown: all.slice(0, 2)},
  {settings: {listType: '别的'}, shown: []},
  {settings: {couponList: 'none'}, shown: []},
])('$settings shows $shown', async ({settings, shown}) => {
  await openWidget('multi-coupon', {couponList, ...settings})
  expect(screen.getByText('领券中心')).toBeVisible()
  expect(values()).toHaveLength(shown.length)
  shown.forEach((value, place) => expect(values()[place]).toHaveTextContent(value))
})

test('a coupon is received once, however often it is pressed, and is then no longer offered', async () => {
  const {sandbox, sent} = await openWidget('multi-coupon', {couponList: [821, 822]}, {as: mobiles.shopper})
  await sandbox.trouble(RECEIVE, {does: 'slow', ms: 500})
  await sandbox.trouble(OFFERS, {does: 'slow', ms: 500})
  await press('满59元可用')
  await press('满59元可用')
  await pass(500)
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
  await press('满59元可用')
  await pass(500)

  expect(sent(RECEIVE).map(({body}) => body)).toMatchObject([{couponID: 8211, promotionCampaignID: 821, userID: 90001}])
  expect(screen.queryByText('满59元可用')).toBeNull()
  expect(screen.getByText('满99元可用')).toBeVisible()
})

test('a coupon is no longer offered if only the answer was lost', async () => {
  const {sandbox} = await openWidget('multi-coupon', {couponList: [821, 822]}, {as: mobiles.shopper})
  await sandbox.trouble(RECEIVE, {does: 'lose-answer', times: 1})
  await press('满59元可用')
  expect(screen.queryByText('满59元可用')).toBeNull()
  expect(screen.getByText('满99元可用')).toBeVisible()
})

test('a refusal shows its message, and the card can be pressed again', async () => {
  const {sandbox} = await openWidget('multi-coupon', {couponList: [821]}, {as: mobiles.shopper})
  await sandbox.trouble(RECEIVE, {does: 'fail', message: '领取的人太多，请稍后再试', times: 1})
  await press('立即领取')
  expect(screen.getByText('领取的人太多，请稍后再试')).toBeOnTheScreen()
  expect(screen.queryByText('领取成功')).toBeNull()

  await press('立即领取')
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
})

test('a guest who has declined to sign in can still do so with a retry', async () => {
  const before = (sandbox: Sandbox) => sandbox.trouble(OFFERS, {does: 'fail', status: 401})
  const {shown} = await openWidget('multi-coupon', {couponList: [821]}, {before})
  expect(shown().name).toBe('Login')
  await change(NavigationService.goBack)
  expect(shown().name).toBe('Activity')
  await press('加载失败 重试')
  expect(shown().name).toBe('Login')
})

test('a guest is led to the login, and receives the coupon after it', async () => {
  const {sandbox, shown, stack} = await openWidget('multi-coupon', {couponList: [821]})
  await press('立即领取')
  expect(shown().name).toBe('Login')

  await sandbox.signIn()
  void finishLogin()
  await settle()
  expect(stack()).toEqual(['Main', 'Activity'])
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
})

test('coupons that a user owns disappear after the login', async () => {
  const {sandbox} = await openWidget('multi-coupon', {couponList: [821, 823]})
  expect(values()).toHaveLength(2)
  await change(() => void loginIntercept())
  await sandbox.signIn()
  await change(finishLogin)
  expect(screen.getByText('领券中心')).toBeVisible()
  expect(values()).toHaveLength(1)
})

test('coupons that failed to load can be retried', async () => {
  await openWidget(
    'multi-coupon',
    {couponList: [821]},
    {before: (sandbox) => sandbox.trouble(OFFERS, {does: 'fail', times: 1})},
  )
  await press(/重试/)
  expect(screen.getByText('满59元可用')).toBeVisible()
})

test('the heading leads to more coupons', async () => {
  const {shown} = await openWidget('multi-coupon', {couponList: [821], moreLink: '/coupons/center'})
  await press('查看更多')
  expect(shown().name).toBe('CouponCenter')
})
