import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {DISTRIBUTE_TYPE} from './vocabulary'

interface Options extends Omit<RouteParams['DistributionShare'], 'type' | 'qrUrl'> {
  /** Where the shop's links lead. */
  site: string
  /** Who earns something when it is bought. */
  distributorId: number | undefined
}

/** Leads to an item's posters. Their link tells whose they are. */
export function shareItem({site, distributorId, ...item}: Options) {
  const {id: userId = ''} = getCommonData().user
  NavigationService.navigate('DistributionShare', {
    ...item,
    type: DISTRIBUTE_TYPE.ITEM,
    qrUrl: `${site}/items/${item.shopId}/${item.shopItemId}?dId=${distributorId ?? ''}&duid=${userId}`,
  })
}
