/*
 * Opens a store's page with its goods tab selected and follows the path from a link or a press to
 * the requests for goods. The expected ids show how the two levels become a filter: a chosen
 * second-level category is asked for alone, while the chip for all asks for the top category
 * together with its children. Other cases cover the fallback to the mall's categories, paging
 * without a filter, and a category that must not cause a request.
 */
import {screen} from '@testing-library/react-native'
import {openPage, press, scrollToEnd} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import type {RouteParams} from '@/services/navigation/types'

const ITEMS = '*/search/front-item'

const open = (params: Partial<RouteParams['ShopHome']> = {}, options?: Options) =>
  openPage('ShopHome', {shopId: 301, selectKey: 'item', ...params}, options)

/**
 * The first selected tab is dropped, so that position 0 is the top category and position 1 the
 * second-level one, as in the names of the cases below.
 */
const chosenNames = () => screen.getAllByRole('tab', {selected: true}).slice(1)

// An encoded name, a plain name and an id all find their category. An unknown second level falls
// back to the chip for all, as with 3012, which is asked for with 30121 and 30122. An unknown top
// level falls back to the first category, and a bare percent sign in the name must not break the
// decoding.
test.each([
  {shopFId: '器械护理', shopSId: '伤口护理', names: ['器械护理', '伤口护理'], asked: [30144]},
  {
    shopFId: '%E6%85%A2%E7%97%85%E7%94%A8%E8%8D%AF',
    shopSId: '没有',
    names: ['慢病用药', '全部'],
    asked: [3012, 30121, 30122],
  },
  {shopFId: '3013', shopSId: '30133', names: ['营养滋补', '人参枸杞'], asked: [30133]},
  {shopFId: '满减50%', shopSId: undefined, names: ['家庭药箱', '全部'], asked: [3011, 30111, 30112, 30113, 30114]},
])('a link with the categories $shopFId and $shopSId opens $names', async ({shopFId, shopSId, names, asked}) => {
  const {sent} = await open({shopFId, shopSId})
  chosenNames().forEach((tab, level) => expect(tab).toHaveTextContent(names[level]))
  expect(sent(ITEMS)).toMatchObject([{body: {shopId: 301, inStock: true, pageSize: 10, shopCategoryIds: asked}}])
})

test('a store without categories uses the mall’s', async () => {
  const {sent} = await open({shopId: 302})
  await press('肠胃消化')
  await press('胃部用药')
  // Parent 1 is asked for without a press, because the first category opens by itself. Parent 2
  // follows only when its name is pressed.
  expect(sent('*/front-category/page').map(({body}) => body)).toMatchObject([
    {shopId: 302, level: 1, pageSize: 1000},
    {level: 2, parentId: 1},
    {level: 2, parentId: 2},
  ])
  expect(sent(ITEMS).at(-1)).toMatchObject({body: {shopCategoryId: 5022, shopCategoryIds: [5022]}})
  expect(screen.getAllByText(/健胃消食/)[0]).toBeOnTheScreen()
})

test('the category of all goods loads page by page', async () => {
  const {sent} = await open()
  await press('全部商品')
  await scrollToEnd()
  const bodies = sent(ITEMS).map(({body}) => body)
  expect(bodies.slice(-2)).toMatchObject([{pageNo: 1}, {pageNo: 2}])
  // An absent filter, not an empty list, stands for all goods.
  expect(bodies.at(-1)).not.toHaveProperty('shopCategoryIds')
})

test('a category that isn’t linked to any of the mall’s says that it has no goods, and requests none', async () => {
  const categories = [
    {id: 1, name: '礼盒', categoryIds: []},
    {id: 2, name: '新年', parentId: 1, categoryIds: []},
  ]
  const {sent} = await open({}, {before: (sandbox) => sandbox.setData({shops: {301: {categories}}})})
  await press('新年')
  // The one request dates from the opening, when the chip for all of the first category was
  // selected. The press adds none.
  expect(sent(ITEMS)).toHaveLength(1)
  expect(screen.queryByText('正在加载...')).toBeNull()
  expect(screen.getByText('该分类暂无商品')).toBeOnTheScreen()
})
