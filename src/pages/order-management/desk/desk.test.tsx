/*
 * Walks through the order desk as staff do: they choose a store, move between tabs, search and
 * come back. The tests open a page with `openPage`, press what is on the screen, and then look at
 * the texts, the page stack or the requests that were sent.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {chooseStore} from '@/pages/order-management/shared/chosen-store'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const staff: Options = {as: mobiles.employee, also: ['OrderManagement', 'OrderSwitchShop']}

/**
 * Choosing takes two presses: the store, then the button that confirms it.
 */
const choose = async (store: RegExp) => {
  await press(store)
  await press('确定')
}

/**
 * Looks for the selected state, because a tab that is merely present would prove nothing.
 */
const isShown = (tab: RegExp) => expect(screen.getByRole('tab', {name: tab, selected: true})).toBeOnTheScreen()

test('staff choose their store, and find each kind of order in its tab', async () => {
  const {shown, sent} = await openPage(
    'OrderSwitchShop',
    {},
    {
      ...staff,
      // An age of 0 is falsy, so a plain truth check in the card would hide it. The expectation
      // near the end of this test guards against that.
      before: (sandbox) => sandbox.setData({paperPrescriptions: {54001: {patient: {age: 0}}}}),
    },
  )
  // Confirming before a store is chosen shows a message and stays on the page.
  await press('确定')
  expect(screen.getByText('请选择需要切换的门店')).toBeOnTheScreen()
  await choose(/滨江路店/)
  expect(shown().name).toBe('OrderManagement')

  await press(/^待自提/)
  await press(/^闪送/)
  await press(/^待呼叫骑手/)
  await press(screen.getAllByText('展开商品明细')[0]!)
  await press(screen.getAllByText('规则调整')[1]!)
  await press('确定')
  // The second rule button was pressed, and exactly one request may result.
  expect(sent('/api/order/rule/change')).toMatchObject([{body: {id: 740602}}])
  await press(/^售后单/)
  expect(screen.getByText('货品破损：外盒压坏了。')).toBeOnTheScreen()
  expect(screen.getByText('申请时间')).toBeOnTheScreen()
  // An after-sale card shows when it was applied for, and neither of the two times that belong to
  // an order.
  for (const label of ['下单时间', '预约时间']) expect(screen.queryByText(label)).toBeNull()

  await press(/^线下处方/)
  expect(screen.getByText('XC54001')).toBeOnTheScreen()
  expect(screen.getByText('0')).toBeOnTheScreen() // This is a baby's age.
  await press(/^自提/)
  isShown(/^待自提/)
})

test('a search holds in every tab until it is cleared', async () => {
  await openPage('OrderSwitchShop', {}, staff)
  await choose(/滨江路店/)
  await press('搜索')
  const field = screen.getByPlaceholderText('OMS订单号、平台订单号、序号')
  // The search starts when the field is submitted, so the event has to carry the text itself.
  await change(() => fireEvent(field, 'submitEditing', {nativeEvent: {text: '740300'}}))
  // The first tab has no match, yet the same search finds one order under 待自提. This shows that it
  // survives a change of tab.
  expect(screen.getByText('暂无相关订单~')).toBeOnTheScreen()
  await press(/^待自提/)
  expect(screen.getAllByText('OMS订单号')).toHaveLength(1)
  await press(/^待审核/)
  await press('查看全部')
  expect(screen.getByText('OMS订单号')).toBeOnTheScreen()
})

test('an earlier search is shown when the desk opens, and can be cleared', async () => {
  const search = {selectStore: {id: 301}, queryParams: '740300'}
  // The search is stored before the page opens, as if left from an earlier visit.
  await openPage('OrderManagement', {}, {...staff, before: () => refresh('omsCommonData', search)})
  await press(/^待自提/)
  expect(screen.getByText('搜索“740300”')).toBeOnTheScreen()
  await press('查看全部')
  expect(screen.queryByText('搜索“740300”')).toBeNull()
  // Clearing the search must not move the staff to another tab.
  isShown(/^待自提/)
  expect(screen.getAllByText('OMS订单号').length).toBeGreaterThan(1)
})

test('there is one desk, which shows the store that was chosen last', async () => {
  const {sent, stack} = await openPage('OrderSwitchShop', {}, staff)
  await choose(/滨江路店/)
  await press(/滨江路店/)
  await choose(/旗舰店/)
  // Choosing a second store leaves one desk in the stack, not two, and the last search asks for
  // the new store, 303.
  expect(stack()).toEqual(['Main', 'OrderManagement'])
  expect(sent('/api/order/search').at(-1)).toMatchObject({body: {storeId: 303}})
  await press('返回')
  expect(stack()).toEqual(['Main'])
  // Leaving the desk also ends the choice: opened again without one, it asks for a store.
  await change(() => NavigationService.navigate('OrderManagement'))
  expect(screen.getByText('请先选择要管理的门店')).toBeOnTheScreen()
})

test('a store without counts has no tabs', async () => {
  const {sent} = await openPage('OrderSwitchShop', {}, staff)
  const {fetch} = globalThis
  // Answers just the request for the tab counts with empty data, and passes the others on to the
  // previous `fetch`.
  globalThis.fetch = async (url, init) =>
    String(url).endsWith('queryTabNumber') ? Response.json({success: true, data: {}}) : fetch(url, init)
  await choose(/滨江路店/)
  expect(screen.queryByRole('tab')).toBeNull()
  // Without tabs there is nothing to list, so no search may be sent.
  expect(sent('/api/order/search')).toEqual([])
})

test('the chosen store stays named while the search shows other stores', async () => {
  await openPage('OrderSwitchShop', {}, staff)
  await press(/滨江路店/)
  await fill('请输入店铺名称', '旗舰')
  await pass(500)
  // The search for 旗舰 doesn't match the chosen store, so its name can remain only in the line that
  // begins with 已选.
  expect(screen.getByText(/滨江路店/)).toHaveTextContent(/^已选/)
})

test('a store that the staff no longer manage can’t be confirmed', async () => {
  // Store 399 is remembered from before, but isn't among the stores that these staff manage.
  // Confirming must therefore not open the desk.
  const {shown} = await openPage('OrderSwitchShop', {}, {...staff, before: () => chooseStore({id: 399, name: '旧店'})})
  await press('确定')
  expect(shown().name).toBe('OrderSwitchShop')
})

test('a person who manages no store has nothing to confirm', async () => {
  await openPage('OrderSwitchShop', {}, {as: mobiles.shopper})
  expect(screen.getByText('暂无店铺信息')).toBeOnTheScreen()
  expect(screen.queryByText('确定')).toBeNull()
})
