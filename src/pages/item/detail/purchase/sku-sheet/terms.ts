import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {promotionPriceOf, runningPromotionOf} from '../../data/promotion'
import type {ItemDynamicData} from '../../data/records'
import {SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'

type Sold = Pick<ItemDynamicData, 'price' | 'selectedSkuStock' | 'singlePromotion'>

const {BUY_NOW, BUY_NOW_ORIGIN} = SOURCE_TYPE_MAP

/**
 * Only group items can also be bought outside of their promotion. If the buyer has come from a group item to another
 * item of the series, the sheet may still be open for that.
 */
export const sourceFor = (promotion: ItemDynamicData['singlePromotion'], source: PurchaseSource) =>
  source === BUY_NOW_ORIGIN && promotion && promotion.promotionType !== CAMPAIGN_SUB_TYPE.groupPurchasing
    ? BUY_NOW
    : source

/** The SKU's price for everybody, and how many can be bought at that price. */
export function termsOf(item: Sold, source: PurchaseSource) {
  const promotion = source === BUY_NOW_ORIGIN ? undefined : runningPromotionOf(item)
  return promotion
    ? {isInPromotion: true, price: promotionPriceOf(promotion), stock: promotion.activityStock}
    : {isInPromotion: false, price: item.price, stock: item.selectedSkuStock}
}
