/*
 * Tests the page of search results: which requests go out, with what position, order and filters,
 * and what remains on the screen after slow or failed answers. Most tests open the page with
 * openPage, press what a user would press, and compare the bodies of the requests, since the path
 * and the body show which mall, tab and order were searched. The sandbox can delay a request, let
 * it fail or leave it unanswered, which puts events into an order that is hard to get otherwise.
 */
import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, scrollToEnd} from '@/testing/open-page'

const SMART = '/api/item/search/smart/front-item'
const PLAIN = '/api/item/search/front-item'
const SHOPS = '/api/item/search/shop'
const LOOKUP = '*/district/matchByGeoLocation'

/**
 * Derived from openPage, so that it follows when that helper's result changes.
 */
type Sent = Awaited<ReturnType<typeof openPage>>['sent']

/** The requests for results. Requests for the filters' options are left out. */
const asked = (sent: Sent, path = SMART) =>
  sent(path)
    .map(({body}) => body as Record<string, unknown>)
    .filter(({fetchAggregation}) => !fetchAggregation)

const hasCard = (name: RegExp) => screen.queryAllByText(name).length > 0

test('the search uses the shopper’s position, and the filters fit its results', async () => {
  const {sent} = await openPage('Search', {keyword: '布洛芬', from: '首页'})
  const place = {geoLocation: {lon: 121.479216, lat: 31.195861}, areaMerchantId: 31, areaMerchantIds: [31, 32]}
  const districts = expect.arrayContaining(['310101'])
  // The second request is for the filters' options, so one item per page is enough. It has the
  // same word and place as the first, or the options wouldn't fit the list.
  expect(sent(SMART).map(({body}) => body)).toEqual([
    {pageNo: 1, pageSize: 20, keyword: '布洛芬', inStock: true, districts, ...place},
    {pageNo: 1, pageSize: 1, keyword: '布洛芬', fetchAggregation: true, districts, ...place},
  ])
  expect(hasCard(/^布洛芬/)).toBe(true)
})

test('without a merchant for the area, the search still works', async () => {
  const {sent} = await openPage(
    'Search',
    {keyword: '布洛芬'},
    {before: (sandbox) => sandbox.trouble(LOOKUP, {does: 'hang'})},
  )
  // The lookup of the area never answers, so no search has been sent yet, but the page can already
  // be left.
  expect(asked(sent)).toEqual([])
  expect(screen.getByLabelText('返回')).toBeVisible()
  // After ten seconds at the latest, the search goes out without the merchant.
  await pass(10_000)
  expect(asked(sent)).toHaveLength(1)
})

test('another order loads the first page, and a late answer for the last order is ignored', async () => {
  const {sandbox, sent} = await openPage('Search')
  // Loads page 2, so that the next order has to begin again at page 1.
  await scrollToEnd()
  // Slows down the request for 销量 only. Its answer arrives when the order by price has long been
  // chosen.
  await sandbox.trouble(SMART, {does: 'slow', ms: 3000, times: 1})
  await press('销量')
  await press('价格')
  // The second press turns the order by price around, from PRICE_ASC to PRICE_DESC.
  await press('价格')
  await pass(5000)
  expect(screen.getByRole('button', {name: '价格 从高到低', selected: true})).toBeVisible()
  await press('综合')
  await press('新品优先')
  expect(asked(sent).map(({pageNo, sortType}) => [pageNo, sortType])).toEqual([
    [1, undefined],
    [2, undefined],
    [1, 'SALE_QUANTITY_DESC'],
    [1, 'PRICE_ASC'],
    [1, 'PRICE_DESC'],
    [1, 'NEW_ITEM_DESC'],
  ])
  expect(screen.getByText('新品')).toBeVisible()
})

test('a page of results that failed is requested again on the next scroll', async () => {
  const {sandbox, sent} = await openPage('Search')
  await sandbox.trouble(SMART, {does: 'fail', times: 1})
  await scrollToEnd()
  await scrollToEnd()
  // The second scroll asks for page 2 again. If the failed page counted as loaded, page 3 would
  // follow and leave a gap in the list.
  expect(asked(sent).map(({pageNo}) => pageNo)).toEqual([1, 2, 2])
})

