/*
 * Checks how offers are flattened and filtered by their end, and how refused coupons are counted.
 */
import {countRefused, flattenOffers, runningOf} from './offers'

test('offers that have ended are left out, and those without an end stay', () => {
  const groups = [
    {promotionCampaignID: 1, coupons: [{endTime: 100}, {endTime: 101}]},
    {promotionCampaignID: 2, coupons: [{}]},
  ]
  // At the time 100, an offer that ends at 100 is already over, and one that ends at 101 still
  // runs.
  expect(runningOf(flattenOffers(groups), 100)).toEqual([
    {promotionCampaignID: 1, endTime: 101},
    {promotionCampaignID: 2},
  ])
})

// A failure with an empty list of ids counts like one without a list: all three were refused.
test.each([
  [{isSuccess: true}, 0],
  [{isSuccess: false, couponIds: [7]}, 1],
  [{isSuccess: false, couponIds: []}, 3],
  [{isSuccess: false}, 3],
  [null, 0],
])('of three coupons, the answer %j means that %d were refused', (answer, refused) =>
  expect(countRefused(answer, 3)).toBe(refused),
)
