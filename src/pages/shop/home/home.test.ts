/*
 * Opens the store page as a shopper would through a link and checks what appears on screen, where
 * presses lead and which requests were sent. The sandbox plays the backend: a `before` hook
 * changes its data or makes requests fail before the page opens, and `sent` returns the requests
 * that matched a path. Store 301 is the default, and single tests choose another store, a closed
 * one or one of another merchant. Several tests depend on their order of steps, because they check
 * that the page remembers something between presses.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {RouteParams} from '@/services/navigation/types'
import type {Sandbox} from '../../../../sandbox/control-client'

/** Links carry only texts, so the ids are texts too. */
const open = (params: Partial<Record<keyof RouteParams['ShopHome'], string>> = {}, options: Options = {}) =>
  openPage('ShopHome', {shopId: '301', ...params} as never, {as: mobiles.shopper, ...options})

/**
 * `getByRole` throws if no selected tab has this name, so this checks both that the tab exists and
 * that it is the open one.
 */
const chosen = (name: string) => expect(screen.getByRole('tab', {name, selected: true})).toBeOnTheScreen()

describe('the tab to begin with', () => {
  // `currentIndex` doesn't count the store's own page, so "1" means the second of goods,
  // pharmacists and information. A text that is no number counts as no choice and leaves the first
  // tab open. In the last case both parameters are given, and `selectKey` wins.
  test.each([
    {params: {}, tab: '首页'},
    {params: {currentIndex: '1'}, tab: '咨询服务'},
    {params: {currentIndex: 'x'}, tab: '首页'},
    {params: {currentIndex: '1', selectKey: 'item'}, tab: '商品'},
  ])('with $params, $tab is open', async ({params, tab}) => {
    await open(params)
    chosen(tab)
  })

  // Without the store's own page the list of tabs begins with the goods, so they become the
  // default although no parameter asks for them.
  test('is the goods, where stores have no page of their own', async () => {
    await open({}, {before: (sandbox) => sandbox.setData({appConfig: {showShopIndex: false}})})
    chosen('商品')
    expect(screen.queryByText('首页')).toBeNull()
  })
})

test.each([
  {shopType: 'O2O', hasSearch: false},
  {shopType: 'B2C', hasSearch: true},
] as const)('a closed $shopType store shows a message, and the way back and to Home', async ({shopType, hasSearch}) => {
  // Both types show the same message but under different headers. Only the header with the search
  // box has the “更多” button, so the number of these buttons tells which header was used.
  const {shown} = await open({shopId: '305'}, {before: (sandbox) => sandbox.setData({shops: {305: {shopType}}})})
  expect(screen.getByText('店铺已关闭')).toBeOnTheScreen()
  expect(screen.getByLabelText('返回')).toBeOnTheScreen()
  expect(screen.queryAllByLabelText('更多')).toHaveLength(hasSearch ? 1 : 0)
  expect(screen.queryByRole('tab')).toBeNull()
  await press('去购物')
  expect(shown().name).toBe('Home')
})

test('the store’s own page shows even if Home hasn’t been opened yet', async () => {
  await open()
  expect(screen.getByText('店长推荐')).toBeOnTheScreen()
})

const PAGE = '/api/design/page/design-data'

// Two different answers have to lead to the same result: a refusal for a path that has no page,
// and a successful answer without data.
test.each<[string, (sandbox: Sandbox) => unknown]>([
  ['refuses', ({setData}) => setData({designPages: {shop: {path: '/elsewhere'}}})],
  ['answers nothing', ({trouble}) => trouble(PAGE, {does: 'answer', data: null})],
])('if the backend %s, as the store has no page of its own, its goods show in that place', async (_, before) => {
  const {sandbox, sent} = await open({shopFId: '慢病用药'}, {before})
  const isOpen = () => screen.getByRole('tab', {name: '慢病用药', selected: true})
  chosen('首页')
  expect(isOpen()).toBeOnTheScreen()
  // Leaving the first tab and coming back must not ask for the missing page again. The store
  // remembers that it has none, which is why a single request is expected after three changes of
  // tab.
  await press('商品')
  await press('咨询服务')
  await press('首页')
  expect(isOpen()).toBeOnTheScreen()
  expect(sent(PAGE)).toHaveLength(1)

  // What was remembered lasts only as long as the visit. Once the backend has a page for the
  // store, a newly pushed visit asks again and shows it.
  await sandbox.endTrouble()
  await sandbox.setData({designPages: {shop: {path: '/shops/:id/index'}}})
  await change(() => NavigationService.push('ShopHome', {shopId: 301}))
  expect(screen.getByText('店长推荐')).toBeOnTheScreen()
})

