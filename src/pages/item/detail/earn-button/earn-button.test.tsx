/*
 * Tests the text of a distributor's reward, the way from the button to the poster, and the cases
 * in which no button may appear.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {rewardOf} from './reward'

/**
 * The options come last, so an explicit `as: undefined` replaces the employee and opens the page
 * as a guest.
 */
const open = (shopItemId: number, options?: Options) =>
  openPage('ItemDetail', {shopId: 301, shopItemId}, {as: mobiles.employee, ...options})

// Without an `employeeReward` staff read ¥0.00, not the distributor's ¥4.50. A coupon has no
// amount, so both read the same.
test.each([
  {distributionRewardType: 'CASH', distributionReward: 4.5, reward: '¥4.50', forStaff: '¥0.00'},
  {distributionRewardType: 'COUPON', reward: '优惠券', forStaff: '优惠券'},
  {distributionRewardType: 'POINTS', distributionReward: 30, employeeReward: 45, reward: '30积分', forStaff: '45积分'},
  {distributionRewardType: null, reward: '', forStaff: ''},
])(
  'a reward of the type $distributionRewardType reads "$reward", for staff "$forStaff"',
  ({reward, forStaff, ...item}) => {
    expect(rewardOf(item, false)).toBe(reward)
    expect(rewardOf(item, true)).toBe(forStaff)
  },
)

test('a distributor gets to the item’s poster with their own link', async () => {
  const {shown} = await open(10501)
  await press(/^赚¥/)
  expect(shown()).toMatchObject({
    name: 'DistributionShare',
    params: {shopId: 301, shopItemId: 10501, item: {qrUrl: expect.stringMatching(/10501\?dId=\d+&duid=\d+$/)}},
  })
})

test.each<{who: string; id?: number; options?: Options}>([
  {who: 'a buyer', options: {as: mobiles.shopper}},
  {who: 'a guest', options: {as: undefined}},
  {who: 'a distributor at another item', id: 10701},
  {who: 'the staff’s own mall', options: {stored: {internal: 'INTERNAL'}}},
  {who: 'an order for a customer', options: {stored: {customerOrder: '90001'}}},
])('$who sees no reward', async ({id = 10501, options}) => {
  await open(id, {before: ({setData}) => setData({users: {90002: {customerIds: [90001]}}}), ...options})
  // Proves that the page has loaded. Otherwise a missing reward would also pass on an empty page.
  expect(screen.getByText('立即购买')).toBeVisible()
  expect(screen.queryByText(/^赚/)).toBeNull()
})
