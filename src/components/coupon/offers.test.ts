import {flattenOffers, runningOf} from './offers'

test('an offer that has ended is left out, one without an end stays', () => {
  const groups = [
    {promotionCampaignID: 1, coupons: [{endTime: 100}, {endTime: 101}]},
    {promotionCampaignID: 2, coupons: [{}]},
  ]
  expect(runningOf(flattenOffers(groups), 100)).toEqual([
    {promotionCampaignID: 1, endTime: 101},
    {promotionCampaignID: 2},
  ])
})
