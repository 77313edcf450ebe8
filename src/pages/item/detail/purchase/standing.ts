import {t} from '@/services/intl'
import {showOTC} from '@/utils/medicine'
import type {ItemDetail} from '../data/context'
import type {SinglePromotion} from '../data/records'
import {SERVICE_TIME_TYPE_MAP} from '../data/vocabulary'
import {promotionPriceOf} from '../promotions/shown-price'

/** What the purchase buttons depend on. */
export type ItemForSale = Pick<ItemDetail, 'staticData' | 'dynamicData' | 'visit' | 'isIntegralMall'>

/** Whether, and on which terms, the shown SKU can be bought at a moment. */
export function standingOf({staticData, dynamicData}: ItemForSale, now: number) {
  const {itemInfo, isGeneralShop} = staticData
  const {sku, selectedSkuStock, singlePromotion, vipPrice, inCoveredArea} = dynamicData
  const step = sku?.adjustStep || 1
  const isExpired =
    itemInfo.serviceTimeTypeDict === SERVICE_TIME_TYPE_MAP.timeRange && now > (itemInfo.serviceValidityExpireAt ?? now)
  const isShort = (stock: number) => !stock || stock < step || isExpired

  const single = singlePromotion.hasSinglePromotion ? singlePromotion : undefined
  // Paying members may have it for less.
  const promotion = single && !(vipPrice && vipPrice < promotionPriceOf(single)) ? single : undefined

  const getReason = () => {
    if (!inCoveredArea) return t('item.actionBar.notDelivered')
    if (!selectedSkuStock || (promotion && promotion.activityStock < 1)) {
      return t(isGeneralShop ? 'item.actionBar.soldOutHere' : 'item.actionBar.soldOutCantBuy')
    }
    if (selectedSkuStock < step) return t('item.actionBar.stockOutCantBuy')
    return isExpired ? t('item.actionBar.expire') : undefined
  }
  return {
    isPrescription: showOTC(itemInfo.medicineType),
    /** The one that decides the price. */
    promotion,
    /** There is too little of it, or its time is over; and the same at the promotion's price. */
    isSkuShort: isShort(selectedSkuStock),
    isActivityShort: isShort(single?.activityStock ?? 0),
    /** Why it can't be bought, or not be delivered. */
    reason: getReason(),
  }
}

/** Nobody can buy it until the promotion starts. */
export const isAwaited = ({isStart, hasPreHeat, isPreHeatStart, limitPreHeat}: SinglePromotion) =>
  !isStart && hasPreHeat && isPreHeatStart && !limitPreHeat

/** The group that a link has invited the buyer to join, while its campaign runs. */
export const invitationOf = (
  {visit: {activityId, groupId}}: Pick<ItemForSale, 'visit'>,
  {activity}: Pick<SinglePromotion, 'activity'>,
) => (activityId === activity.id ? groupId : undefined)
