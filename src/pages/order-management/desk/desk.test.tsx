import {fireEvent, screen} from '@testing-library/react-native'
import {chooseStore} from '@/pages/order-management/shared/chosen-store'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const staff: Options = {as: mobiles.employee, also: ['OrderManagement', 'OrderSwitchShop']}

const choose = async (store: RegExp) => {
  await press(store)
  await press('确定')
}

const isShown = (tab: RegExp) => expect(screen.getByRole('tab', {name: tab, selected: true})).toBeOnTheScreen()

test('staff choose their store, and find each kind of order in its tab', async () => {
  const {shown, sent} = await openPage(
    'OrderSwitchShop',
    {},
    {
      ...staff,
      before: (sandbox) => sandbox.setData({paperPrescriptions: {54001: {patient: {age: 0}}}}),
    },
  )
  await press('确定')
  expect(screen.getByText('请选择需要切换的门店')).toBeOnTheScreen()
  await choose(/滨江路店/)
  expect(shown().name).toBe('OrderManagement')

  await press(/^待自提/)
  await press(/^闪送/)
  await press(/^售后单/)
  expect(screen.getByText('外盒压坏了。')).toBeOnTheScreen()
  expect(screen.queryByText('预约时间')).toBeNull()
  await press('展开商品明细')
  await press('规则调整')
  await press('确定')
  expect(sent('/api/order/rule/change')).toHaveLength(1)

  await press(/^线下处方/)
  expect(screen.getByText('XC54001')).toBeOnTheScreen()
  expect(screen.getByText('0')).toBeOnTheScreen() // a baby's age
  await press(/^自提/)
  isShown(/^待自提/)
})

test('a search holds in every tab until it is lifted', async () => {
  await openPage('OrderSwitchShop', {}, staff)
  await choose(/滨江路店/)
  await press('搜索')
  const field = screen.getByPlaceholderText('OMS订单号、平台订单号、序号')
  await change(() => fireEvent(field, 'submitEditing', {nativeEvent: {text: '740300'}}))
  expect(screen.getByText('暂无相关订单~')).toBeOnTheScreen()
  await press(/^待自提/)
  expect(screen.getAllByText('OMS订单号')).toHaveLength(1)
  await press(/^待审核/)
  await press('查看全部')
  expect(screen.getByText('OMS订单号')).toBeOnTheScreen()
})

test('two desks show the store that was chosen last; leaving one by its arrow leaves no store', async () => {
  const {sent, shown} = await openPage('OrderSwitchShop', {}, staff)
  await choose(/滨江路店/)
  await press(/滨江路店/)
  await choose(/旗舰店/)
  await press('返回')
  expect(shown().name).toBe('OrderManagement')
  expect(screen.getByText('请先选择要管理的门店')).toBeOnTheScreen()
  expect(screen.queryByRole('tab')).toBeNull()
  expect(sent('/api/order/search').map(({body}) => body)).toMatchObject([{storeId: 301}, {storeId: 303}])
})

test('a store without counts has no tabs', async () => {
  const {sent} = await openPage('OrderSwitchShop', {}, staff)
  const {fetch} = globalThis
  globalThis.fetch = async (url, init) =>
    String(url).endsWith('queryTabNumber') ? Response.json({success: true, data: {}}) : fetch(url, init)
  await choose(/滨江路店/)
  expect(screen.queryByRole('tab')).toBeNull()
  expect(sent('/api/order/search')).toEqual([])
})

test('the chosen store is named, also where the search shows others', async () => {
  await openPage('OrderSwitchShop', {}, staff)
  await press(/滨江路店/)
  await fill('请输入店铺名称', '旗舰')
  await pass(500)
  expect(screen.getByText(/滨江路店/)).toHaveTextContent(/^已选/)
})

test('a store that is no longer theirs is not chosen', async () => {
  const {shown} = await openPage('OrderSwitchShop', {}, {...staff, before: () => chooseStore({id: 399, name: '旧店'})})
  await press('确定')
  expect(shown().name).toBe('OrderSwitchShop')
})

test('whoever manages no store has nothing to confirm', async () => {
  await openPage('OrderSwitchShop', {}, {as: mobiles.shopper})
  expect(screen.getByText('暂无店铺信息')).toBeOnTheScreen()
  expect(screen.queryByText('确定')).toBeNull()
})
