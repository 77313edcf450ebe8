import type {FrontItem} from '@/api/item/search'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'

/**
 * `push` is needed, because the card may be on the page of another item. `more` tells the page where the user came
 * from.
 */
export const openItem = ({id, shopId}: Pick<FrontItem, 'id' | 'shopId'>, more?: RouteParams['ItemDetail']) =>
  NavigationService.push('ItemDetail', {shopItemId: id, shopId, ...more})
