import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'

interface Options extends Omit<NonNullable<RouteParams['DistributionShare']['item']>, 'qrUrl'> {
  shopId: number
  shopItemId: number
  /** Where the shop's links lead. */
  site: string
  /** Who earns something when it is bought. */
  distributorId: number | undefined
}

/** Leads to an item's posters. Their link tells whose they are. */
export function shareItem({shopId, shopItemId, site, distributorId, ...offer}: Options) {
  const {id: userId = ''} = getCommonData().user
  const qrUrl = `${site}/items/${shopId}/${shopItemId}?dId=${distributorId ?? ''}&duid=${userId}`
  NavigationService.navigate('DistributionShare', {shopId, shopItemId, item: {...offer, qrUrl}})
}
