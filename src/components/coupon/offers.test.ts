import {flattenOffers, runningOf} from './offers'

test('offers that have ended are left out, and those without an end stay', () => {
  const groups = [
    {promotionCampaignID: 1, coupons: [{endTime: 100}, {endTime: 101}]},
    {promotionCampaignID: 2, coupons: [{}]},
  ]
  expect(runningOf(flattenOffers(groups), 100)).toEqual([
    {promotionCampaignID: 1, endTime: 101},
    {promotionCampaignID: 2},
  ])
})
