import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ItemDynamicData} from '../../data/records'
import {SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'
import {promotionPriceOf} from '../../promotions/shown-price'

type Sold = Pick<ItemDynamicData, 'price' | 'selectedSkuStock' | 'singlePromotion'>

const {BUY_NOW, BUY_NOW_ORIGIN} = SOURCE_TYPE_MAP

/**
 * Only what is sold to groups is also sold outside its promotion. The sheet may still be open for that, if the buyer has
 * come from such an item to another one of its series.
 */
export const sourceFor = ({promotionType}: ItemDynamicData['singlePromotion'], source: PurchaseSource) =>
  source === BUY_NOW_ORIGIN && promotionType && promotionType !== CAMPAIGN_SUB_TYPE.groupPurchasing ? BUY_NOW : source

/** What the SKU costs everybody, and how many there are for that. */
export function termsOf({price, selectedSkuStock, singlePromotion: promotion}: Sold, source: PurchaseSource) {
  return promotion.hasSinglePromotion && promotion.isStart && source !== BUY_NOW_ORIGIN
    ? {isInPromotion: true, price: promotionPriceOf(promotion), stock: promotion.activityStock}
    : {isInPromotion: false, price, stock: selectedSkuStock}
}
