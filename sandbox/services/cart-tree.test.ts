/** @jest-environment node */
import type {CalculatedCart, CartLine, CartShopNode} from '@/api/trade/cart'
import {visitor} from '../visitor'

const path = 'POST /api/trade/cart'
/**
 * The default place of delivery for these tests. The goods used here can be delivered to it,
 * unlike the faraway place in the test of lines that can’t be bought.
 */
const near = {location: {districtList: [], geo: {lat: 31.1959, lon: 121.4792}}}

/**
 * Empties the user's cart before adding `lines`, so that totals and positions depend on the test
 * alone. The helper `send` gives the calculated cart on success and the error message on failure,
 * which lets a test compare either one directly.
 */
async function shopper(lines: {shopSkuId: number; skuQty: number}[]) {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  await ask('POST /sandbox/data', {users: {90001: {cart: []}}})
  if (lines.length) expect(await ask(`${path}/batch-add`, lines)).toMatchObject({success: true})
  // `body` is spread last, so a test can replace the location, as the one with `far` does.
  const send = async (change: string, body: object = {}) => {
    const {success, message, data} = await ask(`${path}/${change}`, {...near, ...body})
    return success ? (data as CalculatedCart) : message
  }
  return {ask, send, cart: async () => (await send('render')) as CalculatedCart}
}

/**
 * A cart without buyable lines has no VALID group, and the result is then an empty list.
 */
const shopsOf = ({group}: CalculatedCart) =>
  (group?.children?.find(({type}) => type === 'VALID') as {children: CartShopNode[]} | undefined)?.children ?? []

/**
 * Lines follow the order of the tree, with those inside a campaign in the place of their campaign.
 * That isn't necessarily the order in which they were added, and the invalid lines are left out.
 */
const linesOf = (cart: CalculatedCart): CartLine[] =>
  shopsOf(cart).flatMap(({children}) =>
    (children ?? []).flatMap((node) => {
      if (node.type === 'LINE') return node.cartLine
      return node.type === 'CAMPAIGN' ? (node.children ?? []).map(({cartLine}) => cartLine) : []
    }),
  )

const campaignsOf = (cart: CalculatedCart) =>
  shopsOf(cart).flatMap(({children}) => (children ?? []).flatMap((node) => (node.type === 'CAMPAIGN' ? node : [])))

// Neither ¥84.6 nor ¥21.5 reaches ¥99, but the sum of ¥106.1 does, so the discount must come from
// the platform and not from a shop. In the third case 15% of ¥103 is ¥15.45, which leaves ¥87.55.
test.each([
  {
    why: 'without a campaign',
    lines: [{shopSkuId: 101011, skuQty: 2}],
    total: {totalAmt: 45.6, excludeSkuTotalAmt: 45.6, selectedItemQty: 2},
  },
  {
    why: '¥10 off ¥99 for the goods of two shops together',
    lines: [
      {shopSkuId: 303041, skuQty: 1},
      {shopSkuId: 103011, skuQty: 1},
    ], // These cost ¥84.6 and ¥21.5.
    total: {excludeSkuTotalAmt: 106.1, platformDiscountAmt: 10, shopDiscountAmt: 0, totalAmt: 96.1},
  },
  {
    why: '85% for two pieces from one shop',
    lines: [
      {shopSkuId: 109011, skuQty: 1},
      {shopSkuId: 109031, skuQty: 1},
    ], // These cost ¥68 and ¥35.
    total: {excludeSkuTotalAmt: 103, shopDiscountAmt: 15.45, totalAmt: 87.55},
  },
  {
    why: 'with import tax',
    lines: [{shopSkuId: 405031, skuQty: 1}],
    total: {totalAmt: 128, totalTariff: 11.65},
  },
])('the total of a cart: $why', async ({lines, total}) => {
  const {cart} = await shopper(lines)
  expect((await cart()).total).toMatchObject(total)
})

test('a gift becomes invalid when the cart no longer meets its campaign', async () => {
  // The goods cost ¥159. From ¥149 on, a pill box comes as a gift.
  const {ask, send, cart} = await shopper([{shopSkuId: 107021, skuQty: 1}])
  const [{cartCampaign}] = campaignsOf(await cart())
  expect(cartCampaign).toMatchObject({satisfied: true, giftSendType: 'USER_CHOICE', display: {details: {discount: 1}}})
  // The campaign is met but no gift has been chosen yet, so the buyer is asked to confirm. Once a
  // gift is in the cart, the flag turns false below.
  expect((await cart()).total).toMatchObject({needReconfirm: true})

  const offer = {id: 813, shopId: 301, benefitDiscountTO: {id: 813, discount: {}}}
  const {data: offered} = await ask('POST /api/item/shopSku/effect-scope', offer)
  expect(offered.shopSkuRenderExtList.map(({id}: {id: number}) => id)).toEqual([115031, 115032, 115033])
  const take = (shopSkuId: number, skuQty: number) =>
    send('campaign/batch-add', {campaignCartLineList: [{selectShopCampaign: '813', skuQty, snapshotPrc: 0, shopSkuId}]})
  // The campaign allows one piece, so two are refused. The next two calls show that a new choice
  // replaces the earlier one: 115032 remains and 115031 is gone.
  expect(await take(115031, 2)).toBe('已超出可选数量')
  await take(115031, 1)
  await take(115032, 1)

  const full = await cart()
  const [line, gift] = linesOf(full)
  expect(gift).toMatchObject({shopSkuId: 115032, sourceType: 'PREFERENTIAL_GIFT', price: {actualAmt: 0}})
  // The gift counts as a selected piece but costs nothing, hence two pieces for ¥159.
  expect(full.total).toMatchObject({totalAmt: 159, selectedItemQty: 2, needReconfirm: false})

  // With its only bought line unticked, the cart counts ¥0 towards the ¥149 of the campaign. The
  // bought line stays in the VALID group, while the gift moves to the group of invalid lines.
  const unticked = await send('update-selected-status', {cartLines: [{id: line!.id, isSelected: false}]})
  expect(unticked).toMatchObject({
    group: {children: [{type: 'VALID'}, {children: [{cartLine: {invalidType: 'CAMPAIGN_NOT_SATISFIED'}}]}]},
    total: {totalAmt: 0},
  })
})

