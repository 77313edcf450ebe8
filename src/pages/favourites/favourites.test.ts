/*
 * Tests the page of favourite products and shops: removing, searching, and changing tabs while a
 * list is slow or fails. The two tabs load from different paths, so `trouble` can disturb one and
 * leave the other alone.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

const as = mobiles.shopper
const SHOPS = '*/content/up/page-UP-shop'
const ITEMS = '*/content/up/page-UP-item'
const REMOVE = '*/content/up/batch-cancel'

// The first case names no type and has to open the products.
test.each([
  {
    type: undefined,
    tab: '收藏商品',
    asked: ITEMS,
    first: /布洛芬/,
    targetId: 30101,
    is: {targetType: 'ITEM', opType: 'FAVORITES'},
  },
  {
    type: 'shops',
    tab: '收藏店铺',
    asked: SHOPS,
    first: /滨江路店/,
    targetId: 301,
    is: {targetType: 'SHOP', opType: 'CONCERN'},
  },
])('favourites are removed from the tab $tab', async ({type, tab, asked, first, targetId, is}) => {
  const {sent} = await openPage('MyCollection', {type}, {as})
  expect(screen.getByRole('tab', {name: tab})).toBeSelected()
  // Opening the page may load the selected tab's list, but not the other one's.
  expect([ITEMS, SHOPS].filter((path) => sent(path).length)).toEqual([asked])

  await press('编辑')
  await press(screen.getAllByRole('checkbox')[0]!)
  await press('删除(1)')
  // An array has to match in length too, so this also proves that one request was made.
  expect(sent(REMOVE).map(({body}) => body)).toMatchObject([{targetId: [targetId], ...is}])
  screen.getByText('取消收藏成功')
  expect(screen.queryByText(first)).toBeNull()
})

test('a tab that failed to load shows no rows of the last one', async () => {
  const {sandbox} = await openPage('MyCollection', {}, {as})
  // The products are loaded by now, so the failure hits the second tab while the first one's rows
  // are still at hand.
  await sandbox.trouble(SHOPS, {does: 'fail', times: 1})
  await press('收藏店铺')
  expect(screen.queryByText(/布洛芬/)).toBeNull()
  await press('重试')
  expect(screen.getByText(/滨江路店/)).toBeVisible()
})

test('the last tab’s rows can’t be ticked or deleted while the next tab is loading', async () => {
  const {sandbox, sent} = await openPage('MyCollection', {}, {as})
  await press('编辑')
  await press('全选')
  await sandbox.trouble(SHOPS, {does: 'slow', ms: 3000})
  // Two products or more may be ticked at this moment. A deletion now would mix their ids with the
  // shops' type.
  await press('收藏店铺')
  await press('编辑')
  expect(screen.queryAllByRole('checkbox')).toEqual([])
  expect(screen.queryByText(/^删除/)).toBeNull()
  await pass(3000)
  await press('编辑')
  // The ticks from the first tab are gone: editing starts at 0 with the shops.
  expect(screen.getByText('删除(0)')).toBeVisible()
  expect(sent(REMOVE)).toEqual([])
})

test('a search filters the tab, and cancelling it shows all rows again', async () => {
  await openPage('MyCollection', {}, {as})
  await press('请输入关键字')
  const field = screen.getByPlaceholderText('请输入关键字')
  // The search starts when the keyboard's key is pressed, and its text comes from the event.
  await change(() => void fireEvent(field, 'submitEditing', {nativeEvent: {text: '布洛芬'}}))
  expect(screen.getAllByRole('link')).toHaveLength(1)
  await press('取消')
  expect(screen.getAllByRole('link').length).toBeGreaterThan(1)
  expect(screen.getByRole('tab', {name: '收藏商品'})).toBeSelected()
})

test('a favourite whose SKU is unknown has no cart button', async () => {
  const item = {shopId: 301, inStock: 1, salePrc: 9.9}
  // The second product lacks `defaultSkuId`. It still has to be listed, so one cart button stands
  // beside two products.
  const data = [
    {...item, id: 7, shopItemId: 10101, name: '布洛芬', defaultSkuId: 101011},
    {...item, id: 8, shopItemId: 10102, name: '感冒灵'},
  ]
  await openPage(
    'MyCollection',
    {},
    {as, before: ({trouble}) => trouble(ITEMS, {does: 'answer', data: {total: 2, data}})},
  )
  expect(screen.getByText('感冒灵')).toBeVisible()
  expect(screen.getAllByLabelText(/^加入购物车/)).toHaveLength(1)
})
