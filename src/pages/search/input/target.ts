import type {RouteParams} from '@/services/navigation/types'

export function getTarget({shopId, isDistribution, from}: RouteParams['SearchPop'], isIntegralMall: boolean) {
  if (isIntegralMall) return 'Search'
  if (shopId) return 'ShopHome'
  if (isDistribution) return 'DistributionSearch'
  return from === 'customerMarket' ? 'CustomerMarket' : 'Search'
}
