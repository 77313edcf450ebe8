/*
 * Drives the return form through a first attempt with an unknown outcome and a second one with
 * another number.
 */
import {screen} from '@testing-library/react-native'
import {fill, mobiles, openPage, press} from '@/testing/open-page'

test('a parcel is reported only once although the answer was lost, and the message names this one', async () => {
  const {sandbox, sent, shown} = await openPage('ReturnDelivery', {roid: 712000}, {as: mobiles.shopper})
  expect(screen.getByText('辅酶Q10软胶囊 60粒 x2')).toBeVisible()
  expect(screen.getByText('上海市闵行区云栖仓储园 3 号库')).toBeVisible()
  await fill('物流公司', '顺丰速运')
  await fill('物流单号', 'SF1')
  await sandbox.trouble('*/buyer/return', {does: 'lose-answer', times: 1})
  // The lookup that could tell whether the report arrived fails too, so the first press ends
  // without a result.
  await sandbox.trouble('*/buy/detail/*', {does: 'offline', times: 1})
  await press('提交')
  await fill('物流单号', 'SF2')
  await press('提交')
  expect(screen.getByText('提交成功 顺丰速运 SF1')).toBeOnTheScreen()
  expect(shown().name).toBe('AfterSales')
  // The second press finds SF1 reported, so SF2 is not sent.
  expect(sent('*/buyer/return')).toHaveLength(1)
})
