/*
 * Follows a campaign's coupons from the offer to the user's own list, through a double tap, a lost
 * connection and a link that is opened twice. Campaign 825 has several coupons, and the tests take
 * the second, 8252; campaign 1 shows the empty list.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

const OWN = '我的\n优惠券'

test('a campaign’s coupons say what they are, can be received once, and then lead to the user’s own', async () => {
  const {sent, shown} = await openPage('ApplyCoupon', {campaignId: 825}, {as: mobiles.shopper})
  expect(screen.getByText('健康讲座听众券 满39减6')).toBeVisible()
  await press(screen.getAllByText('立即领取')[1]!)
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
  await press(OWN) // The second tap of a double tap does nothing.
  expect(shown().name).toBe('ApplyCoupon')
  // Once this time has passed, a press counts as a new one and no longer as part of the double
  // tap.
  await pass(500)
  await press(OWN)
  expect(shown().name).toBe('MyCoupon')
  expect(sent('*/receiveCampaignCoupon').map(({body}) => body)).toMatchObject([
    {couponID: 8252, promotionCampaignID: 825},
  ])
})

test('a coupon that the user has already leads to their own, if the link is opened again', async () => {
  const {sandbox} = await openPage('ApplyCoupon', {campaignId: 825}, {as: mobiles.shopper})
  // Fails a single request, so the first press leaves the coupon on offer and the second receives
  // it.
  await sandbox.trouble('*/receiveCampaignCoupon', {does: 'offline', times: 1})
  await press(screen.getAllByText('立即领取')[1]!)
  expect(screen.queryByText(OWN)).toBeNull()
  await press(screen.getAllByText('立即领取')[1]!)
  // The pushed page knows nothing of the earlier receipt and offers the coupon again.
  await change(() => NavigationService.push('ApplyCoupon', {campaignId: 825}))
  await press(screen.getAllByText('立即领取')[1]!)
  expect(screen.getByText('每人限领1张，您已领取')).toBeOnTheScreen()
  expect(screen.getByText(OWN)).toBeVisible()
})

test('without a coupon it says so', async () => {
  await openPage('ApplyCoupon', {campaignId: 1}, {as: mobiles.shopper})
  expect(screen.getByText('暂无优惠券')).toBeVisible()
})
