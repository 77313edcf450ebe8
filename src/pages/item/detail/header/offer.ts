import {promotionPriceOf, runningPromotionOf} from '../data/promotion'
import type {ItemDynamicData} from '../data/records'

/** The price with which an item is shared. `originalPrc` is set only if a promotion has lowered the price. */
export function offerOf(item: Pick<ItemDynamicData, 'price' | 'singlePromotion'>) {
  const {price} = item
  const promotion = runningPromotionOf(item)
  const now = promotion && promotionPriceOf(promotion)
  return now !== undefined && price != null && now < price ? {price: now, originalPrc: price} : {price}
}
