import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {promotionPriceOf, runningPromotionOf} from '../../data/promotion'
import type {ItemDynamicData} from '../../data/records'
import {SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'

type Sold = Pick<ItemDynamicData, 'price' | 'selectedSkuStock' | 'singlePromotion'>

const {BUY_NOW, BUY_NOW_ORIGIN} = SOURCE_TYPE_MAP

/**
 * Only what is sold to groups is also sold outside its promotion. The sheet may still be open for that, if the buyer has
 * come from such an item to another one of its series.
 */
export const sourceFor = (promotion: ItemDynamicData['singlePromotion'], source: PurchaseSource) =>
  source === BUY_NOW_ORIGIN && promotion && promotion.promotionType !== CAMPAIGN_SUB_TYPE.groupPurchasing
    ? BUY_NOW
    : source

/** What the SKU costs everybody, and how many there are for that. */
export function termsOf(item: Sold, source: PurchaseSource) {
  const promotion = source === BUY_NOW_ORIGIN ? undefined : runningPromotionOf(item)
  return promotion
    ? {isInPromotion: true, price: promotionPriceOf(promotion), stock: promotion.activityStock}
    : {isInPromotion: false, price: item.price, stock: item.selectedSkuStock}
}
