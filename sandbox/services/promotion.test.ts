/** @jest-environment node */
import type {CampaignGoods} from '@/api/item/product'
import type {PromotionCampaign} from '@/api/promotion'
import {visitor} from '../visitor'

/**
 * Asks for flash sale sessions that are running or still to come, so ended ones drop out of the
 * list.
 */
const OPEN_SESSIONS = {
  promotionTemplateTypeDict: {value: 'SECKILL'},
  promotionCampaignStatusDict: {values: ['ACTIVE', 'INIT']},
}

test('sessions of a flash sale begin, end and return on time', async () => {
  const ask = visitor()
  const after = async (hours: number) => {
    // Each call moves the clock further: 0, then 8, then 16 hours after the start.
    await ask('POST /sandbox/clock', {seconds: hours * 3600})
    const open: PromotionCampaign[] = (
      await ask('POST /api/promotion/web/campaign/pagingPromotionCampaign', OPEN_SESSIONS)
    ).data.data
    const first = (await ask('POST /api/promotion/web/campaign/simpleInfo?id=801')).data
    // Session 801 is also asked for by its id, since the list doesn't show it once it has ended.
    return [first.promotionCampaignStatusDict, ...open.map((one) => `${one.id} ${one.promotionCampaignStatusDict}`)]
  }
  expect(await after(0)).toEqual(['ACTIVE', '801 ACTIVE', '802 INIT'])
  expect(await after(8)).toEqual(['ENDED', '802 ACTIVE', '803 INIT'])
  // After 16 hours session 801 is waiting again, for its next round, while 802 has ended.
  expect(await after(8)).toEqual(['INIT', '801 INIT', '803 ACTIVE'])
})

test('goods show the price of the running or next session, and those off the shelf are left out', async () => {
  const ask = visitor()
  const prices = async (body: object) =>
    (await ask('POST /api/item/shopItem/withpmo', body)).data.map(({shopSkuTO, promotionDiscountTO}: CampaignGoods) => [
      shopSkuTO.salePrc,
      promotionDiscountTO?.payAmount,
    ])
  // The first two prices are cut to 60 percent: 12.8 × 0.6 = 7.68 and 9.9 × 0.6 = 5.94. The third
  // product has no session, and the last two ids yield no entry instead of an error.
  expect(await prices({ids: [111021, 111011, 111031, 101081, 7]})).toEqual([
    [12.8, 7.68],
    [9.9, 5.94],
    [19.9, undefined],
  ])
  // The shop filter drops the first id, and 9.4 × 0.6 = 5.64 remains.
  expect(await prices({ids: [111011, 311011], shopId: 303})).toEqual([[9.4, 5.64]])
})
