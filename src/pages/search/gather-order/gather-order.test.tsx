/*
 * Drives the GetherOrder page as a user would and checks that added goods carry the campaign's id,
 * that the bar's text follows the cart, and that the cart button leads back to the right place.
 * openPage starts the page with route params and returns helpers that tell which requests were
 * sent and which pages are open. The params come in different forms, because the campaign has to
 * survive a reload and a second search.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import type {GatherCampaign} from '@/components/search/context'
import type {RouteName} from '@/constants/routes'
import {publicParamsOf} from '@/services/links'
import {forCustomer} from '@/testing/buying'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'

const order: GatherCampaign = {
  campaignId: 811,
  campaignGroupType: 'PLATFORM',
  playDescription: '皮肤护理跨店满减',
  activityType: 'getherOrder',
  prevScreen: 'Cart',
}

const campaign = {campaignId: 811, campaignGroupType: 'PLATFORM', optionalParams: order}

const open = (optionalParams: GatherCampaign) =>
  openPage('GetherOrder', {campaignId: 811, optionalParams}, {as: mobiles.shopper})

/**
 * Opens the search page from the search box first. The event brings its own text, so nothing has
 * to be typed.
 */
async function search(text: string) {
  await press(/^搜索/)
  await change(() => void fireEvent(screen.getByTestId('search-bar-input'), 'submitEditing', {nativeEvent: {text}}))
}

test('an added item counts for the campaign, and the bar shows what is still missing', async () => {
  const {sandbox, sent, shown} = await open(order)
  expect(screen.getByText('皮肤护理跨店满减')).toBeOnTheScreen()
  expect(screen.getByText('再加购99元，减10元')).toBeOnTheScreen()

  const add = async () => {
    await press(screen.getAllByLabelText(/^加入购物车/)[0])
    // The same words can stand on the screen more than once, and the last match is the button that
    // sends the request.
    await press(screen.getAllByText('加入购物车').at(-1)!)
  }
  // The request itself succeeds here, but its answer is false, which must count as a failure too.
  // This happens once, so the second attempt works.
  await sandbox.trouble('*/cart/batch-add', {does: 'answer', data: false, times: 1})
  await add()
  expect(screen.getByText('加入购物车失败')).toBeOnTheScreen()
  await add()
  const [{body}] = sent('*/cart/batch-add')
  // This is the first request, the one answered with false. It already names the campaign.
  expect(body).toMatchObject([{shopSkuId: 103011, skuQty: 1, snapshotPrc: 21.5, selectPlatformCampaign: 811}])
  expect(screen.getByText('加入购物车成功')).toBeOnTheScreen()
  // The threshold is 99 yuan and the item costs 21.50, so 99 - 21.50 = 77.50 is still missing.
  expect(textsOnScreen()).toContain('总价： | ¥21.50 | 再加购77.50元，减10元')

  await press('查看购物车')
  expect(shown().name).toBe('Cart')
})

test('after a reload in the browser, added items still count for the campaign', async () => {
  // The page starts with only what publicParamsOf returns, in place of the params that the cart's
  // page has passed.
  const {sent} = await openPage('GetherOrder', publicParamsOf('GetherOrder', campaign), {as: mobiles.shopper})
  expect(screen.getByText('再加购99元，减10元')).toBeOnTheScreen()
  await press(screen.getAllByLabelText(/^加入购物车/)[0])
  await press(screen.getAllByText('加入购物车').at(-1)!)
  expect(sent('*/cart/batch-add')[0]).toMatchObject({body: [{selectPlatformCampaign: 811}]})
})

test.each([
  {way: 'the button below', find: () => screen.getByText('查看购物车')},
  {way: 'the header', find: () => screen.getAllByLabelText('购物车')[0]},
])('after another word, staff return to the cart of their own mall by $way', async ({find}) => {
  const {shown, stack} = await openPage('GetherOrder', campaign, {
    as: mobiles.employee,
    stored: {internal: 'INTERNAL'},
    over: ['InternalPurchase'],
    also: ['SearchPop'],
  })
  await search('软膏')
  await press(find())
  // The pages above the mall are closed, and tabIndex 2 selects its cart.
  expect(stack()).toEqual(['Main', 'InternalPurchase'])
  expect(shown().params).toEqual({tabIndex: 2})
})

test.each<{from: string; over: RouteName[]}>([
  {from: 'the customer’s mall', over: ['CustomerMarket']},
  {from: 'an item', over: ['CustomerMarket', 'ItemDetail', 'Cart']},
])('staff who order for a customer return to the cart that they have opened from $from', async ({over}) => {
  const {stack} = await openPage('GetherOrder', campaign, {...forCustomer, over})
  await press('查看购物车')
  // In the first row no cart's page is open, so the button leads to the customer's mall. In the
  // second it returns to the open cart and leaves the item below it.
  expect(stack()).toEqual(['Main', ...over])
})

test('another word searches anew among the campaign’s goods, and they still count for it', async () => {
  const {sent} = await openPage('GetherOrder', campaign, {as: mobiles.shopper, also: ['SearchPop']})
  // The tab with shops is opened first, to show that the next search looks for goods again.
  await press('店铺')
  await search('软膏')
  expect(sent('*/search/smart/front-item').map(({body}) => body)).toContainEqual(
    expect.objectContaining({pageNo: 1, campaignId: 811, keyword: '软膏', inStock: true}),
  )
  expect(screen.getByText('皮肤护理跨店满减')).toBeOnTheScreen()
  await press(screen.getAllByLabelText(/^加入购物车/)[0])
  await press(screen.getAllByText('加入购物车').at(-1)!)
  expect(sent('*/cart/batch-add')[0]).toMatchObject({body: [{selectPlatformCampaign: 811}]})
})

test('a link can’t make up the campaign’s texts, but still searches among its items', async () => {
  // A link carries text, not objects, so the texts arrive as JSON here. The cast gets the string
  // past the type check.
  const {sent} = await open(JSON.stringify(order) as never)
  expect(screen.getAllByText(/氧化锌软膏/)[0]).toBeOnTheScreen()
  expect(screen.queryByText('皮肤护理跨店满减')).toBeNull()
  // The id still works because it is also a param of its own, next to optionalParams.
  expect(sent('*/search/smart/front-item')[0]).toMatchObject({body: {campaignId: 811}})
})
