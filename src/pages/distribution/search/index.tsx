import {useFreshReward} from '@/components/product/referral-card/use-fresh-reward'
import {AreaSearch} from '@/components/search/area-search'
import type {SearchParams} from '@/components/search/context'
import {useSellerId} from '@/services/distribution'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionSearch: SearchParams
  }
}

/** Where distributors look for what to sell. To everybody else it is the mall's search. */
export default function DistributionSearch() {
  useFreshReward()
  return <AreaSearch isDistribution={!!useSellerId()} />
}
