import type {FrontItem} from '@/api/item/search'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'

/** Pushed, since a card may stand on another item's page. `more` tells the page where the shopper came from. */
export const openItem = ({id, shopId}: Pick<FrontItem, 'id' | 'shopId'>, more?: RouteParams['ItemDetail']) =>
  NavigationService.push('ItemDetail', {shopItemId: id, shopId, ...more})
