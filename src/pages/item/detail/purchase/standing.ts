import {t} from '@/services/intl'
import {needsPrescription} from '@/utils/medicine'
import type {ItemDetail} from '../data/context'
import {isShort} from '../data/quantity'
import {SERVICE_TIME_TYPE_MAP} from '../data/vocabulary'

/** What the purchase buttons depend on. */
export type ItemForSale = Pick<ItemDetail, 'staticData' | 'dynamicData' | 'visit' | 'isIntegralMall'>

/** Whether, and on which terms, the shown SKU can be bought at a moment. */
export function standingOf({staticData, dynamicData}: ItemForSale, now: number) {
  const {itemInfo, isGeneralShop} = staticData
  const {sku, selectedSkuStock, singlePromotion, inCoveredArea} = dynamicData
  const isExpired =
    itemInfo.serviceTimeTypeDict === SERVICE_TIME_TYPE_MAP.timeRange && now > (itemInfo.serviceValidityExpireAt ?? now)

  const getReason = () => {
    if (!inCoveredArea) return t('item.actionBar.notDelivered')
    if (!selectedSkuStock || (singlePromotion && singlePromotion.activityStock < 1)) {
      return t(isGeneralShop ? 'item.actionBar.soldOutHere' : 'item.actionBar.soldOutCantBuy')
    }
    if (isShort(selectedSkuStock, sku)) return t('item.actionBar.stockOutCantBuy')
    return isExpired ? t('item.actionBar.expire') : undefined
  }
  return {
    isPrescription: needsPrescription(itemInfo.medicineType),
    /** There is too little of it, or its time is over; and the same at the promotion's price. */
    isSkuShort: isExpired || isShort(selectedSkuStock, sku),
    isActivityShort: isExpired || isShort(singlePromotion?.activityStock ?? 0, sku),
    /** Why it can't be bought, or not be delivered. */
    reason: getReason(),
  }
}
