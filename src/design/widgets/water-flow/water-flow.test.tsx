/*
 * Opens the widget against the sandbox and reads the order of its cards from the screen. Some
 * tests cover what is shown at first: the pages, the grey cards, the settings and the retry. The
 * others change the data or the place while the widget is open, and compare the order with the one
 * read before. As the mix is random, they compare with what was on the screen and not with a fixed
 * list.
 */
import {screen} from '@testing-library/react-native'
import {range} from 'es-toolkit/math/range'
import {ProductCard} from '@/components/product/product-card'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {pass, press, scrollToEnd, settle, visitOtherApp} from '@/testing/open-page'
import {openWidget, openWidgets} from '@/testing/open-widget'
import type {Sandbox} from '../../../../sandbox/control-client'

const ITEMS = '*/front-item'
/**
 * Sixteen product numbers: 501, 502, 504, 505, then the same places on the shelves 6, 7 and 9.
 */
const VARIETY = [5, 6, 7, 9].flatMap((shelf) => [1, 2, 4, 5].map((place) => shelf * 100 + place)).join(',')

const cards = () => screen.UNSAFE_queryAllByType(ProductCard.type).map(({props}) => props.item)
/**
 * The shop is left out on purpose, because the same product may come from another shop later.
 */
const order = () => cards().map(({itemId}) => itemId)
/**
 * The end of the range is excluded, so the ids are 1, 2 and 3. Without an `articleType` the widget
 * would drop them.
 */
const articles = range(1, 4).map((id) => ({id, articleType: 'PGC', title: `文章${id}`}))

test('the list grows page by page, and keeps its order on a return and when other shops sell the same goods', async () => {
  await openWidget('water-flow', {VARIETY, itemSize: 6})
  expect(order()).toHaveLength(6)
  await scrollToEnd()
  const [before, shopId] = [order(), cards()[0].shopId]
  expect(before).toHaveLength(12)

  NavigationService.push('Search')
  await settle()
  NavigationService.goBack()
  await settle()
  await refresh('changedPosition', {longitude: 104.06, latitude: 30.67})
  await settle()
  // Proves that the new position has brought other records. Otherwise an unchanged order would say
  // nothing.
  expect(cards()[0].shopId).not.toBe(shopId)
  expect(order()).toEqual(before)

  // 12 of the 16 products are shown, so there is one more page, with 4.
  expect(screen.getByText('上拉加载更多...')).toBeTruthy()
  await scrollToEnd()
  // The set would be smaller than 16 if a product appeared twice.
  expect(new Set(order()).size).toBe(16)
  expect(screen.getByText('没有更多了...')).toBeTruthy()
})

test('grey cards are shown until all lists of products have come', async () => {
  await openWidgets(
    [{key: 'water-flow', config: {SHOP: '10101', VARIETY}, serviceData: {_DATA_: {articleData: {data: articles}}}}],
    {
      // Only one request is slow, so the other list can be there long before it.
      before: (sandbox) => sandbox.trouble(ITEMS, {does: 'slow', ms: 2000, times: 1}),
    },
  )
  expect(screen.getByRole('progressbar')).toBeTruthy()
  expect(screen.queryByText(/文章\d/)).toBeNull()
  await pass(2000)
  // Of ten places, 7 go to products and 2 to articles. There is no video, so the last place goes
  // to a product too.
  expect([order().length, screen.getAllByText(/文章\d/).length]).toEqual([8, 2])
})

test('"NONE" requests no products, and a video opens on the whole screen', async () => {
  const videoList = [
    {src: '//v.test/a.mp4', title: '怎样测血压', videoFrame: '1'},
    {src: '', title: '空的', videoFrame: '1'},
  ]
  const {sent} = await openWidget('water-flow', {type: 'NONE', VARIETY, videoList})
  // VARIETY is set as well, and still nothing is requested.
  expect(sent(ITEMS)).toHaveLength(0)
  expect(screen.queryByText('空的')).toBeNull()
  await press('怎样测血压')
  expect(screen.getByTestId('video-viewer-wrapper')).toBeTruthy()
  await press('关闭')
  expect(screen.queryByTestId('video-viewer-wrapper')).toBeNull()
})

