import {getItemDynamicInfo} from '@/components/product/dynamic-info'
import {takeOff} from '@/components/product/purchase-list'
import {getPurchaseList} from '@/components/product/purchase-list/stored-list'
import {linesOf} from './totals'

type Place = Pick<Parameters<typeof getItemDynamicInfo>[0], 'longitude' | 'latitude'>

/**
 * Takes out of a store's cart what has sold out since it was chosen, and returns the names. The store's lists no longer
 * show these goods, so the shopper couldn't take them out.
 */
export async function takeOutSoldOut(shopperId: number, shopId: number, place: Place) {
  const lines = linesOf(await getPurchaseList(shopperId), shopId)
  const names = await Promise.all(
    lines.map(async (line) => {
      // Goods whose stock isn't known stay in the cart, and so do those that only aren't delivered to this place.
      const goods = await getItemDynamicInfo({skuId: line.shopItemId, ...place}, {quiet: true}).catch(() => undefined)
      if (goods?.purchaseLimit !== 0 || goods.inCoveredArea === false) return []
      const name = goods.skuName || line.skuName
      if (!name) return [] // The shopper must learn what has left the cart.
      await takeOff(shopperId, [{shop: {id: shopId}, skuShopRelation: {id: line.shopItemId}}])
      return name
    }),
  )
  return names.flat()
}
