import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

const as = mobiles.shopper

test('a service shows its next unused code, and its records tell when the others were used', async () => {
  const {sandbox} = await openPage('ServiceDetail', {orderId: 701500}, {as, also: ['VoucherUsage']})
  expect(screen.getByText('剩余 2 次')).toBeVisible()
  expect(screen.getByText('7170150100')).toBeVisible()
  await press('使用记录')
  expect(screen.getByText('尚未使用任何券码...')).toBeVisible()

  await sandbox.setData({orders: {701500: {isResting: false}}})
  await press('返回')
  expect(screen.getByText('剩余 0 次')).toBeVisible()
  expect(screen.queryByLabelText('二维码')).toBeNull()
  await press('使用记录')
  expect(screen.getByText('7170150101')).toBeVisible()
  expect(screen.getAllByText(/^20.* 已使用$/)).toHaveLength(2)
})
