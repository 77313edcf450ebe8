/*
 * Opens the widget in a sandbox and checks it from the outside: the texts on the screen, the
 * requests sent, the page that a press leads to and the links handed to other apps. Most cases
 * begin with openWidget, whose settings stand for the operator's. The spies on links are undone
 * after each test, so that one test's phone abilities don't reach the next.
 */
import {act, screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {pass, press, visitOtherApp} from '@/testing/open-page'
import {openWidget, openWidgets} from '@/testing/open-widget'
import {moveTo} from '@/testing/phone'

/**
 * The sandbox's name for store 301, used both to find its card and to build the expected map
 * address.
 */
const NAME = '松果湾药房（滨江路店）'

afterEach(() => jest.restoreAllMocks())

test('two stores are shown with distance, address, opening hours and the names of their labels', async () => {
  const {sent, shown} = await openWidget('nearby-stores', {})
  // No number is set here, so the page size of 2 is the widget's own default.
  expect(sent('*/search/shop')).toMatchObject([{body: {type: 'O2O', pageNo: 1, pageSize: 2, cityId: '310100'}}])
  for (const text of ['544m', '慢病管理', '上海市黄浦区滨江路88号']) expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.getAllByText('08:00-21:30')).toHaveLength(2)
  for (const text of ['执业药师', '查看更多']) expect(screen.queryByText(text)).toBeNull()
  await press('联系药师') // Only one of the two stores has a pharmacist.
  expect(shown()).toMatchObject({name: 'ShopHome', params: {shopId: 301, currentIndex: 1}})
})

test('after a night, new opening hours show', async () => {
  const {sandbox} = await openWidget('nearby-stores', {})
  await sandbox.setData({shops: {301: {openTime: '09:00:00'}}})
  // Eight hours, 8 * 60 * 60_000 = 28,800,000 ms, is far beyond the half hour in the widget's
  // requests, so coming back has to fetch anew.
  await visitOtherApp(8 * 60 * 60_000)
  expect(screen.getByText('09:00-21:30')).toBeOnTheScreen()
})

test('the strip opens a store, and the list of all stores', async () => {
  const {shown} = await openWidget('nearby-stores', {
    itemListType: 'horizontal',
    number: '1',
    moreLink: '/nearby-stores',
  })
  // Only the strip's card puts the hours into a sentence. The upright card shows them alone, as
  // the first test expects, so this text also proves the layout.
  await press('营业时间：08:00-21:30')
  expect(shown()).toMatchObject({name: 'ShopHome', params: {shopId: 301}})
  await act(async () => NavigationService.goBack())
  await press('查看更多')
  expect(shown().name).toBe('NearbyStore')
})

test('the names of the labels are requested only once', async () => {
  const {sent} = await openWidgets([{key: 'nearby-stores'}])
  await moveTo(31.21, 121.47)
  expect(getCommonData().shopLabelEnums).toMatchObject({CHRONIC_CARE: '慢病管理'})
  // The labels don't depend on the place and are asked for once, but the stores are searched
  // twice: on opening and again after the move.
  expect([sent('*/shop-label').length, sent('*/search/shop').length]).toEqual([1, 2])
})

// Both requests of the chain fail once in turn, because the retry button has to repeat whichever
// one broke.
test.each(['*/shop-label', '*/search/shop'])(
  'after a failure of %s the stores can be asked for again',
  async (path) => {
    const {sent} = await openWidget(
      'nearby-stores',
      {},
      {before: (sandbox) => sandbox.trouble(path, {does: 'fail', times: 1})},
    )
    // If the labels fail, the search has not been sent at all. If the search fails, the failed
    // attempt itself is the one counted.
    expect(sent('*/search/shop')).toHaveLength(path === '*/shop-label' ? 0 : 1)
    await press('重试')
    expect(screen.getByText(NAME)).toBeOnTheScreen()
  },
)

test("a late answer doesn't bring the stores of the last place back", async () => {
  await openWidget(
    'nearby-stores',
    {},
    {before: (sandbox) => sandbox.trouble('*/search/shop', {does: 'slow', ms: 2000, times: 1})},
  )
  // While the slow answer is still pending, the widget must not claim that there are no stores.
  expect(screen.queryByText('暂无店铺信息')).toBeNull()
  await moveTo(23.1, 113.3)
  // The answer for the first place takes 2000 ms, so after 2500 ms it has come in and could do its
  // harm.
  await pass(2500)
  expect(screen.getByText('暂无店铺信息')).toBeOnTheScreen()
})

test('buttons call a store, and show the way to it in the map app', async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(true)
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  await openWidget(
    'nearby-stores',
    {number: 1},
    {before: (sandbox) => sandbox.setData({shops: {301: {name: 'A&B 店'}}})},
  )
  await press('电话咨询')
  await press('一键导航')
  // The ampersand in the name must arrive as %26, or it would end the dname parameter early.
  // Either scheme is accepted, as it differs between the platforms.
  expect(open.mock.calls.map(([link]) => link)).toEqual([
    'tel:19900003001',
    expect.stringMatching(/^(amapuri|iosamap):.*&dlat=31.1991&dlon=121.4835&dname=A%26B%20%E5%BA%97&dev=0&t=0$/),
  ])
})

// With canOpen answering false, the press must stop before it tries to open a link.
test('a phone that cannot make calls does nothing', async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(false)
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  await openWidget('nearby-stores', {number: 1})
  await press('电话咨询')
  expect(open).not.toHaveBeenCalled()
})

test("without the map app its web page shows the way from the phone's place", async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(false)
  const {shown} = await openWidget('nearby-stores', {number: 1})
  // The comma in the place's name is deliberate: commas separate the parts of "from" and "to", so
  // it must become %2C.
  await act(() => refresh('autoPosition', {latitude: 31.19, longitude: 121.47, poi: {name: 'a,b'}}))
  await press('一键导航')
  // Longitude comes before latitude here, the other way round from moveTo in the tests above.
  const uri = `/navigation?from=121.47,31.19,a%2Cb&to=121.4835,31.1991,${encodeURIComponent(NAME)}&callnative=1`
  expect(shown()).toMatchObject({
    name: 'WebPage',
    params: {title: '一键导航', uri: expect.stringContaining(uri), options: {isPartner: true}},
  })
})
