/*
 * Opens the whole search page against a sandbox backend, and checks what the shopper sees and
 * which requests go out. `trouble` makes a path slow or lets it fail, and `pass` lets the time go
 * by until a slow answer is there.
 */
import {screen} from '@testing-library/react-native'
import type {ItemSearchQuery} from '@/api/item/search'
import {finishLogin} from '@/services/login'
import {change, mobiles, openPage, pass, press, scrollToEnd} from '@/testing/open-page'

/**
 * The products and the options of the filters are both requested from this path.
 */
const SEARCH = '*/search/smart/front-item'

test('scrolling loads the next page, and recommendations follow the last one', async () => {
  const {sent} = await openPage('Search', {keyword: '感冒发热'})
  // Leaves out the request for the filters' options. It also carries page 1, so the first check
  // would otherwise find [1, 1].
  const pages = () =>
    sent(SEARCH)
      .map(({body}) => body as ItemSearchQuery)
      .flatMap(({fetchAggregation, pageNo}) => (fetchAggregation ? [] : pageNo))
  expect(pages()).toEqual([1])
  expect(screen.queryByText('猜你喜欢')).toBeNull()
  await scrollToEnd()
  expect(pages()).toEqual([1, 2])
  expect(screen.getByText('没有更多啦！')).toBeOnTheScreen()
  expect(screen.getByText('猜你喜欢')).toBeOnTheScreen()
})

test('while shops are loading, no products are shown', async () => {
  const {sandbox, shown} = await openPage('Search', {keyword: '松果湾'})
  // The delay must be set before the press that sends the request.
  await sandbox.trouble('*/search/shop', {does: 'slow', ms: 1000})
  await press('店铺')
  expect(screen.getByRole('progressbar')).toBeOnTheScreen()
  // The products found first are still in `rows` at this moment, but they must not be taken for
  // shops.
  expect(screen.queryByText(/¥/)).toBeNull()
  await pass(1000)
  expect(screen.getByText('544m')).toBeOnTheScreen()
  await press('松果湾药房（滨江路店）')
  expect(shown()).toMatchObject({name: 'ShopHome', params: {shopId: 301}})
})

test('the cart button of a search in a store fills the cart in the header, in one column and in two', async () => {
  await openPage('Search', {keyword: '感冒', shopId: 301, from: 'shopHome'}, {as: mobiles.shopper})
  // Looks the buttons up again at each call, because the change to one column mounts a new list.
  const add = (index: number) => press(screen.getAllByLabelText(/^加入购物车/)[index])
  // The sandbox's shopper starts with 2 in the cart, and each press adds one.
  expect(screen.getByLabelText('购物车 2')).toBeOnTheScreen()
  await add(1)
  expect(screen.getByLabelText('购物车 3')).toBeOnTheScreen()
  await press('单列显示')
  await add(2)
  expect(screen.getByLabelText('购物车 4')).toBeOnTheScreen()
})

test('while new results are loading, the old ones can’t be pressed', async () => {
  const {sandbox} = await openPage('Search', {keyword: '感冒发热'})
  const found = () => screen.queryAllByText(/¥/).length
  expect(found()).toBeGreaterThan(0)
  await sandbox.trouble(SEARCH, {does: 'slow', ms: 3000})
  await press('销量')
  // Both orders list products, so the old rows aren't replaced by a skeleton. They go
  // `outOfReach`, where these queries don't find them.
  expect(found()).toBe(0)
  await pass(3000)
  expect(found()).toBeGreaterThan(0)
})

test('after an empty search the shopper can ask for a product, and signs in first', async () => {
  // The signs %, & and # have a meaning in an address, and the text is over 500 characters long,
  // so the keyword also tests how it is passed on.
  const nothing = {keyword: '100%&#' + '长'.repeat(500)}
  const {sandbox, shown} = await openPage('Search', nothing, {also: ['NeedRegister']})
  expect(screen.getByText('暂无商品信息')).toBeOnTheScreen()
  expect(screen.getByText(/^客服热线/)).toBeOnTheScreen()
  await press('需求登记')
  expect(shown().name).toBe('Login')
  await sandbox.signIn()
  // Finishing the login leads on to the page that was asked for before it.
  await change(finishLogin)
  expect(shown().name).toBe('NeedRegister')
})

test('a failed search can be tried again, and its filters too', async () => {
  // Two failures are needed, one for the products and one for the filters' options.
  await openPage('Search', {keyword: '鱼油'}, {before: (sandbox) => sandbox.trouble(SEARCH, {does: 'fail', times: 2})})
  expect(screen.queryByText('暂无商品信息')).toBeNull()
  await press('重试')
  expect(screen.getByText(/深海鱼油/)).toBeOnTheScreen()
  // The filter is offered only if the retry has also repeated the request for the options.
  expect(screen.getByRole('checkbox', {name: '跨境购'})).toBeOnTheScreen()
})
