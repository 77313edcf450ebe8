import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

const as = mobiles.shopper

test('a service shows its next unused code, and its records tell when the others were used', async () => {
  const {sandbox} = await openPage('ServiceDetail', {orderId: 701500}, {as, also: ['VoucherUsage']})
  expect(screen.getByText('剩余 2 次')).toBeVisible()
  expect(screen.getByText('7170150100')).toBeVisible()
  await press('使用记录')
  expect(screen.getByText('尚未使用任何券码...')).toBeVisible()

  const tradeOrderLineCoupon = [
    {id: 1, couponCode: '71', isUsed: true},
    {id: 2, couponCode: '72'},
  ]
  const data = {id: 701500, serviceRemainingTimes: 1, tradeOrderLineList: [{id: 1, tradeOrderLineCoupon}]}
  await sandbox.trouble('*/order/detail', {does: 'answer', data, times: 1})
  await press('返回')
  expect(screen.getByText('72')).toBeVisible()

  await sandbox.setData({orders: {701500: {isResting: false}}})
  await press('使用记录')
  expect(screen.getByText('7170150101')).toBeVisible()
  expect(screen.getAllByText(/^20.* 已使用$/)).toHaveLength(2)
  await press('返回')
  expect(screen.getByText('剩余 0 次')).toBeVisible()
  expect(screen.queryByLabelText('二维码')).toBeNull()
})
