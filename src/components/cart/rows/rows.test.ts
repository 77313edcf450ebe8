/*
 * Tests the cart's shop and campaign rows, mostly by pressing texts on a page with a sandboxed
 * backend. `open` fills the cart and adds campaigns before the page opens. The tests then check
 * what is on the screen, where the app navigated and which requests were sent. The link's label
 * and target are also tested alone, through `campaignLinkOf`.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'
import {campaignLinkOf} from './campaign-link'

/**
 * Requests that match this pattern are counted to tell whether the cart was loaded again.
 */
const CALCULATION = '*/cart/render'

const open = (skus: number[], route: 'Cart' | 'TabCart' = 'Cart') =>
  openPage(
    route,
    {},
    {
      as: mobiles.shopper,
      async before({getData, setData}) {
        const cart = skus.map((shopSkuId, index) => ({id: index + 1, shopSkuId, skuQty: 1}))
        // The cart's products get one more campaign each.
        const {campaigns} = await getData()
        // Copies of campaign 811 differ in id, tags and products only, so they behave like that
        // campaign of the platform.
        const more = [401, 402, 403].map((id) => ({...campaigns[811]!, id, playTags: `活动${id}`, productIds: [id]}))
        await setData({
          campaigns: Object.fromEntries(more.map((campaign) => [campaign.id, campaign])),
          users: {90001: {cart}},
        })
      },
    },
  )

// A missing amount doesn't have the same weight for each kind: a met gift campaign leads to its
// gifts even with 5 missing, but a met `deduction` with 5 missing still offers "Addon". For
// exchange goods, 5 missing together with `ALL` gives "View".
test.each([
  {satisfied: false, key: 'emit.free.gift', needFee: 5, label: 'Addon', toRewards: false},
  {satisfied: true, key: 'emit.free.gift', needFee: 5, label: 'FreeGift', toRewards: true},
  {satisfied: true, key: 'emit.exchange', label: 'Exchange', toRewards: true},
  {satisfied: true, key: 'emit.exchange', needFee: 5, giftSendType: 'ALL' as const, label: 'View', toRewards: false},
  {satisfied: true, key: 'deduction', label: 'View', toRewards: false},
  {satisfied: true, key: 'deduction', needFee: 5, label: 'Addon', toRewards: false},
])(
  'the link of $key, met: $satisfied, missing yuan: $needFee, gifts: $giftSendType is $label',
  ({key, needFee, label, toRewards, ...rest}) =>
    expect(campaignLinkOf({id: 1, ...rest, display: {key, details: {needFee}}})).toEqual({
      label: `trade.cart.table.activity${label}Btn`,
      toRewards,
    }),
)

// The first update fails, once, and the page must stay on the cart. The second press succeeds and
// navigates, which shows that the search opens only after the lines count for the campaign.
test('the link of a campaign opens a search for more goods, and makes the cart’s lines count for it', async () => {
  const {sent, shown, sandbox} = await open([303011])
  await sandbox.trouble('*/update-campaign', {does: 'fail', times: 1})
  await press('去凑单')
  expect(shown().name).toBe('Cart')
  await press('去凑单')
  expect(sent('*/update-campaign').at(-1)?.body).toMatchObject({
    needRefreshCart: false,
    cartLines: [{id: 1, selectPlatformCampaign: 811}],
  })
  expect(shown()).toMatchObject({
    name: 'GetherOrder',
    params: {
      campaignId: 811,
      campaignGroupType: 'PLATFORM',
      optionalParams: {
        campaignId: 811,
        campaignGroupType: 'PLATFORM',
        playDescription: '皮肤护理跨店满减',
        playTags: '满99减10',
        businessType: 'B2C',
        activityType: 'getherOrder',
        prevScreen: 'Cart',
      },
    },
  })
})

test('a campaign whose threshold is met leads to its gifts', async () => {
  const {shown} = await open([107021])
  await press('选赠品')
  expect(shown()).toMatchObject({
    name: 'PromotionList',
    params: {campaignId: 813, shopId: 301, campaign: {id: 813, discountId: 8130, lines: [1]}, giftLineInfoList: []},
  })
})

// One campaign of product 303011 and the three added ones make four, one more than the folded list
// shows.
test('of the platform’s campaigns only three show, until the buyer unfolds the rest', async () => {
  await open([303011, 304011, 304021, 304031])
  expect(screen.getAllByText('去凑单')).toHaveLength(3)
  await press('更多')
  expect(screen.getAllByText('去凑单')).toHaveLength(4)
  await press('收起')
  expect(screen.getAllByText('去凑单')).toHaveLength(3)
})

// The platform's entry comes first on the screen. The counts are totals: 1 is the first load
// alone, so the platform's coupon caused no other, and 2 includes the reload after the shop's
// coupon.
test('a received coupon can’t be received again; after a shop’s coupon the cart is loaded again', async () => {
  const {sent} = await open([305011], 'TabCart')
  const [ofPlatform, ofShop] = screen.getAllByText('领券')
  for (const [entry, calculations] of [
    [ofPlatform!, 1],
    [ofShop!, 2],
  ] as const) {
    // Each round closes its sheet at the end, so the next entry is pressed on the bare cart.
    await press(entry)
    await press('立即领取')
    expect(screen.queryByText('立即领取')).toBeNull()
    expect(sent(CALCULATION)).toHaveLength(calculations)
    await press('关闭')
  }
})

// The last entry is the shop's. Of the two loads, the second follows the refusal.
test('if a coupon is refused, the cart is loaded again, because the offer may have changed', async () => {
  const {sent, sandbox} = await open([305011])
  await sandbox.trouble('*/receiveCampaignCoupon', {does: 'fail', times: 1})
  await press(screen.getAllByText('领券').at(-1)!)
  await press('立即领取')
  expect(sent(CALCULATION)).toHaveLength(2)
})
