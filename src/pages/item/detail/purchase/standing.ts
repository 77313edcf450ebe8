/*
 * Judges whether an item can be sold at the given time: whether it needs a prescription, whether
 * the SKU's or the promotion's stock is too small, and which reason to show the buyer. Expiry of a
 * service counts as a shortage in both stock flags. The delivery area affects only the reason, not
 * the flags.
 */
import {t} from '@/services/intl'
import {needsPrescription} from '@/utils/medicine'
import type {ItemDetail} from '../data/context'
import {isShort} from '../data/quantity'
import {SERVICE_TIME_TYPE_MAP} from '../data/vocabulary'

export type ItemForSale = Pick<ItemDetail, 'staticData' | 'dynamicData' | 'visit' | 'isIntegralMall'>

export function standingOf({staticData, dynamicData}: ItemForSale, now: number) {
  const {itemInfo, isGeneralShop} = staticData
  const {sku, selectedSkuStock, singlePromotion, inCoveredArea} = dynamicData
  const isExpired =
    itemInfo.serviceTimeTypeDict === SERVICE_TIME_TYPE_MAP.timeRange && now > (itemInfo.serviceValidityExpireAt ?? now)

  // The first reason that applies wins, so an item that is both undeliverable and sold out is
  // reported as not delivered.
  const getReason = () => {
    if (!inCoveredArea) return t('item.actionBar.notDelivered')
    // A promotion without stock counts as sold out even if the SKU itself has 9 pieces left.
    if (!selectedSkuStock || (singlePromotion && singlePromotion.activityStock < 1)) {
      return t(isGeneralShop ? 'item.actionBar.soldOutHere' : 'item.actionBar.soldOutCantBuy')
    }
    if (isShort(selectedSkuStock, sku)) return t('item.actionBar.stockOutCantBuy')
    return isExpired ? t('item.actionBar.expire') : undefined
  }
  return {
    isPrescription: needsPrescription(itemInfo.medicineType),
    /**
     * Too little is in stock, or the service has expired. `isActivityShort` tells the same of the promotion's stock.
     */
    isSkuShort: isExpired || isShort(selectedSkuStock, sku),
    isActivityShort: isExpired || isShort(singlePromotion?.activityStock ?? 0, sku),
    reason: getReason(),
  }
}
