import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'

interface Options extends Omit<NonNullable<RouteParams['DistributionShare']['item']>, 'qrUrl'> {
  shopId: number
  shopItemId: number
  /** The address with which the shop's links begin. */
  site: string
  /** The user who earns a commission when the item is sold. */
  distributorId: number | undefined
}

/** Opens the page with an item's posters. The link in the posters names the distributor. */
export function shareItem({shopId, shopItemId, site, distributorId, ...offer}: Options) {
  const {id: userId = ''} = getCommonData().user
  const qrUrl = `${site}/items/${shopId}/${shopItemId}?dId=${distributorId ?? ''}&duid=${userId}`
  NavigationService.navigate('DistributionShare', {shopId, shopItemId, item: {...offer, qrUrl}})
}
