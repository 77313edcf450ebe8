import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ItemDynamicData} from '../../data/records'
import {SOURCE_TYPE_MAP} from '../../data/vocabulary'
import type {PurchaseSource} from '../../data/vocabulary'

type Sold = Pick<ItemDynamicData, 'price' | 'selectedSkuStock' | 'singlePromotion'>

/** What the SKU costs everybody, and how many there are for that. Who buys alone pays the ordinary price. */
export function termsOf({price, selectedSkuStock, singlePromotion: promotion}: Sold, source: PurchaseSource) {
  const ordinary = {price, stock: selectedSkuStock}
  if (!promotion.hasSinglePromotion || !promotion.isStart) return ordinary
  const {promotionType, activityPrice, presellPay = 0, activityStock: stock} = promotion
  if (promotionType === CAMPAIGN_SUB_TYPE.presale) return {price: presellPay, stock}
  const isAlone = promotionType === CAMPAIGN_SUB_TYPE.groupPurchasing && source === SOURCE_TYPE_MAP.BUY_NOW_ORIGIN
  return isAlone ? ordinary : {price: activityPrice, stock}
}