test.each(['offline', 'fail'] as const)(
  'if the store’s own page has the trouble “%s”, it can be tried again',
  async (does) => {
    // With `times: 1` only the first request has the trouble, so the retry gets a normal answer.
    await open({}, {before: ({trouble}) => trouble(PAGE, {does, times: 1})})
    await press('重试')
    expect(screen.getByText('店长推荐')).toBeOnTheScreen()
  },
)

test('a store that fails to load can be tried again', async () => {
  await open({}, {before: (sandbox) => sandbox.trouble('*/shop/query', {does: 'offline', times: 1})})
  await press('重试')
  chosen('首页')
})

describe('following', () => {
  test('shows the backend’s state, and ignores presses until it has answered', async () => {
    const {sandbox, sent} = await open({currentIndex: '2'})
    // The answer takes 500 ms, so the second press falls into the time of waiting. Only one
    // request may have been sent by the end, and the button then offers to follow again.
    await sandbox.trouble('*/up/batch-cancel', {does: 'slow', ms: 500, times: 1})
    await press('已关注')
    await press('已关注')
    await pass(500)
    expect(sent('*/up/batch-cancel')).toMatchObject([{body: {opType: 'CONCERN', targetId: [301], targetType: 'SHOP'}}])
    await press('关注')
    expect(screen.getByText('已关注')).toBeOnTheScreen()
  })

  test('needs a login', async () => {
    // The explicit `undefined` replaces the default shopper, because `options` is spread after it
    // in `open`.
    const {shown, sent} = await open({currentIndex: '2'}, {as: undefined})
    await press('关注')
    expect(shown().name).toBe('Login')
    expect(sent('*/up/*')).toEqual([])
  })
})

test('the member banner offers a card to users without one, but not in areas without a merchant', async () => {
  const {shown} = await open({shopId: '303', currentIndex: '2'})
  await press('立即开通')
  expect(shown()).toMatchObject({name: 'MemberChooseRegisterStore', params: {shopMerchantId: 32, shopId: 303}})

  // The same test goes on with store 301, whose banner leads to the rights instead. Refreshing the
  // common data while the page is open must remove the banner without a reload.
  await open({currentIndex: '2'})
  expect(screen.getByText('查看权益')).toBeOnTheScreen()
  await change(() => refresh('merchantInfo', {isQX: true}))
  expect(screen.queryByText('查看权益')).toBeNull()
})

test('the member banner leads to the rights with the store’s merchant, not with the area’s', async () => {
  const {shown} = await open({currentIndex: '2'})
  // The area's merchant becomes 32 while the store belongs to 31, so the parameter shows which of
  // the two was used.
  await change(() => refresh('merchantInfo', {merchantId: 32}))
  await press('查看权益')
  expect(shown()).toMatchObject({name: 'PointsArticleView', params: {shopMerchant: 31}})
})

test('the store’s information shows, and a press on a person opens the contact page', async () => {
  const {shown} = await open({currentIndex: '2'})
  expect(screen.getByText('上海市黄浦区滨江路88号')).toBeOnTheScreen()
  expect(screen.getByText('营业时间: 08:00-21:30')).toBeOnTheScreen()

  // No real layout takes place in a test, so the event is fired by hand. The measuring copy is
  // hidden from accessibility, and the query finds it only with `includeHiddenElements`.
  const measure = (height: number) =>
    change(() =>
      fireEvent(screen.getByTestId('introduction-measure', {includeHiddenElements: true}), 'layout', {
        nativeEvent: {layout: {width: 300, height}},
      }),
    )
  // Three lines of 22 are 66 high, which fits and needs no toggle. Four lines are 88, above the
  // limit of 3.5 × 22 = 77, so the toggle appears.
  await measure(66)
  expect(screen.queryByText('展开更多')).toBeNull()
  await measure(88)
  await press('展开更多')
  expect(screen.getByText('收起')).toBeOnTheScreen()

  await press('咨询服务')
  await press(screen.getAllByText('立即咨询')[0])
  expect(shown()).toMatchObject({
    name: 'ContactPharmacist',
    params: {shopId: 301, person: {name: '松果湾药房（滨江路店）', pharmacistNo: expect.stringMatching(/^ZY/)}},
  })
})
