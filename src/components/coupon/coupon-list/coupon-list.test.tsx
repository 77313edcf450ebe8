/*
 * Opens a shop's coupon sheet as a signed-in shopper and checks what happens to an offer after the
 * press: it becomes usable, or the sheet closes with a message.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

const open = async () => {
  const page = await openPage('ShopHome', {shopId: 301}, {as: mobiles.shopper})
  await press(/所有优惠/)
  return page
}
const first = () => screen.getAllByText('立即领取')[0]!

test('a received coupon can be used from the sheet, and is gone when the sheet opens again', async () => {
  await open()
  await press(first())
  expect(screen.getByText('立即使用')).toBeVisible()
  // The sheet starts with two offers, so one is left after the first is received.
  expect(screen.getAllByText('立即领取')).toHaveLength(1)
  await press('关闭')
  await press(/所有优惠/)
  expect(screen.queryByText('立即使用')).toBeNull()
})

test('if a coupon can’t be received, the sheet closes and a message says why', async () => {
  const {sandbox} = await open()
  // The stock runs out only after the sheet has loaded, so the offer is still there to press.
  await sandbox.setData({coupons: {8211: {stock: 0}}})
  await press(first())
  expect(screen.getByText('优惠券已领完')).toBeOnTheScreen()
  expect(screen.queryByText('立即领取')).toBeNull()
})
