/*
 * Checks that the parcels page shows the right goods, carrier and route for each tab, and that its
 * route parameters lead to the right request.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

const as = mobiles.shopper
const search = '*/packages/all/search'

test('each parcel shows its own goods, carrier and route', async () => {
  const {sandbox, sent} = await openPage('OrderLogistics', {orderId: 701100}, {as})
  expect(screen.queryByRole('tab')).toBeNull() // Only one parcel has been sent so far.
  const {orders} = await sandbox.getData()
  const [first] = orders[701100]!.parcels
  const lines = orders[701100]!.lines.map((line) => ({...line, quantity: 3}))
  // The second parcel holds one piece of the fourth line, of which the order has three. The
  // expected `x1` therefore proves that the amount comes from the parcel.
  const second = {...first!, id: 5, code: 'SG5', carrier: '青杉快运', quantities: {[lines[3]!.id]: 1}}

  const before = (fresh: typeof sandbox) => fresh.setData({orders: {701100: {lines, parcels: [first!, second]}}})
  await openPage('OrderLogistics', {orderId: 701100}, {as, before})
  expect(screen.getByText('松果速运')).toBeVisible()
  await press('包裹2')
  expect(screen.getByText('青杉快运')).toBeVisible()
  expect(screen.queryByText('松果速运')).toBeNull()
  expect(screen.getByText('x1')).toBeVisible()
  expect(sent(search)).toHaveLength(1)
})

test.each([
  {sid: '{"reverseTradeOrderId":712100}', orderId: 701000, body: {reverseTradeOrderId: 712100}},
  {sid: '{"reverse', orderId: 701000, body: {tradeOrderId: 701000}},
  {sid: '[7]', orderId: undefined, body: undefined},
])('the parameters sid $sid and orderId $orderId load the parcels of $body', async ({body, sid, orderId}) => {
  const {sent} = await openPage('OrderLogistics', {sid, ...(orderId && {orderId})}, {as})
  // Without a `body` the expected value is undefined, so a request with a body would fail the
  // case. The cut JSON above falls back to `orderId`.
  expect(sent(search)[0]?.body).toEqual(body && expect.objectContaining(body))
  expect(screen.getByText(body ? '物流跟踪' : '抱歉，找不到物流信息~')).toBeVisible()
})