test('lines that can’t be bought are listed apart, with the reason', async () => {
  const {ask, send, cart} = await shopper([
    {shopSkuId: 101011, skuQty: 1},
    {shopSkuId: 305011, skuQty: 1},
  ])
  // The stock is emptied after the goods are in the cart, because adding them without stock would
  // be refused.
  await ask('POST /sandbox/data', {shopSkus: {305011: {stock: 0}}})
  expect(await cart()).toMatchObject({group: {children: [{}, {children: [{cartLine: {invalidType: 'SOLD_OUT'}}]}]}})
  // From here the remaining line is out of range as well. The VALID group disappears, so the
  // invalid lines become the first child, yet both lines still count in `totalLineCnt`.
  const far = {location: {districtList: [], geo: {lat: 39.9, lon: 116.4}}}
  expect(await send('render', far)).toMatchObject({
    group: {
      totalLineCnt: 2,
      children: [{children: [{cartLine: {invalidType: 'SOLD_OUT'}}, {cartLine: {invalidType: 'OUT_OF_RANGE'}}]}],
    },
  })
})

test('a buyer can leave a campaign, choose another pack, and change the quantity up to the limit', async () => {
  const {send, cart} = await shopper([
    {shopSkuId: 109011, skuQty: 2},
    {shopSkuId: 112061, skuQty: 1},
  ])
  // The tree lists 112061 first although it was added second. So `limited` is the pack with a
  // limit of 3 pieces, and `lotion` is the line with two pieces of 109011, which make up the
  // campaign.
  const [limited, lotion] = linesOf(await cart())
  expect(campaignsOf(await cart())).toHaveLength(1)
  // It is the `null` that takes the line out of the campaign. If the field were left out, the
  // earlier choice would stay.
  const left = {id: lotion!.id, selectShopCampaign: null, noUseShopCampaign: true}
  expect(campaignsOf((await send('update-campaign', {cartLines: [left]})) as CalculatedCart)).toEqual([])

  expect(await send('update-quantity', {cartLines: [{id: limited!.id, skuQty: 4}]})).toBe('该商品限购3件')
  await send('update-sku', {cartLine: {id: lotion!.id, shopSkuId: 109012}})
  // The line keeps its id and its two pieces, and only the pack changes.
  expect(linesOf(await cart())[1]).toMatchObject({id: lotion!.id, shopSkuId: 109012, skuQty: 2})
})

test('an exchange purchase can change only to another offered pack, and stays apart from bought lines', async () => {
  const {ask, send, cart} = await shopper([])
  const lines = [
    {id: 1, shopSkuId: 107031, skuQty: 1},
    {id: 2, shopSkuId: 101042, skuQty: 3},
    {id: 3, shopSkuId: 101041, skuQty: 1, rewardOf: 814},
  ]
  await ask('POST /sandbox/data', {users: {90001: {cart: lines}}})
  const change = () => send('update-sku', {cartLine: {id: 3, shopSkuId: 101042}})
  expect(await change()).toBe('该商品不参加活动')
  // Once the campaign offers sku 1042, the change that was just refused goes through.
  await ask('POST /sandbox/data', {campaigns: {814: {giftSkuIds: [1042]}}})
  await change()
  const quantities = linesOf(await cart()).map(({id, skuQty}) => [id, skuQty])
  expect(Object.fromEntries(quantities)).toEqual({1: 1, 2: 3, 3: 1})
})

test('a member who declines the members’ price sees the price that the line then costs', async () => {
  const {ask, send} = await shopper([{shopSkuId: 105051, skuQty: 1}])
  await ask('POST /sandbox/data', {users: {90001: {member: {isPaid: true}}}})
  const before = (await send('render')) as CalculatedCart
  const [line] = linesOf(before)
  // The line shows ¥88 and the members' price of ¥79.2 side by side, and the total uses the lower
  // one.
  expect([line!.price, before.total?.totalAmt]).toMatchObject([{actualAmt: 88, memberPrice: 79.2}, 79.2])
  const without = {id: line!.id, selectShopCampaign: null, noUseShopCampaign: true}
  const after = (await send('update-campaign', {cartLines: [without]})) as CalculatedCart
  // The test fixes no amount. It demands that the price shown on the line and the total agree
  // after the members' price is declined.
  expect(linesOf(after)[0]!.price?.actualAmt).toBe(after.total?.totalAmt)
})
