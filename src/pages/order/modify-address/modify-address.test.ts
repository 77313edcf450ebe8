import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

const as = mobiles.shopper
const update = '*/order/update/address'
const newAddress = '上海市浦东新区望潮大厦18层前台'

async function choose() {
  const page = await openPage('OrderModifyAddress', {orderId: 700600}, {as})
  await press('请选择新的收货地址')
  await press(newAddress)
  await pass(1000)
  return page
}

test('an order gets the chosen address, even if the first attempt fails', async () => {
  const {sandbox, sent, shown, stack} = await choose()
  await sandbox.trouble(update, {does: 'fail', times: 1})
  await press('确认修改')
  await sandbox.trouble(update, {does: 'answer', data: {reason: '已发货'}, times: 1})
  await press('确认修改')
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