test('the tab with shops shows shops, without filters', async () => {
  const {sent} = await openPage('Search', {keyword: '滨江'})
  await press('店铺')
  // The search for shops has a body of its own, where the word is called name and the page is an
  // object.
  expect(asked(sent, SHOPS)).toEqual([
    expect.objectContaining({name: '滨江', page: {no: 1, size: 20}, cityId: '310100', platformId: '1'}),
  ])
  expect(screen.getByText(/滨江路店/)).toBeVisible()
  expect(screen.queryByText('筛选')).toBeNull()
  // Choosing an order for goods leaves the shops, which brings the filters back.
  await press('综合')
  await press('综合排序')
  expect(screen.getByText('筛选')).toBeVisible()
})

test('the chosen category is kept after a look at the shops', async () => {
  const {sent} = await openPage('Search', {keyword: '感冒发热'})
  await press('筛选')
  await press('感冒用药')
  await press('确定')
  // The id is read from the request, because the test only needs it to be the same later on.
  const {frontCategoryId} = asked(sent).at(-1)!
  expect(frontCategoryId).toEqual(expect.any(Number))
  await press('店铺')
  await press('销量')
  expect(asked(sent).at(-1)).toMatchObject({frontCategoryId, sortType: 'SALE_QUANTITY_DESC'})
  await press('筛选')
  expect(screen.getByRole('checkbox', {name: '感冒用药', checked: true})).toBeOnTheScreen()
  expect(sent(SMART)).toHaveLength(asked(sent).length + 1) // The options were asked for only once.
})

test.each([
  {who: 'staff in their own mall', params: {}, options: {as: mobiles.employee, stored: {internal: 'INTERNAL'}}},
  {who: 'who searches in a store', params: {shopId: 301}, options: {}},
])('$who: even the first request uses the plain search', async ({params, options}) => {
  const {sent} = await openPage('Search', params, options)
  // The row's params serve as the expected body too. An empty object fits any body, but the list's
  // length still demands exactly one request.
  expect(asked(sent, PLAIN)).toMatchObject([params])
  // No search may start on the smart path before the mode or the store is taken into account.
  expect(asked(sent)).toEqual([])
  expect(screen.queryByText('店铺')).toBeNull()
})

test.each([
  {where: 'in their own mall', stored: {internal: 'INTERNAL'}, channel: 'INTERNAL'},
  {where: 'for a customer', stored: {customerOrder: '90001'}, channel: 'REPLACE'},
])('staff whose login has expired while they search $where sign in, and the search goes on', async (row) => {
  const {sandbox, sent, shown} = await openPage(
    'Search',
    {keyword: '布洛芬'},
    {
      as: mobiles.employee,
      stored: row.stored,
      before: ({setData}) => setData({users: {90002: {customerIds: [90001]}}}),
    },
  )
  await sandbox.endLogin()
  // The pattern fits both the smart and the plain search. Only one request is refused, so the
  // search after the login succeeds.
  await sandbox.trouble('*front-item', {does: 'fail', status: 401, message: '请先登录', times: 1})
  await press('销量')
  expect(shown().name).toBe('Login')
  await sandbox.signIn(mobiles.employee)
  await change(finishLogin)
  expect(hasCard(/^布洛芬/)).toBe(true)
  // The search is sent again without another press, and keeps the sale channel, the word and the
  // order that was chosen just before the login.
  expect(sent('*front-item').at(-1)).toMatchObject({
    headers: {'sale-channel': row.channel},
    body: {keyword: '布洛芬', sortType: 'SALE_QUANTITY_DESC'},
  })
})

