/*
 * Tests the category widget from the outside, by the tabs that are selected, the rows that show
 * and the requests that were sent. The sandbox answers in place of the server and can be told to
 * be slow or to fail for a number of requests. The tests cover the choice on three levels, the
 * loading of goods by pages, and the pull that leads to the category before.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {system} from '@/platform/system'
import {refresh} from '@/services/common-data'
import {change, pass, press, scrollToEnd, settle, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {openWidgets} from '@/testing/open-widget'

const CATEGORIES = '*/front-category/page'
const ITEMS = '*/search/front-item'

const open = (query = '', options?: Options) => openWidgets([{key: 'category'}], options, query)
const rows = () => screen.queryAllByRole('link')

/**
 * Expects the names from the top level down. The count is checked first, so a selected tab too
 * many fails as well.
 */
function expectChosen(...names: string[]) {
  const chosen = screen.queryAllByRole('tab', {selected: true})
  expect(chosen).toHaveLength(names.length)
  names.forEach((name, level) => expect(chosen[level]).toHaveTextContent(name))
}

const touch = (event: 'touchStart' | 'touchMove', pageY: number, pageX = 200) =>
  fireEvent(screen.getByTestId('category-pane'), event, {nativeEvent: {touches: [{pageX, pageY}]}})

/**
 * Moves once from a height of 300 and never lifts the finger, so a pull has to act on the move
 * itself.
 */
async function drag(down: number, aside = 0) {
  touch('touchStart', 300)
  touch('touchMove', 300 + down, 200 + aside)
  await settle()
}

// An empty `subId` leads to the first category of the second level. With an unknown `fId` the
// `subId` is dropped too, and the very first category opens.
test.each([
  {query: '', chosen: ['感冒发热', '退热止痛', '退烧药']},
  {query: '?fId=2&subId=5022', chosen: ['肠胃消化', '胃部用药', '健胃消食']},
  {query: '?fId=2&subId=', chosen: ['肠胃消化', '肠道用药', '止泻补液']},
  {query: '?fId=99&subId=5022', chosen: ['感冒发热', '退热止痛', '退烧药']},
])('"$query" opens $chosen', async ({query, chosen}) => {
  await open(query)
  expectChosen(...chosen)
})

// Coming back to a category starts at its first entry again, and the `subId` of the address no
// longer counts.
test('a press on a category chooses the first one of each level below, and a press on a row opens its item', async () => {
  const {shown} = await open('?fId=2&subId=5022')
  await press('皮肤外用')
  await press('肠胃消化')
  expectChosen('肠胃消化', '肠道用药', '止泻补液')
  await press('益生菌')
  await press('胃部用药')
  expectChosen('肠胃消化', '胃部用药', '健胃消食')

  // A choice from the full list must also close it, so its button for folding is gone.
  await press('肠道用药')
  await press('全部分类')
  await press('润肠通便')
  expect(screen.queryByLabelText('收起')).toBeNull()
  await press(screen.getAllByText(/乳果糖/)[0])
  expect(shown()).toMatchObject({
    name: 'ItemDetail',
    params: {shopItemId: expect.any(Number), shopId: expect.any(Number)},
  })
})

// The first scroll fails, and the second asks for the same page again. Pages 1, 2 and 2 are sent,
// and 10 + 6 = 16 rows remain.
test('the goods come page by page, and a page that failed can be retried', async () => {
  const {sandbox, sent} = await open()
  expect(rows()).toHaveLength(10)
  await sandbox.trouble(ITEMS, {does: 'offline', times: 1})
  await scrollToEnd()
  await scrollToEnd()
  expect(rows()).toHaveLength(16)

  const asked = {frontCategoryId: 50111, inStock: true, pageSize: 10, geoLocation: {lon: 121.479216, lat: 31.195861}}
  expect(sent(ITEMS).map(({body}) => body)).toMatchObject([1, 2, 2].map((pageNo) => ({...asked, pageNo})))
})

// The new position has to replace goods that are already on the screen, here with those of shop
// 302.
test('once the phone is located, the goods are those that are sold at its place', async () => {
  const {shown} = await open()
  await change(() => refresh('changedPosition', {latitude: 31.21, longitude: 121.47}))
  await press(screen.getAllByText(/布洛芬/)[0])
  expect(shown().params).toMatchObject({shopId: 302})
})

