/*
 * Walks through the points mall and the pages around it, and checks where goods cost points and
 * where they cost money. The pages run against a sandbox, whose placed contracts and received
 * requests are compared as well. Several tests also watch one stored key, because the mode has to
 * end on every way out that they try.
 */
import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {publishMerchant} from '@/services/area-merchant'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'

/**
 * Gives 'integralMall' while prices are in points, and null once they are in money.
 */
const inPoints = () => storage.get('integralMall')

test('goods are bought for points, and cost money again once the shopper has left', async () => {
  const {sandbox, sent, shown, stack} = await openPage('IntegralMarket', undefined, {
    as: mobiles.shopper,
    also: ['ItemDetail', 'PreOrder'],
  })
  // Goods in the points mall can't be put into the cart, so the test buys the item directly.
  expect(screen.queryByLabelText(/^加入购物车/)).toBeNull()
  await press('抗敏感牙膏 100g')
  await press('立即购买') // This opens the sheet of packs.
  await press('立即购买')
  await pass(500)
  await press('提交订单')
  expect(shown().name).toBe('Cashier')
  expect((await sandbox.getPlaced()).contracts).toMatchObject([{spent: {points: 329}}])
  // The order names the card whose points it takes.
  expect(sent('/api/trade/order/create')).toMatchObject([{body: {areaId: 31, cardNo: '310000900011'}}])

  // Steps back until the mall itself shows, however many pages the order has left above it.
  while (shown().name !== 'IntegralMarket') {
    NavigationService.goBack()
    await settle()
  }
  await press('返回')
  expect(stack()).toEqual(['Main'])
  expect(await inPoints()).toBeNull()
  // The same shop's goods are opened afresh, to prove that nothing of the mode has stayed behind.
  NavigationService.push('ItemDetail', {shopId: 301, shopItemId: 11001})
  await settle()
  expect(screen.queryByText('积分')).toBeNull()
  expect(screen.getByText('加入购物车')).toBeVisible()
})

test.each([
  ['IntegralMarket', {}],
  ['ItemDetail', {shopId: 301, shopItemId: 11001}],
  ['Search', {keyword: '牙'}],
] as const)('an order’s page above %s leaves the points mall only while it is open', async (name, params) => {
  // The mode is stored before the page opens, so an ordinary item or search page starts in points
  // as well.
  await openPage(name, params, {as: mobiles.shopper, also: ['OrderDetail'], stored: {integralMall: 'integralMall'}})
  NavigationService.push('OrderDetail', {orderId: 5})
  await settle()
  expect(await inPoints()).toBeNull()
  await press('返回')
  // The order's page has only suspended the mode: the page below it gets it back.
  expect(await inPoints()).toBe('integralMall')
  expect(screen.queryByText(/不支持在积分商城购买/)).toBeNull()
})

test('the phone’s back button leaves the points mall too', async () => {
  await openPage('IntegralMarket', undefined, {as: mobiles.shopper, over: ['About'], also: ['ItemDetail']})
  // Plays the phone's button, without a press on the back button that the page draws.
  await change(NavigationService.goBack)
  await change(() => NavigationService.push('ItemDetail', {shopId: 301, shopItemId: 11001}))
  expect(await inPoints()).toBeNull()
  expect(screen.getByText('加入购物车')).toBeVisible()
})

test('an item below the points mall costs money again after any way back to it', async () => {
  // Here the item lies below the mall. Going back opens no new page, so the return itself has to
  // end the mode.
  await openPage('ItemDetail', {shopId: 301, shopItemId: 11001}, {as: mobiles.shopper, also: ['IntegralMarket']})
  NavigationService.push('IntegralMarket')
  await settle()
  expect(await inPoints()).toBe('integralMall')
  NavigationService.goBack()
  await settle()
  expect(await inPoints()).toBeNull()
})

const OUTSIDE = ['Cart', 'Orders', 'MyCollection', 'BrowseRecord'] as const

test.each(OUTSIDE)('the page %s shows prices in money, even if it was opened from the points mall', async (name) => {
  await openPage('IntegralMarket', undefined, {as: mobiles.shopper, also: [name]})
  NavigationService.push(name)
  await settle()
  expect(await inPoints()).toBeNull()
  // Rules out a page that shows no points merely because it has failed to load.
  expect(screen.queryByText('加载失败')).toBeNull()
  expect(screen.getAllByText(/¥/)[0]).toBeVisible()
})

test('an item opened from a letter costs money, even if the letters were opened from the points mall', async () => {
  const also = ['MessageCenter', 'MessageList', 'ItemDetail'] as const
  await openPage('IntegralMarket', undefined, {as: mobiles.shopper, also: [...also]})
  await change(() => NavigationService.push('MessageCenter'))
  // Both presses hit the same title: first in the message centre, then in the list, from where the
  // item opens.
  await press('商品已上架门店')
  await press('商品已上架门店')
  expect(screen.getByText('加入购物车')).toBeVisible()
})

test('the points mall works without a merchant, and changes to the site of one that is found later', async () => {
  const {sent} = await openPage('IntegralMarket', undefined, {
    // Without merchants, the first design request has to go out for the default host.
    before: (sandbox) => sandbox.setData({areaMerchants: []}),
  })
  const hosts = () => sent('/api/design/page/design-data').map(({query}) => query.host)
  expect(hosts()).toEqual(['design.example.com'])
  await publishMerchant({merchantId: 31, domain: 'shanghai.mall.example'})
  await settle()
  // Takes the latest request, so it doesn't matter how many were sent in between.
  expect(hosts().at(-1)).toBe('shanghai.mall.example')
  expect(screen.getByText('抗敏感牙膏 100g')).toBeVisible()
})
