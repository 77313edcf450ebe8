import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ItemDynamicData, SinglePromotion} from '../data/records'

const {presale, straightDown} = CAMPAIGN_SUB_TYPE

/** What one piece costs in the promotion. Of a presale: what is paid now. */
export const promotionPriceOf = ({presellPay, activityPrice}: SinglePromotion) => presellPay ?? activityPrice

/** The promotion that the banner shows: it runs, or it is announced. */
export function getBannerPromotion({singlePromotion}: Pick<ItemDynamicData, 'singlePromotion'>) {
  if (!singlePromotion.hasSinglePromotion) return undefined
  const {isStart, hasPreHeat, isPreHeatStart} = singlePromotion
  return isStart || (hasPreHeat && isPreHeatStart) ? singlePromotion : undefined
}

/**
 * What stands below the item's name about its promotion: "presale", or the price that holds until a reduction starts, as
 * "current".
 */
export function getExtra({singlePromotion}: Pick<ItemDynamicData, 'singlePromotion'>) {
  if (!singlePromotion.hasSinglePromotion) return undefined
  const {promotionType, isStart} = singlePromotion
  if (promotionType === presale) return 'presale'
  return promotionType === straightDown && !isStart ? 'current' : undefined
}

/** The banner or the extra tells a price: the ordinary one would be a second. */
export const isPriceOfPromotion = (data: Pick<ItemDynamicData, 'singlePromotion'>) =>
  !!getBannerPromotion(data) || !!getExtra(data)
