/*
 * Checks on whole pages that content which changed in the backend is read again when the person
 * comes back from another app after a long time. Each test changes the sandbox behind the open
 * page, or cuts it off, and then leaves the app for a chosen time.
 */
import {screen} from '@testing-library/react-native'
import {pictures} from '@/platform/pictures'
import {mobiles, openPage, press, visitOtherApp} from '@/testing/open-page'

const as = mobiles.shopper
const MINUTE = 60_000
const NIGHT = 8 * 60 * MINUTE

test('a cart that another phone has emptied is empty after a night', async () => {
  const {sandbox} = await openPage('Cart', {}, {as})
  const {users} = await sandbox.getData()
  const [{profile}] = Object.values(users).filter((user) => user.profile.mobile === as)
  await sandbox.setData({users: {[profile.id]: {cart: []}}})
  // A short absence keeps the old cart, which also proves that the page had not noticed the change
  // by itself.
  await visitOtherApp(4 * MINUTE)
  expect(screen.queryByText('购物车中没有商品喔')).toBeNull()
  await visitOtherApp(NIGHT)
  expect(screen.getByText('购物车中没有商品喔')).toBeOnTheScreen()
})

test('after two weeks an expired coupon can’t be used, once the phone has a network again', async () => {
  const {sandbox} = await openPage('MyCoupon', {}, {as})
  await sandbox.trouble('*', {does: 'offline'})
  // Without a network the old coupons stay, and no message appears.
  await visitOtherApp(13 * 24 * 60 * MINUTE)
  expect(screen.getAllByText('立即使用')).toHaveLength(2)
  expect(screen.queryByText(/网络/)).toBeNull()
  await sandbox.endTrouble()
  await visitOtherApp(NIGHT)
  expect(screen.getAllByText('立即使用')).toHaveLength(1)
})

test('a group that was closed early invites nobody any more', async () => {
  const {sandbox} = await openPage('GroupDetail', {orderLineId: 700501, groupId: 700500}, {as})
  await sandbox.setData({groups: {700500: {expiredAt: Date.now()}}})
  await visitOtherApp(6 * MINUTE)
  expect(screen.queryByText('邀请参团')).toBeNull()
})

test('nothing is read again while the person chooses a picture', async () => {
  const {sent} = await openPage('CreateComment', {orderId: 701700}, {as})
  const before = sent('*').length
  // This promise never settles, so the picker is still open when the person returns.
  jest.spyOn(pictures, 'pick').mockReturnValueOnce(new Promise(() => {}))
  await press(screen.getAllByLabelText('添加图片')[0]!)
  await press('相册')
  await visitOtherApp(NIGHT)
  expect(sent('*')).toHaveLength(before)
})
