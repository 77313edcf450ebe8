import type {FrontItem} from '@/api/item/search'
import type {BoughtSku} from '@/api/trade/order'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'

/**
 * `push` is needed, because the card may be on the page of another item. `more` tells the page where the user came
 * from.
 */
export const openItem = ({id, shopId}: Pick<FrontItem, 'id' | 'shopId'>, more?: RouteParams['ItemDetail']) =>
  NavigationService.push('ItemDetail', {shopItemId: id, shopId, ...more})

/**
 * Opens the item with this very pack. Take it only where the pack is certain, as in an order. A card's price can belong
 * to another pack than its `defaultSkuId`.
 */
export const openPack = (
  {id, shopId, shopItemId}: Pick<BoughtSku, 'id' | 'shopId' | 'shopItemId'>,
  more?: RouteParams['ItemDetail'],
) => NavigationService.push('ItemDetail', {shopId, shopItemId, skuId: id, ...more})
