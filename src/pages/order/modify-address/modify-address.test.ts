import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const as = mobiles.shopper
const update = '*/order/update/address'
const newAddress = '上海市浦东新区望潮大厦18层前台'

async function choose(options?: Options) {
  const page = await openPage('OrderModifyAddress', {orderId: 700600}, {as, also: ['CreateAddress'], ...options})
  await press('请选择新的收货地址')
  await press(newAddress)
  await pass(1000)
  return page
}

test('an order gets the chosen address, even if the first attempt fails', async () => {
  const {sandbox, sent, shown, stack} = await choose()
  await sandbox.trouble(update, {does: 'fail', times: 1})
  await press('确认修改')
  await sandbox.trouble(update, {does: 'answer', data: false, times: 1})
  await press('确认修改')
  expect(screen.getByText('地址未修改，订单仍会送往原地址')).toBeOnTheScreen()
  expect(screen.getByText(newAddress)).toBeVisible()
  expect(screen.queryByText('修改地址成功')).toBeNull()

  await press('确认修改')
  await press('确认修改')
  expect(screen.getByText('修改地址成功')).toBeOnTheScreen()
  expect(sent(update)).toHaveLength(3)
  expect((await sandbox.getData()).orders[700600]!.address?.detailAddress).toBe(newAddress)
  await pass(3000)
  expect(shown().name).toBe('Orders')
  expect(stack()).not.toContain('OrderModifyAddress')
})

test.each([{data: {}}, {data: true}, {data: {success: true}}])(
  'the answer $data means a new address',
  async ({data}) => {
    const {sandbox} = await choose()
    await sandbox.trouble(update, {does: 'answer', data})
    await press('确认修改')
    expect(screen.getByText('修改地址成功')).toBeOnTheScreen()
  },
)

test('staff who change an order of their own mall stay in that mall', async () => {
  const employee = {merchantInternal: true, employeeInternal: 'ENABLED', merchantId: 31} as const
  const {stack, shown} = await choose({
    over: [['InternalPurchase', {tabIndex: 3}]],
    stored: {internal: 'INTERNAL'},
    before: ({setData}) => setData({users: {90001: {employee}}, orders: {700600: {isInHouse: true}}}),
  })
  await press('确认修改')
  await pass(3000)
  expect([stack(), shown().params]).toEqual([['Main', 'InternalPurchase'], {tabIndex: 3}])
})

test('the list of orders doesn’t open if the user has left before the answer', async () => {
  const {shown} = await choose()
  await press('确认修改')
  await change(() => NavigationService.navigate('AddressManage'))
  await pass(3000)
  expect(shown().name).toBe('AddressManage')
})

test('without a choice nothing is sent', async () => {
  const {sent} = await openPage('OrderModifyAddress', {orderId: 700600}, {as})
  await press('确认修改')
  expect(screen.getByText('请选择新的收货地址！')).toBeOnTheScreen()
  expect(sent(update)).toHaveLength(0)
})

test('an order gets the chosen address, although the backend answers others before it', async () => {
  const {sandbox} = await openPage('OrderModifyAddress', {orderId: 700600}, {as})
  await press('请选择新的收货地址')
  const {addresses} = (await sandbox.getData()).users[90001]!
  await sandbox.trouble('*/address/list', {does: 'answer', data: addresses.toReversed()})
  await press(newAddress)
  await pass(1000)
  expect(screen.getByText(newAddress)).toBeVisible()
  await press('确认修改')
  expect((await sandbox.getData()).orders[700600]!.address?.detailAddress).toBe(newAddress)
})

test.each([
  {when: 'is still being saved', isEarly: true},
  {when: 'was saved, but can’t be shown yet', isEarly: false},
])('an order gets the chosen address with a correction that $when', async ({isEarly}) => {
  const {sandbox} = await choose()
  await change(() => NavigationService.navigate('CreateAddress', {addressId: 501}))
  await fill('详细地址', '19层前台')
  await sandbox.trouble('*/address/save', {does: 'slow', ms: 3000})
  await press('保存')
  if (isEarly) await change(NavigationService.goBack)
  else {
    await sandbox.trouble('*/address/list', {does: 'fail', times: 1})
    await pass(3000)
  }
  await press('确认修改')
  await pass(3000)
  expect((await sandbox.getData()).orders[700600]!.address?.detailAddress).toBe('上海市浦东新区望潮大厦19层前台')
})

test('a chosen address that somebody has deleted isn’t sent', async () => {
  const {sandbox, sent} = await choose()
  await sandbox.setData({users: {90001: {addresses: []}}})
  await press('确认修改')
  expect(screen.getByText('该地址已删除，请重新选择')).toBeOnTheScreen()
  expect(screen.queryByText(newAddress)).toBeNull()
  expect(sent(update)).toEqual([])
})

test('an order’s page shows the new address, even if the user returns there before it is saved', async () => {
  const {sandbox} = await openPage(
    'OrderModifyAddress',
    {orderId: 700600},
    {as, over: [['OrderDetail', {orderId: 700600}]], also: ['OrderDetail']},
  )
  await press('请选择新的收货地址')
  await press(newAddress)
  await pass(1000)
  await sandbox.trouble('*/address/list', {does: 'slow', ms: 1000, times: 1})
  await press('确认修改')
  await change(NavigationService.goBack)
  await pass(1000)
  expect(screen.getByText(newAddress)).toBeOnTheScreen()
})
