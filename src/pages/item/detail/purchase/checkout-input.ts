/*
 * Builds the checkout's input from the state of an item's page and from what the buyer chose
 * there. checkoutInputOfItem is the centre: small helpers each work out one part, and the parts
 * are spread into a single object, so a part that doesn't apply usually adds no key. Nothing here
 * keeps state or sends requests; the result depends on the arguments alone. giftsLeft also serves
 * the question about gifts that have run out, so the question and the order count the same gifts.
 */
import {CAMPAIGN_SUB_TYPE, GIFT_SEND_TYPE} from '@/constants/campaign'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {DISTRIBUTE_MODE_MAP} from '@/constants/distribution'
import {ORDER_LINE_BIZ_TYPE, ORDER_SOURCE} from '@/constants/order'
import {CROSS_BORDER, SHOP_TYPE} from '@/constants/shop'
import {deliveryTypeOf} from '@/services/checkout/input'
import type {CheckoutLine, CheckoutInput} from '@/services/checkout/input'
import {districtsOf} from '@/utils/address'
import type {GroupToJoin, ItemDetail} from '../data/context'
import {runningPromotionOf} from '../data/promotion'
import type {ItemDynamicData} from '../data/records'
import {isAssumed} from '../data/start-address'
import {SOURCE_TYPE_MAP} from '../data/vocabulary'
import type {PurchaseSource} from '../data/vocabulary'

export type BoughtItem = Pick<
  ItemDetail,
  'staticData' | 'dynamicData' | 'distributeConfig' | 'visit' | 'isPointsMall' | 'addressInfo'
>

/**
 * Without a source, a running campaign still goes into the order line, but no group fields are
 * added.
 */
export interface Choice {
  quantity: number
  source?: PurchaseSource | undefined
  /**
   * Read only when the source is GROUP_PURCHASE_SELECTED. A shared group takes its id from the
   * visit instead.
   */
  groupInfo?: Pick<GroupToJoin, 'id'> | undefined
}

/** Whether the order becomes a pick-up, because nothing is delivered to the place that the buyer has chosen. */
export const isOutOfReach = ({isPointsMall, dynamicData, addressInfo}: Omit<BoughtItem, 'visit'>) =>
  !isPointsMall && !dynamicData.inCoveredArea && !isAssumed(addressInfo)

/**
 * The order of the spreads matters, because a later key replaces an earlier one. groupOf has to
 * stay below activityTag, which it clears when the buyer takes the ordinary price instead of the
 * group's.
 */
export function checkoutInputOfItem(item: BoughtItem, choice: Choice): CheckoutInput {
  const {staticData, dynamicData, visit, isPointsMall, addressInfo} = item
  const {itemInfo, site} = staticData
  const promotion = dynamicData.singlePromotion
  const isFar = isOutOfReach(item)
  // Pick-up replaces all the item's own modes. The same list goes to deliveryTypeOf below, so the
  // delivery type is worked out from what the order really says.
  const distributeMode = isFar ? [ORDER_DELIVERY_METHOD.pickup] : dynamicData.distributeMode
  // An assumed address gives no locationList, so a guess never passes for the buyer's choice. A
  // saved address goes as its id, such as {id: 502}, and a place without an id goes as its
  // districts.
  return {
    tradeType: tradeTypeOf(item),
    distributeMode,
    orderLineList: [lineOf(item, choice), ...giftLinesOf(item)],
    orderSource: visit.isFromLive ? ORDER_SOURCE.live : ORDER_SOURCE.pdp,
    ...(!isAssumed(addressInfo) && {
      locationList: addressInfo.addressId ? {id: addressInfo.addressId} : districtsOf(addressInfo),
    }),
    activityTag: dynamicData.isPaidVip ? 'MEMBERBENEFITS' : promotion?.activityTag,
    ...deliveryTypeOf(distributeMode, itemInfo.shopId),
    ...(isPointsMall && {
      pointsMall: {
        merchantId: site.merchantId,
        shopId: site.id,
        shopType: site.shopType,
        pointPriceType: dynamicData.pointPriceType,
      },
    }),
    ...(promotion?.promotionType === CAMPAIGN_SUB_TYPE.presale && {
      preSellPayTypeDict: promotion.activity.preSellPayTypeDict,
    }),
    ...groupOf(item, choice),
    ...(isFar && {overCoveredArea: true}),
  }
}

