import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ItemVisit} from './context'
import type {ItemDynamicData, SinglePromotion} from './records'

const {presale, straightDown} = CAMPAIGN_SUB_TYPE

/** The price of one piece in the promotion. In a presale, the part that is paid at once. */
export const promotionPriceOf = ({presellPay, activityPrice}: SinglePromotion) => presellPay ?? activityPrice

type Promoted = Pick<ItemDynamicData, 'singlePromotion'>

export const runningPromotionOf = ({singlePromotion}: Promoted) =>
  singlePromotion?.isStart ? singlePromotion : undefined

export const getBannerPromotion = ({singlePromotion}: Promoted) =>
  singlePromotion?.isStart || singlePromotion?.isAnnounced ? singlePromotion : undefined

/**
 * Which lines below the item's name tell about its promotion: those of a presale, or the price until a reduction starts
 * ("current").
 */
export function getExtra({singlePromotion}: Promoted) {
  if (singlePromotion?.promotionType === presale) return 'presale'
  return singlePromotion?.promotionType === straightDown && !singlePromotion.isStart ? 'current' : undefined
}

/** The banner or the lines below the name show a price already, so the ordinary one is left out. */
export const isPriceOfPromotion = (data: Promoted) => !!getBannerPromotion(data) || !!getExtra(data)

export const isAwaited = ({isStart, isAnnounced, limitPreHeat}: SinglePromotion) =>
  !isStart && isAnnounced && !limitPreHeat

/** The id of the group that a link has invited the buyer to join, while the group's campaign runs. */
export const invitationOf = ({activityId, groupId}: ItemVisit, {activity}: Pick<SinglePromotion, 'activity'>) =>
  activityId === activity.id ? groupId : undefined
