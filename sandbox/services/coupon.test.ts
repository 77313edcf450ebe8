/** @jest-environment node */
import type {CampaignCouponGroup, MemberCoupon} from '@/api/coupon'
import {DAY} from '../time'
import {visitor} from '../visitor'

type Ask = ReturnType<typeof visitor>

/**
 * Defaults to coupon 8211 of campaign 821, the pair that most of these tests change or receive.
 */
const receive = (ask: Ask, couponID = 8211) =>
  ask('POST /api/promotion/web/coupon/receiveCampaignCoupon', {couponID, promotionCampaignID: 821})

/**
 * Asks for 822 before 821, so the expected lists also show that the answer keeps the order of the
 * request.
 */
async function offered(ask: Ask) {
  const {data} = await ask('POST /api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon', {
    campaignIds: [822, 821],
  })
  return data.map((group: CampaignCouponGroup) => group.promotionCampaignID)
}

test('guests see the offered coupons, but only users can receive them, once each', async () => {
  const ask = visitor()
  expect(await offered(ask)).toEqual([822, 821])
  expect((await receive(ask)).status).toBe(401)

  await ask('POST /sandbox/sign-in', {})
  expect((await receive(ask)).success).toBe(true)
  expect((await receive(ask)).code).toBe('coupon.limit.reached')
  // Once the user owns 8211, campaign 821 has no coupon left to offer and drops out as a whole.
  expect(await offered(ask)).toEqual([822])

  const {users, coupons} = await ask('GET /sandbox/data')
  // A received coupon is added at the end of the user's list, so the last one is the new one.
  const [owned] = users[90001].coupons.slice(-1)
  expect([owned.couponId, owned.endAt - owned.startAt]).toEqual([8211, 7 * DAY])
  // Three tries were made, by the guest and twice by the user, and the stock reflects the single
  // one that succeeded.
  expect(coupons[8211].stock).toBe(1999)
})

// Each row changes one thing about coupon 8211 or its campaign. The years 2020 and 2999 lie far
// enough from the present for the result not to depend on the day of the run.
test.each([
  {code: 'coupon.stock.short', data: {coupons: {8211: {stock: 0}}}},
  {code: 'coupon.campaign.ended', data: {couponCampaigns: {821: {endAt: Date.UTC(2020, 0)}}}},
  {code: 'coupon.campaign.not.started', data: {couponCampaigns: {821: {startAt: Date.UTC(2999, 0)}}}},
  {code: 'coupon.not.offered', data: {couponCampaigns: {821: {couponIds: []}}}},
])('a coupon that can’t be received isn’t offered either: $code', async ({code, data}) => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {})
  await ask('POST /sandbox/data', data)
  // Campaign 822 is untouched by the rows, so its presence shows that the change hides one
  // campaign and not the whole list.
  expect(await offered(ask)).toEqual([822])
  expect((await receive(ask)).code).toBe(code)
})

test('a merchant offers only coupons for its shops, and none that need a link', async () => {
  const ask = visitor()
  const find = async (merchantId: number | null) => {
    const {data} = await ask('POST /api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon', {merchantId})
    return data.map((group: CampaignCouponGroup) => group.promotionCampaignID)
  }
  // Without a merchant there is no filter by shop. The ids come in ascending order because
  // JavaScript lists integer keys that way.
  expect(await find(null)).toEqual([821, 822, 823, 824])
  expect(await find(31)).toEqual([821, 822, 823])

  const flow = 'POST /api/pellmar/flow/marketing_PagingBenefitCampaignLinkBOFlow'
  // Campaign 825 isn't in the lists above because it needs a link. Here it is asked for by its id,
  // and page 2 of size 1 holds the second of its two links.
  const {data} = await ask(flow, [{campaign: {id: {value: '825'}}, queryParams: {page: {no: 2, size: 1}}}])
  expect(data).toMatchObject({total: 2, data: [{benefit: {id: 8252}, campaign: {id: 825}}]})
})

test('receiving several coupons at once names those that are refused', async () => {
  const ask = visitor()
  const path = 'POST /api/promotion/web/coupon/batchReceiveCampaignCoupon'
  const wanted = [
    {couponID: 8211, promotionCampaignID: 821},
    {couponID: 8231, promotionCampaignID: 823},
  ]
  // A guest is turned away for the request as a whole and doesn't get a list of refused coupons.
  expect((await ask(path, wanted)).status).toBe(401)
  await ask('POST /sandbox/sign-in', {})
  // One refusal makes isSuccess false, yet 8211 isn't named, as it was received.
  expect((await ask(path, wanted)).data).toEqual({isSuccess: false, couponIds: [8231]})
})

test('the wallet counts the coupons as it lists them, the latest first', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {})
  const exchange = (couponCode: string) => ask('POST /api/coupon/web/coupon/receiveCoupon', {couponCode})
  expect((await exchange('WRONG-CODE')).message).toContain('SONGGUO88')
  // The leading space and the small letters don't matter, and the next line shows that both
  // spellings count as the same coupon.
  expect((await exchange(' songguo88')).success).toBe(true)
  expect((await exchange('SONGGUO88')).code).toBe('coupon.limit.reached')

  const {data: counts} = await ask('POST /api/coupon/web/coupon/queryMemberCouponInfo')
  // The counts are taken after the exchange and match the lengths of the three lists below: 3, 1
  // and 1.
  expect(counts).toEqual({availableQty: 3, usedQty: 1, invalidQty: 1})
  const {data: stats} = await ask('GET /api/mirb/user/home-stats')
  expect(stats.couponStats.availableQty).toBe(3)

  const list = async (couponStatus: object) => {
    const {data} = await ask('POST /api/coupon/web/coupon/pagingMemberCoupon', {couponStatus})
    return data.data.map((own: MemberCoupon) => own.coupon?.id)
  }
  // The filter comes in two shapes, a collection with values or a single value, and both have to
  // work.
  expect(await list({values: ['NOTUSE', 'PART_USE'], type: 'Collection'})).toEqual([8261, 8231, 8241])
  expect(await list({value: 'USE', type: 'One'})).toEqual([8201])
  expect(await list({value: 'INVALID', type: 'One'})).toEqual([8202])
})
