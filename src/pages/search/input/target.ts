/*
 * Picks the results page for a search by the first condition that holds, so a campaign outranks
 * the rest.
 */
import type {RouteParams} from '@/services/navigation/types'

export function getTarget(
  {shopId, isDistribution, from, campaignGroupType}: RouteParams['SearchPop'],
  isPointsMall: boolean,
) {
  if (campaignGroupType) return 'GetherOrder'
  // In the points mall and within a store, isDistribution has no effect.
  if (isPointsMall || shopId) return 'Search'
  if (isDistribution) return 'DistributionSearch'
  return from === 'customerMarket' ? 'CustomerMarket' : 'Search'
}
