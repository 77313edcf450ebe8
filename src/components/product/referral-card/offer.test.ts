/*
 * Checks the text of a reward and the price that is shared. Each row of the first table mixes the
 * item's fields with the two expected texts, which are taken out before the item is passed on.
 */
import {offerOf, rewardOf} from './offer'

test.each([
  {
    distributionRewardType: 'CASH',
    distributionReward: 12.345,
    employeeReward: 18,
    reward: '¥12.34',
    forStaff: '¥18.00',
  },
  {distributionRewardType: 'CASH', distributionReward: 1.2, reward: '¥1.20', forStaff: '¥0.00'},
  {distributionRewardType: 'POINTS', distributionReward: 30, reward: '30.00积分', forStaff: '0积分'},
  {distributionRewardType: 'COUPON', reward: '优惠券', forStaff: '优惠券'},
  {distributionRewardType: 'OTHER', distributionReward: 5, reward: '', forStaff: ''},
])('$distributionRewardType $distributionReward earns "$reward", staff "$forStaff"', ({reward, forStaff, ...item}) => {
  expect(rewardOf(item, false)).toBe(reward)
  expect(rewardOf(item, true)).toBe(forStaff)
})

// A discount that equals the price is no reduction, and medicine type 4 hides the original price,
// so both give `price` alone.
test.each([
  [
    {lowPrc: 10, salePrc: 12, discountPrice: 8},
    {price: 8, originalPrc: 10},
  ],
  [{salePrc: 12, discountPrice: 12}, {price: 12}],
  [{salePrc: 12, discountPrice: 8, medicineType: '4'}, {price: 8}],
  [{lowPrc: 10}, {price: 10}],
])('%j is shared with the price %j', (item, offer) => expect(offerOf(item)).toEqual(offer))