// Without ids there is nothing to show, and the widget returns before it draws its header. This is
// why the title is counted too.
test.each([
  {itemList: [{}], count: 1},
  {itemList: [], count: 0},
])('with itemList $itemList, the older ids show $count products', async ({itemList, count}) => {
  await openWidget('water-flow', {idsStr: '10101', itemList, titleText: '精选'})
  expect([order().length, screen.queryAllByText('精选').length]).toEqual([count, count])
})

// With 0 articles the failure takes the place of the whole widget. With 3 the flow is drawn, and
// the retry is in its footer.
test.each([0, 3])('products that failed can be retried below %i articles, which stay', async (count) => {
  const serviceData = {_DATA_: {articleData: articles.slice(0, count)}}
  const {sandbox} = await openWidgets([{key: 'water-flow', config: {VARIETY}, serviceData}], {
    before: (it) => it.trouble(ITEMS, {does: 'lose-answer'}),
  })
  expect(screen.queryAllByText(/文章\d/)).toHaveLength(count)
  expect(screen.queryByText('没有更多了...')).toBeNull()
  await sandbox.endTrouble()
  await press(/重试/)
  // A page of ten has 7 places for products, even with articles beside them.
  expect(order().length).toBeGreaterThan(6)
})

test('after a night, new goods take the places of those that have sold out, and all others stay where they were', async () => {
  const setStock = async (sandbox: Sandbox, product: number, stock: number) => {
    // The last digit of a sku's id is cut off, and the last three of the rest name the product. So
    // 905021 belongs to 502.
    const isOfProduct = ({id}: {id: number}) => Math.floor(id / 10) % 1000 === product
    const skus = Object.values((await sandbox.getData()).shopSkus).filter(isOfProduct)
    await sandbox.setData({shopSkus: Object.fromEntries(skus.map(({id}) => [id, {stock}]))})
  }
  // 501 is sold out from the start, so the flow begins with 15 products and shows 12 of them after
  // one scroll.
  const {sandbox} = await openWidget('water-flow', {VARIETY, itemSize: 6}, {before: (one) => setStock(one, 501, 0)})
  await scrollToEnd()
  const before = order()
  // An unpaid order gives back its piece of 502 in the night.
  const soldOut = before.find((id) => id !== 90502)!
  await setStock(sandbox, 501, 9)
  await setStock(sandbox, soldOut % 1000, 0)
  await visitOtherApp(8 * 60 * 60_000)
  // 501 is the only product that is new to the flow, so it gets the place that has become free.
  expect(order()).toEqual(before.with(before.indexOf(soldOut), 90501))
})

test('after a night, articles and videos that the operator has exchanged show, and the others stay where they were', async () => {
  const flowOf = (...ids: number[]) => ({
    key: 'water-flow',
    config: {
      type: 'NONE',
      videoList: ids.map((id) => ({src: `//v.test/${id}.mp4`, title: `视频${id}`, videoFrame: '1'})),
    },
    serviceData: {_DATA_: {articleData: ids.map((id) => ({id, articleType: 'PGC', title: `文章${id}`}))}},
  })
  // Reads the titles of both kinds in the order in which they are on the screen.
  const titles = () => screen.getAllByText(/^(文章|视频)\d$/).map(({children}) => children[0])
  const {sandbox} = await openWidgets([flowOf(1, 2)])
  const before = titles()
  // The operator's change is stored while the widget is open, and it has to show once the shopper
  // comes back.
  await sandbox.setData({designPages: {trial: {widgets: [flowOf(2, 3)]}}})
  await visitOtherApp(8 * 60 * 60_000)
  // The new article can get the place of the old video and the other way round, so only the titles
  // that stayed have a known place.
  expect(titles().toSorted()).toEqual(['文章2', '文章3', '视频2', '视频3'])
  for (const kept of ['文章2', '视频2']) expect(titles().indexOf(kept)).toBe(before.indexOf(kept))
})
