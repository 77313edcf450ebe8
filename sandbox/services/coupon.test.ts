/** @jest-environment node */
import type {CampaignCouponGroup} from '@/api/coupon'
import {DAY} from '../time'
import {visitor} from '../visitor'

type Ask = ReturnType<typeof visitor>

const receive = (ask: Ask, couponID = 8211) =>
  ask('POST /api/promotion/web/coupon/receiveCampaignCoupon', {couponID, promotionCampaignID: 821})

async function offered(ask: Ask) {
  const {data} = await ask('POST /api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon', {
    campaignIds: [822, 821],
  })
  return data.map((group: CampaignCouponGroup) => group.promotionCampaignID)
}

test('a guest sees the offers; a user receives each once, and keeps it', async () => {
  const ask = visitor()
  expect(await offered(ask)).toEqual([822, 821])
  expect((await receive(ask)).status).toBe(401)

  await ask('POST /sandbox/sign-in', {})
  expect((await receive(ask)).success).toBe(true)
  expect((await receive(ask)).code).toBe('coupon.limit.reached')
  expect(await offered(ask)).toEqual([822])

  const {users, coupons} = await ask('GET /sandbox/data')
  const [owned, ...others] = users[90001].coupons
  expect([owned.couponId, owned.endAt - owned.startAt, others]).toEqual([8211, 7 * DAY, []])
  expect(coupons[8211].stock).toBe(1999)
})

test.each([
  {code: 'coupon.stock.short', data: {coupons: {8211: {stock: 0}}}},
  {code: 'coupon.campaign.ended', data: {couponCampaigns: {821: {endAt: Date.UTC(2020, 0)}}}},
  {code: 'coupon.campaign.not.started', data: {couponCampaigns: {821: {startAt: Date.UTC(2999, 0)}}}},
  {code: 'coupon.not.offered', data: {couponCampaigns: {821: {couponIds: []}}}},
])('neither offered nor given: $code', async ({code, data}) => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {})
  await ask('POST /sandbox/data', data)
  expect(await offered(ask)).toEqual([822])
  expect((await receive(ask)).code).toBe(code)
})
