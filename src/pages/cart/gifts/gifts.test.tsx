/*
 * Checks the page where a customer picks the gifts or the cheaper exchange goods that a campaign
 * offers. `open` fills the sandbox's cart, opens the page above the cart and returns `taken`,
 * which reads the result from the backend's data. So the tests can compare three things: what the
 * page shows, what it sends and what the cart holds in the end.
 */
import {screen} from '@testing-library/react-native'
import type {CartCampaign} from '@/api/trade/cart-campaigns'
import type {RouteParams} from '@/services/navigation/types'
import {openForCustomer} from '@/testing/buying'
import {mobiles, openPage, pass, press} from '@/testing/open-page'
import type {CartLine} from '../../../../sandbox/records/users'

/**
 * The campaign is spread last, so its own fields win over the defaults. Campaign 813 gets the
 * discountId 8130, and `lines` names the cart line that `open` creates with the id 1.
 */
const paramsOf = (campaign: CartCampaign) => ({
  campaignId: campaign.id,
  shopId: 301,
  campaign: {discountId: campaign.id * 10, lines: [1], ...campaign},
})
/**
 * Here `discount` is the number of pieces that may be taken: 1 gift, and 2 pieces of the exchange
 * goods below.
 */
const gifts = paramsOf({id: 813, display: {key: 'emit.free.gift', details: {discount: 1}}})
const exchange = paramsOf({id: 814, display: {key: 'emit.exchange', details: {discount: 2}}})

/** Opens the gifts of a campaign. The cart holds the line that earns them, and `given` is what else it holds. */
async function open(params: RouteParams['PromotionList'], given: Partial<CartLine>[] = [], shopSkus = {}) {
  // Each of the two campaigns is earned by another product.
  const shopSkuId = params.campaignId === 813 ? 107021 : 107031
  const cart = [{id: 1, shopSkuId, skuQty: 1, isSelected: true}, ...given] as CartLine[]
  const page = await openPage('PromotionList', params, {
    as: mobiles.shopper,
    over: ['Cart'],
    also: ['Cart'],
    // Set before the page opens, so that its first request already sees this cart and the changed
    // prices or stock.
    before: (sandbox) => sandbox.setData({users: {90001: {cart}}, shopSkus}),
  })
  // Reads the cart anew on each call and keeps only this campaign's rewards, as pairs of the
  // item's id and its quantity. The line that earns them is left out.
  const taken = async () =>
    (await page.sandbox.getData()).users[90001]!.cart.filter(({rewardOf}) => rewardOf === params.campaignId).map(
      (line) => [line.shopSkuId, line.skuQty],
    )
  return {...page, taken}
}

const boxes = () => screen.getAllByRole('checkbox')

test('a chosen gift goes into the cart, and no more can be chosen than the campaign gives', async () => {
  const {sent, shown, taken} = await open(gifts)
  await press(boxes()[0]!)
  await press(boxes()[2]!)
  expect(screen.getByText('已超出赠品数量，赠品数量为1件')).toBeOnTheScreen()
  // The second tick is accepted and counted, but "confirm" then keeps the user on the page.
  expect(screen.getByText('已选择2/1件')).toBeOnTheScreen()
  await press('确定')
  expect(shown().name).toBe('PromotionList')

  // Unticks the first gift, so the third, 115033, is the one that ends up in the cart.
  await press(boxes()[0]!)
  await press('确定')
  expect(shown().name).toBe('PromotionList') // The second tap of a double tap presses nothing in the cart.
  // The page leaves only after a moment, so the cart is checked after this wait.
  await pass(500)
  expect(sent('*/campaign/batch-add').map(({body}) => body)).toMatchObject([
    {
      cartLineIds: ['1'],
      sourceType: 'PREFERENTIAL_GIFT',
      campaignCartLineList: [{selectShopCampaign: 813, snapshotPrc: 0}],
    },
  ])
  expect([shown().name, await taken()]).toEqual(['Cart', [[115033, 1]]])
})

test('staff who order for a customer are offered the customer’s gifts', async () => {
  const {sent} = await openForCustomer('PromotionList', gifts)
  // The request names the customer as the buyer, not the staff member who is signed in.
  expect(sent('*/effect-scope')).toMatchObject([{body: {buyerId: 90001}}])
})

