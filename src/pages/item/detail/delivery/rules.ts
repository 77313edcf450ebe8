import type {ShopSku} from '@/api/item/product'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ItemVisit} from '../data/context'
import type {ItemDynamicData} from '../data/records'
import {SOURCE_TYPE_MAP} from '../data/vocabulary'
import {invitationOf} from '../purchase/standing'

interface Offer extends Pick<ItemDynamicData, 'singlePromotion' | 'selectedSkuStock' | 'inCoveredArea'> {
  sku: Pick<ShopSku, 'adjustStep'> | undefined
}

/** Whether the SKU can be had at the address. */
export function availabilityOf({singlePromotion, selectedSkuStock, sku, inCoveredArea}: Offer) {
  if (!inCoveredArea) return 'notDelivered'
  const stock = singlePromotion.hasSinglePromotion ? singlePromotion.activityStock : selectedSkuStock
  return stock > 0 && stock >= (sku?.adjustStep ?? 1) ? 'inStock' : 'outOfStock'
}

/** What the SKU sheet offers, unless a button has opened it. */
export function sourceOf({singlePromotion}: Pick<Offer, 'singlePromotion'>, visit: ItemVisit) {
  const {groupPurchasing} = CAMPAIGN_SUB_TYPE
  if (singlePromotion.promotionType !== groupPurchasing || !singlePromotion.isStart) return SOURCE_TYPE_MAP.ORIGIN
  return invitationOf({visit}, singlePromotion)
    ? SOURCE_TYPE_MAP.GROUP_PURCHASE_SHARED
    : SOURCE_TYPE_MAP.GROUP_PURCHASE_BUY
}
