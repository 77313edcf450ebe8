import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import {getDistributeMaterialListService} from '@/api/distribute/sharing'
import {DISTRIBUTE_MODE_MAP} from '@/constants/distribution'

export type Material = Awaited<ReturnType<typeof getMaterial>>

/** The pictures and texts for an item, and whether a purchase from the cart earns nothing. */
export async function getMaterial(item: Parameters<typeof getDistributeMaterialListService>[0]) {
  const [material, config] = await Promise.all([
    getDistributeMaterialListService(item),
    getApiDistributeConfigDetail().catch(() => null), // The item can be shared without it.
  ])
  // Only an order from the item's page names the distributor whose link has led there.
  return {...material, isCartExcluded: config?.rewardMode === DISTRIBUTE_MODE_MAP.shareLink}
}