test('a search that waits for the position is sent as from its own page, even if another covers it', async () => {
  const {sent} = await openPage(
    'Search',
    {},
    {
      as: mobiles.employee,
      stored: {internal: 'INTERNAL'},
      // Three seconds leave time to open another page before the search can be sent.
      before: (sandbox) => sandbox.trouble(LOOKUP, {does: 'slow', ms: 3000}),
    },
  )
  await change(() => NavigationService.push('Orders'))
  await pass(3000)
  await change(NavigationService.goBack)
  const [list, filters, ...others] = sent('/api/item/search/*front-item').map(({headers}) => headers['sale-channel'])
  // The list and the filters' options are requested once each. Both name the staff's mall,
  // although the page with orders lay on top when the lookup answered.
  expect([list, filters, others]).toEqual(['INTERNAL', 'INTERNAL', []])
})

test('after the shops, staff see the public mall’s products, and with the next order their own mall’s', async () => {
  const staff = {as: mobiles.employee, stored: {internal: 'INTERNAL'}}
  const {sent} = await openPage('Search', {sortType: 'shop'}, staff)
  await press('销量')
  await press('价格')
  // The first order chosen after the shops still uses the smart search. Only the next one goes to
  // the plain search of the staff's mall.
  expect(asked(sent)).toMatchObject([{sortType: 'SALE_QUANTITY_DESC'}])
  expect(asked(sent, PLAIN)).toMatchObject([{sortType: 'PRICE_ASC'}])
})

test('a promotion’s goods open above the item, and the way back leads to the results as they were', async () => {
  const {sent, stack} = await openPage('Search', {keyword: '氧化锌'}, {also: ['ItemDetail']})
  // Goes from a result to the item's page, and from there through its promotions to the goods of
  // one of them.
  const openPromotion = async () => {
    await press(screen.getAllByText(/^氧化锌软膏/)[0])
    await press(/^促销/)
    await press(/皮肤护理跨店满减/)
  }
  await press('价格')
  await openPromotion()
  expect(asked(sent).at(-1)).toMatchObject({campaignId: 811})
  // The order by price was chosen for the first results and must not carry over to the promotion's
  // goods.
  expect(asked(sent).at(-1)).not.toHaveProperty('sortType')
  expect(screen.getByText('皮肤护理跨店满减')).toBeOnTheScreen()

  await openPromotion()
  expect(stack()).toEqual(['Main', 'Search', 'ItemDetail', 'Search']) // The same goods are already open.

  // Counted before the way back, so that a reload of the results would show in the last check.
  const {length} = asked(sent)
  await change(NavigationService.goBack)
  await change(NavigationService.goBack)
  expect(screen.getByRole('button', {name: '价格 从低到高', selected: true})).toBeVisible()
  expect(asked(sent)).toHaveLength(length)
})

test.each([
  {does: 'stays in a promotion that the page names', purpose: {promotion: '皮肤护理跨店满减'}, campaignId: 811},
  {does: 'leaves a promotion without a name, as from a link', purpose: undefined, campaignId: undefined},
])('the next search $does', async ({purpose, campaignId}) => {
  const {shown} = await openPage('Search', {campaignId: 811, purpose})
  await press(/^搜索/)
  // With a purpose, the campaign's id is passed on and the next search stays within it. Without
  // one, both are undefined, and the search covers the whole mall again.
  expect(shown().params).toEqual({isDistribution: false, campaignId, purpose})
})

test('in a store, the search box opens the store’s own search page', async () => {
  const {shown} = await openPage('Search', {keyword: '感冒', shopId: 301, from: 'shopHome', shopMerchantId: 31})
  await press('搜索 感冒')
  // The merchant changes its name on the way: shopMerchantId of the results becomes merchantId of
  // the store's search page.
  expect(shown()).toMatchObject({name: 'ShopSearchPop', params: {keyword: '感冒', shopId: 301, merchantId: 31}})
})

test('the search in a store doesn’t wait for the position', async () => {
  const {sent} = await openPage(
    'ShopSearch',
    {shopId: 302},
    {before: (sandbox) => sandbox.trouble(LOOKUP, {does: 'slow', ms: 3000})},
  )
  // No time has passed since the page opened, so the request can't have waited for the lookup,
  // which takes three seconds.
  expect(asked(sent, PLAIN)).toMatchObject([{shopId: 302}])
})