test('whoever waits for the answer can leave, and finds the gift in the cart once it has come', async () => {
  const {sandbox, stack} = await open(gifts)
  await press(boxes()[0]!)
  // Slows down only the adding, after the gifts have loaded.
  await sandbox.trouble('*/campaign/batch-add', {does: 'slow', ms: 8000})
  await press('确定')
  await pass(500)
  expect(screen.getByRole('button', {name: '确定'})).toBeDisabled()
  // While the request runs, the choice can't be changed.
  expect(screen.queryByRole('checkbox')).toBeNull()
  await press('返回')
  // Noted after leaving. The late answer must not take the user back one more page.
  const pages = stack()
  await pass(8000)
  expect(stack()).toEqual(pages)
  expect(screen.getByText('赠品')).toBeOnTheScreen()
})

test('exchange goods that cost no less show no former price', async () => {
  // The sandbox counts in cents, so 9_90 is ¥9.90, the same as the exchange price. Each of the two
  // goods then shows that amount once, and a former price would add more matches.
  await open(exchange, [], {101041: {price: 9_90}, 111081: {price: 9_90}})
  expect(screen.getAllByText('¥9.90')).toHaveLength(2)
})

test('exchange goods cost their price, and several pieces may be taken', async () => {
  const {sent, taken} = await open(exchange)
  expect(screen.getAllByText(/换购价/)).toHaveLength(2)
  // The quantity stands at 1 before the item is ticked. One press on "more" makes it 2 and ticks
  // the item as well.
  await press(screen.getAllByLabelText(/^增加/)[1]!)
  expect(boxes()[1]).toBeChecked()
  await press('确定')
  // The price is sent in yuan, 9.9, unlike the cents in the sandbox.
  expect(sent('*/campaign/batch-add')[0]!.body).toMatchObject({
    sourceType: 'PREFERENTIAL_EXCHANGE',
    campaignCartLineList: [{skuQty: 2, snapshotPrc: 9.9}],
  })
  expect(await taken()).toEqual([[expect.any(Number), 2]])
})

test('exchange goods are neither free nor sold out if the backend tells no price and no stock', async () => {
  // Has neither a price nor a stock. The item must still be selectable, and must not show ¥0.
  const shopSkuRenderExtList = [{id: 101041, skuId: 10104, skuName: '退热贴'}]
  await openPage('PromotionList', exchange, {
    as: mobiles.shopper,
    before: ({trouble}) => trouble('*/effect-scope', {does: 'answer', data: {shopSkuRenderExtList}}),
  })
  await press(boxes()[0]!)
  expect(screen.getByText('已选择1/2件')).toBeOnTheScreen()
  expect(screen.queryByText(/¥0/)).toBeNull()
})

test('the quantity of a gift in the cart can be reduced, and unticking removes all gifts', async () => {
  const lines = [115031, 115032].map((shopSkuId, index) => ({id: index + 2, shopSkuId, skuQty: 1, rewardOf: 813}))
  // The campaign gives only one piece.
  const giftLineInfoList = [
    {cartLineId: 2, skuId: 15031, selectedQuantity: 2},
    {cartLineId: 3, skuId: 15032, selectedQuantity: 1},
  ]
  const {shown, taken} = await open({...gifts, giftLineInfoList}, lines)
  // The page counts by giftLineInfoList, not by the cart's quantities: 2 + 1 = 3 pieces, and one
  // less makes 2.
  await press(screen.getAllByLabelText(/^减少/)[0]!)
  expect(screen.getByText('已选择2/1件')).toBeOnTheScreen()
  // The boxes are looked up again for each press, since the one before has rendered the page anew.
  for (const box of [0, 1]) await press(boxes()[box]!)
  // Confirming with nothing ticked is how gifts are taken out of the cart.
  await press('确定')
  await pass(500)
  expect([shown().name, await taken()]).toEqual(['Cart', []])
})

test('a gift that is sold out can’t be chosen, and without a limit any number can', async () => {
  // This campaign has no `display`, and so no limit. The item without stock is the second of the
  // three.
  await open(paramsOf({id: 813}), [], {115032: {stock: 0}})
  expect(boxes().map(({props}) => !!props.accessibilityState?.disabled)).toEqual([false, true, false])
  await press(boxes()[0]!)
  // Without a limit the text gives only the number chosen, with no "/1" after it.
  expect(screen.getByText('已选 1')).toBeOnTheScreen()
})

test('a link to the gifts leads to the cart, so it can’t make “confirm” delete lines', async () => {
  // A link can bring only text, so the campaign and the lines come as JSON strings. The line named
  // here is the product that earns the gift.
  const link = {
    campaignId: 813,
    shopId: 301,
    campaign: '{"id":813}',
    giftLineInfoList: '[{"cartLineId":1,"skuId":0}]',
  }
  const {shown} = await open(link as never)
  expect(shown().name).toBe('Cart')
})