function tradeTypeOf({staticData: {site}, isPointsMall}: BoughtItem) {
  // Points come first: a purchase with points on a cross-border site is 'point', not 'cbe'.
  if (isPointsMall) return 'point'
  if (site.tradeType === CROSS_BORDER) return 'cbe'
  return site.shopType === SHOP_TYPE.o2o ? 'o2o' : 'bbc'
}

function lineOf(item: BoughtItem, {quantity, source}: Choice): CheckoutLine {
  const {staticData, dynamicData, visit} = item
  const {itemInfo} = staticData
  // At the original price the line carries no campaign id or benefit, even while a promotion is
  // running.
  const campaign = source === SOURCE_TYPE_MAP.BUY_NOW_ORIGIN ? undefined : runningPromotionOf(dynamicData)?.activity
  return {
    skuShopRelation: {id: dynamicData.sku?.id},
    shopItem: {id: itemInfo.shopItemId},
    itemBusinessTypeDict: itemInfo.businessType,
    tradeQty: quantity,
    orderedQty: quantity,
    shop: {id: itemInfo.shopId},
    ...(campaign && {campaignId: campaign.id, ostrelBenefitId: campaign.benefitId}),
    ...(staticData.isDistributionItem && distributorOf(item.distributeConfig.rewardMode, visit)),
  }
}

/** The distributor who earns by the purchase. Some modes reward a distributor even if none of their links led here. */
function distributorOf(rewardMode: string | undefined, {dId, duid}: BoughtItem['visit']) {
  // A known distributor is named whatever the mode is, so the check for shared links below
  // concerns only visits without one.
  if (dId) return {distributeRewardMode: rewardMode, distributorId: dId, distributorUserId: duid}
  // In the shareLink mode this is false, and spreading false adds no keys. In other modes the line
  // carries the reward mode without a distributor.
  return rewardMode !== DISTRIBUTE_MODE_MAP.shareLink && {distributeRewardMode: rewardMode}
}

/** The gifts that are still in stock. */
export const giftsLeft = ({giftShopSkuStockSouringTOList: gifts = []}: ItemDynamicData) =>
  gifts.filter(({sendNumber}) => sendNumber !== 0)

const giftLinesOf = ({staticData, dynamicData}: BoughtItem) =>
  giftsLeft(dynamicData).map(({shopSkuId, promotionId, sendNumber, discount}): CheckoutLine => {
    // giftsLeft drops only gifts whose number is exactly 0. One without a number passes that
    // filter and counts as a single piece here.
    const count = sendNumber ?? 1
    const gift = {id: shopSkuId}
    const content = discount?.discountContents?.[0]
    return {
      item: gift,
      sku: gift,
      skuShopRelation: gift,
      itemBusinessTypeDict: ORDER_LINE_BIZ_TYPE.gift,
      tradeQty: count,
      orderedQty: count,
      shop: {id: staticData.itemInfo.shopId},
      chosenShopBenefit: {linkId: String(promotionId)},
      giftSendType: content?.discount?.gift?.giftSendModeDict ?? GIFT_SEND_TYPE.systemChoose,
    }
  })

/** A null id opens a new group. */
function groupOf({dynamicData, visit}: BoughtItem, {source, groupInfo}: Choice): Partial<CheckoutInput> {
  // The empty object leaves the activityTag of the caller as it was.
  if (runningPromotionOf(dynamicData)?.promotionType !== CAMPAIGN_SUB_TYPE.groupPurchasing) return {}
  switch (source) {
    case SOURCE_TYPE_MAP.GROUP_PURCHASE_SELECTED:
      return {isGroupPurchasing: true, groupPurchasingId: groupInfo?.id}
    case SOURCE_TYPE_MAP.GROUP_PURCHASE_SHARED:
      return {isGroupPurchasing: true, groupPurchasingId: visit.groupId}
    case SOURCE_TYPE_MAP.GROUP_PURCHASE_BUY:
      return {isGroupPurchasing: true, groupPurchasingId: null}
    case SOURCE_TYPE_MAP.BUY_NOW_ORIGIN:
      // The key is present with the value undefined on purpose: spread over the input, it wipes
      // the group's tag. Leaving the key out would keep the tag.
      return {isGroupPurchasing: false, activityTag: undefined}
    default:
      return {}
  }
}
