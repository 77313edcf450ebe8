import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ItemVisit} from './context'
import type {ItemDynamicData, SinglePromotion} from './records'

const {presale, straightDown} = CAMPAIGN_SUB_TYPE

/** What one piece costs in the promotion. Of a presale: what is paid now. */
export const promotionPriceOf = ({presellPay, activityPrice}: SinglePromotion) => presellPay ?? activityPrice

type Promoted = Pick<ItemDynamicData, 'singlePromotion'>

/** The promotion, once it has started. */
export const runningPromotionOf = ({singlePromotion}: Promoted) =>
  singlePromotion?.isStart ? singlePromotion : undefined

/** The promotion that the banner shows: it runs, or it is announced. */
export const getBannerPromotion = ({singlePromotion}: Promoted) =>
  singlePromotion?.isStart || singlePromotion?.isAnnounced ? singlePromotion : undefined

/**
 * What stands below the item's name about its promotion: "presale", or the price that holds until a reduction starts, as
 * "current".
 */
export function getExtra({singlePromotion}: Promoted) {
  if (singlePromotion?.promotionType === presale) return 'presale'
  return singlePromotion?.promotionType === straightDown && !singlePromotion.isStart ? 'current' : undefined
}

/** The banner or the extra tells a price: the ordinary one would be a second. */
export const isPriceOfPromotion = (data: Promoted) => !!getBannerPromotion(data) || !!getExtra(data)

/** Nobody can buy the item until the promotion starts. */
export const isAwaited = ({isStart, isAnnounced, limitPreHeat}: SinglePromotion) =>
  !isStart && isAnnounced && !limitPreHeat

/** The group that a link has invited the buyer to join, while its campaign runs. */
export const invitationOf = ({activityId, groupId}: ItemVisit, {activity}: Pick<SinglePromotion, 'activity'>) =>
  activityId === activity.id ? groupId : undefined
