import {promotionPriceOf, runningPromotionOf} from '../data/promotion'
import type {ItemDynamicData} from '../data/records'

/** The price with which an item is passed on. `originalPrc` is there only if it was lowered. */
export function offerOf(item: Pick<ItemDynamicData, 'price' | 'singlePromotion'>) {
  const {price} = item
  const promotion = runningPromotionOf(item)
  const now = promotion && promotionPriceOf(promotion)
  return now !== undefined && price != null && now < price ? {price: now, originalPrc: price} : {price}
}