// First a slow page of goods arrives after another category was chosen on the lowest level, and
// all rows must still belong to the new one. Then the same happens with the slow categories below
// a top one.
test('late answers for the last category change nothing', async () => {
  const {sandbox} = await open()
  await sandbox.trouble(ITEMS, {does: 'slow', ms: 1000, times: 1})
  await scrollToEnd()
  await press('儿童退热')
  await pass(1000)
  expect(screen.getAllByText(/医用退热贴|小儿/)).toHaveLength(rows().length)

  await sandbox.trouble(CATEGORIES, {does: 'slow', ms: 1000, times: 1})
  await press('肠胃消化')
  // The old goods go away at once, before the new categories have arrived.
  expect(rows()).toEqual([])
  await press('皮肤外用')
  await pass(1000)
  expectChosen('皮肤外用', '皮肤用药', '抗菌止痒')
})

// Fails the top categories, then those below the pressed one, then the goods. Each press on retry
// repairs one level, so goods show only after the third.
test('every level that fails offers a retry', async () => {
  const once = {does: 'offline', times: 1} as const
  const {sandbox} = await open('', {before: (sandbox) => sandbox.trouble(CATEGORIES, once)})
  await press('重试')
  await sandbox.trouble(CATEGORIES, once)
  await sandbox.trouble(ITEMS, once)
  await press('肠胃消化')
  expect(rows()).toEqual([])
  await press('重试')
  expect(rows()).toEqual([])
  await press('重试')
  expect(screen.getAllByText(/蒙脱石散/)[0]).toBeVisible()
})

// The first added category has nothing below it, and the second lacks only the third level.
test.each(['没有二级', '没有三级'])('%s shows no goods and asks for none', async (name) => {
  const categories = {
    16: {id: 16, name: '没有二级', level: 1},
    5013: {id: 5013, name: '没有三级', level: 2, parentId: 1},
  }
  const {sent} = await open('', {before: (sandbox) => sandbox.setData({categories})})
  await press(name)
  expect(screen.getByText('该分类暂无商品')).toBeVisible()
  // This one request is from the opening, before the press.
  expect(sent(ITEMS)).toHaveLength(1)
})

describe('a pull', () => {
  // These tests run as on Android, and `restoreAllMocks` puts the real value back after each.
  beforeEach(() => void jest.replaceProperty(system, 'isAndroid', true))
  afterEach(() => jest.restoreAllMocks())

  // The second drag comes while the first is still loading, and must not skip a category.
  test('leads to the category before, and shows its name while it loads', async () => {
    const {sandbox} = await open('?fId=4')
    await sandbox.trouble(CATEGORIES, {does: 'slow', ms: 1000, times: 1})
    await drag(10)
    expect(screen.getByText('下拉继续浏览 皮肤外用')).toBeVisible()
    await drag(10)
    await pass(1000)
    expectChosen('皮肤外用', '皮肤用药', '抗菌止痒')

    // The move on to 400 belongs to the same touch, so it must not lead a second step back.
    await drag(10)
    touch('touchMove', 400)
    await settle()
    expectChosen('肠胃消化', '肠道用药', '止泻补液')
  })

  // The first drag's request fails, and the later drags must still lead up to the first category.
  test('works again after its request has failed', async () => {
    const {sandbox} = await open('?fId=3')
    await sandbox.trouble(CATEGORIES, {does: 'offline', times: 1})
    await drag(40)
    await drag(40)
    await drag(40)
    expectChosen('感冒发热', '退热止痛', '退烧药')
  })

  // Starts at the second category, so there is one before it that a wrong pull would open. A move
  // of 9 is too short, where 10 was enough above, and 12 down with 60 aside is a swipe. Once the
  // list is scrolled by 80, a drag down only scrolls back.
  test('is not mixed up with a slip, a swipe or scrolling back', async () => {
    await open('?fId=2')
    await drag(9)
    await drag(12, 60)
    const sizes = {layoutMeasurement: {width: 275, height: 600}, contentSize: {width: 275, height: 2000}}
    fireEvent.scroll(rows()[0], {nativeEvent: {...sizes, contentOffset: {x: 0, y: 80}}})
    await drag(40)
    expectChosen('肠胃消化', '肠道用药', '止泻补液')
  })
})

test('the search row shows the default word and opens the search', async () => {
  const {shown} = await openWidgets([{key: 'category', config: {showSearchRow: true}}])
  expect(screen.getByText('扫码找药')).toBeVisible()
  await press('维生素C')
  expect(shown().name).toBe('SearchPop')
})

// The app is left for 8 hours while category 2 gets a new name. The chosen one is not the first,
// so a fall back to the start would be noticed.
test('after a night, new categories show, and the chosen one stays', async () => {
  const {sandbox} = await open()
  await press('皮肤外用')
  await sandbox.setData({categories: {2: {name: '新的分类'}}})
  await visitOtherApp(8 * 60 * 60_000)
  expect(screen.getByText('新的分类')).toBeOnTheScreen()
  expect(screen.getAllByRole('tab', {selected: true})[0]).toHaveTextContent('皮肤外用')
})
