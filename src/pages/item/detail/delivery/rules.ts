/*
 * Decides whether an item can be had at the address, and under which source the SKU sheet opens.
 * Both rules first ask for the running promotion, so one that hasn't started changes neither.
 */
import type {ShopSku} from '@/api/item/product'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ItemVisit} from '../data/context'
import {invitationOf, runningPromotionOf} from '../data/promotion'
import {isShort} from '../data/quantity'
import type {ItemDynamicData} from '../data/records'
import {SOURCE_TYPE_MAP} from '../data/vocabulary'

interface Offer extends Pick<ItemDynamicData, 'singlePromotion' | 'selectedSkuStock' | 'inCoveredArea'> {
  sku: Pick<ShopSku, 'adjustStep'> | undefined
}

export function availabilityOf({singlePromotion, selectedSkuStock, sku, inCoveredArea}: Offer) {
  if (!inCoveredArea) return 'notDelivered'
  // `??` lets an activity stock of 0 count: with 3 in the SKU's stock the item is still sold out.
  const stock = runningPromotionOf({singlePromotion})?.activityStock ?? selectedSkuStock
  return isShort(stock, sku) ? 'outOfStock' : 'inStock'
}

export function sourceOf({singlePromotion}: Pick<Offer, 'singlePromotion'>, visit: ItemVisit) {
  const promotion = runningPromotionOf({singlePromotion})
  if (promotion?.promotionType !== CAMPAIGN_SUB_TYPE.groupPurchasing) return SOURCE_TYPE_MAP.ORIGIN
  return invitationOf(visit, promotion) ? SOURCE_TYPE_MAP.GROUP_PURCHASE_SHARED : SOURCE_TYPE_MAP.GROUP_PURCHASE_BUY
}
