import type {RouteParams} from '@/services/navigation/types'

export function getTarget({shopId, isDistribution, from}: RouteParams['SearchPop'], isPointsMall: boolean) {
  if (isPointsMall || shopId) return 'Search'
  if (isDistribution) return 'DistributionSearch'
  return from === 'customerMarket' ? 'CustomerMarket' : 'Search'
}
