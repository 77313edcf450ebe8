import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

test('a campaign’s coupons say what they are, and can be received', async () => {
  const {sent} = await openPage('ApplyCoupon', {campaignId: 825}, {as: mobiles.shopper})
  expect(screen.getByText('健康讲座听众券 满39减6')).toBeVisible()
  await press(screen.getAllByText('立即领取')[1]!)
  expect(screen.getByText('领取成功')).toBeOnTheScreen()
  expect(sent('*/receiveCampaignCoupon')[0]?.body).toMatchObject({couponID: 8252, promotionCampaignID: 825})
})

test('without a coupon it says so', async () => {
  await openPage('ApplyCoupon', {campaignId: 1}, {as: mobiles.shopper})
  expect(screen.getByText('暂无优惠券')).toBeVisible()
})
