/*
 * Opens the tracking page as an employee, once for a parcel with steps and once for one without.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage} from '@/testing/open-page'

/**
 * The id of the parcel is derived from that of its order: 741500 opens parcel 1000741500.
 */
const open = (orderId: number) =>
  openPage('OmsExpressLogistics', {allotOrderId: 1_000_000_000 + orderId}, {as: mobiles.employee})

test('staff see the carrier and the way of a parcel, the latest step first', async () => {
  await open(741500)
  expect(screen.getByText('承运商：')).toBeVisible()
  expect(screen.getByText('松果速运')).toBeVisible()
  // Finds the steps by their first character, in the order in which they stand on the screen.
  const steps = screen.getAllByText(/^快/)
  expect(steps[0]).toHaveTextContent(/正在派送/)
  expect(steps.at(-1)).toHaveTextContent('快件已揽收')
})

test('a parcel that the carrier hasn’t fetched shows its number, but no way', async () => {
  await open(741400)
  expect(screen.getByText('SG7500741400')).toBeVisible()
  expect(screen.getByText('抱歉，找不到物流信息~')).toBeVisible()
})
