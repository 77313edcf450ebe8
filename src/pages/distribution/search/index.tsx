import {useFreshReward} from '@/components/product/referral-card/use-fresh-reward'
import {AreaSearch} from '@/components/search/area-search'
import type {SearchParams} from '@/components/search/context'
import {useCommonData} from '@/services/common-data'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionSearch: SearchParams
  }
}

/** Where distributors look for what to sell. To everybody else it is the mall's search. */
export default function DistributionSearch() {
  const {id} = useCommonData().distributorInfo
  useFreshReward()
  return <AreaSearch isDistribution={!!id} />
}
