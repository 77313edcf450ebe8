import {useFreshReward} from '@/components/product/referral-card/use-fresh-reward'
import {AreaSearch} from '@/components/search/area-search'
import type {SearchParams} from '@/components/search/context'
import {useSellerId} from '@/services/distribution'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionSearch: SearchParams
  }
}

/** The search for goods that earn a commission. Shoppers who are no distributors get the mall's search. */
export default function DistributionSearch() {
  useFreshReward()
  return <AreaSearch isDistribution={!!useSellerId()} />
}
