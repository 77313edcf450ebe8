import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {ItemVisit} from './context'
import type {ItemDynamicData, SinglePromotion} from './records'
import {SOURCE_TYPE_MAP} from './vocabulary'
import type {PurchaseSource} from './vocabulary'

const {presale, straightDown} = CAMPAIGN_SUB_TYPE

/**
 * The price of one piece in the promotion. In a presale it is the part that is paid at once. A deposit that isn't known
 * doesn't become the whole price.
 */
export const promotionPriceOf = (promotion: SinglePromotion) =>
  'presellPay' in promotion ? promotion.presellPay : promotion.activityPrice

type Promoted = Pick<ItemDynamicData, 'singlePromotion'>

export const runningPromotionOf = ({singlePromotion}: Promoted) =>
  singlePromotion?.isStart ? singlePromotion : undefined

/** The SKU's price for everybody, and how many can be bought at that price. */
export function termsOf(
  item: Pick<ItemDynamicData, 'price' | 'selectedSkuStock' | 'singlePromotion'>,
  source: PurchaseSource,
) {
  const promotion = source === SOURCE_TYPE_MAP.BUY_NOW_ORIGIN ? undefined : runningPromotionOf(item)
  return promotion
    ? {isInPromotion: true, price: promotionPriceOf(promotion), stock: promotion.activityStock}
    : {isInPromotion: false, price: item.price, stock: item.selectedSkuStock}
}

export const getBannerPromotion = ({singlePromotion}: Promoted) =>
  (singlePromotion?.isStart || singlePromotion?.isAnnounced) && promotionPriceOf(singlePromotion) != null
    ? singlePromotion
    : undefined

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
