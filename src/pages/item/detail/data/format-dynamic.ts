/*
 * Turns the backend's answer about one SKU into the data that the item's page shows. Each
 * promotion of the answer is first brought into a common form. From these come the list of
 * promotions, the lowest members' price and the one promotion that may set the price. The last two
 * then compete, and the page gets at most one of them as the deciding price.
 */
import {minBy} from 'es-toolkit/array/minBy'
import type {HitPromotion, PlayConfig, ShopItemDynamic, ShopSku} from '@/api/item/product'
import {CAMPAIGN_SUB_TYPE, PRESALE_TYPE} from '@/constants/campaign'
import {t} from '@/services/intl'
import {backendNow} from '@/utils/clock'
import {getTimestamp} from '@/utils/date'
import {readJson} from '@/utils/json'
import {isReduced} from '@/utils/price'
import type {ItemDynamicData, ItemPromotionEntry, SinglePromotion, SinglePromotionType} from './records'
import {isSubsidised} from './vocabulary'

const {presale, straightDown, seckill, groupPurchasing} = CAMPAIGN_SUB_TYPE
const SINGLE_PROMOTION_TYPE: readonly string[] = [seckill, straightDown, groupPurchasing, presale]
const MEMBER_BENEFITS = 'MEMBERBENEFITS'

/**
 * `skuId` serves to find the SKU's record in `skus`, and `sku` is undefined if it isn't listed.
 * Ids are compared as text, since they may come as numbers or strings.
 */
export function formatDynamic(skuId: number, answer: ShopItemDynamic, skus: readonly ShopSku[]): ItemDynamicData {
  const {salePrc, memberPrc, itemRenderTO} = answer
  // An entry that `promotionOf` leaves out becomes an empty list, which `flatMap` removes.
  const multiPromotions = (answer.hitPromotions ?? []).flatMap(
    (hit) =>
      promotionOf(hit.playType === MEMBER_BENEFITS ? {...hit, playTags: t('common.product.mark.member')} : hit) ?? [],
  )
  const single = singlePromotionOf(answer)
  // Prices of 0 or without a value are skipped, so 0, 18 and 15 give 15. Without a members' price
  // the result is undefined.
  const vipPrice = minBy(
    multiPromotions.flatMap(({activityType, activityPrice}) =>
      activityType === MEMBER_BENEFITS && activityPrice ? activityPrice : [],
    ),
    (price) => price,
  )
  const isPaidVip = vipPrice !== undefined && (!single || isReduced(vipPrice, single.activityPrice))
  // A promotion that loses to the members' price is still in `multiPromotions`. Coverage is denied
  // only by an explicit false, and a missing purchase limit means unlimited stock. A gift takes
  // over the fields of its promotion, which win over its own of the same name.
  return {
    id: answer.id,
    skuName: answer.skuName,
    generalCode: answer.generalCode,
    taxRateFee: answer.taxRateFee,
    purchaseAvailabilityTO: answer.purchaseAvailabilityTO,
    pointPriceType: answer.pointPriceType,
    pointPrc: answer.pointPrc,
    cashPrc: answer.cashPrc,
    inCoveredArea: answer.inCoveredArea !== false,
    sku: skus.find(({id}) => String(id) === String(skuId)),
    price: salePrc,
    selectedSkuStock: answer.purchaseLimit ?? Infinity,
    memberPrice: memberPrc,
    multiPromotions,
    singlePromotion: isPaidVip ? undefined : single,
    ...(isPaidVip && {isPaidVip, vipPrice}),
    coupons: answer.coupons ?? [],
    deliveryFeeTemplate: {isFree: answer.isFree, shipAmt: answer.shipAmt},
    distributeMode: itemRenderTO?.distributeMode ?? [],
    merchantId: answer.shopRenderTO?.merchantId,
    shopItemLiveStatusTO: answer.shopItemLiveStatusTO ?? {},
    ...(answer.giftShopSkuStockSouringTOList && {
      giftShopSkuStockSouringTOList: answer.giftShopSkuStockSouringTOList.map((gift) => ({
        ...gift,
        ...answer.usablePromotions?.find(({id}) => id === gift.promotionId),
      })),
    }),
  }
}

/** Undefined for a rebate whose coupons have run out. */
function promotionOf(hit: HitPromotion): ItemPromotionEntry | undefined {
  if (hit.playType === 'FULL_REBATE' && hit.couponIsEnough === false) return undefined
  // The settings in `playConfig` come last and may replace fields such as `code`. `activityType`
  // keeps the original type, so the search for members' prices doesn't depend on them.
  return {
    activity: {
      id: hit.id,
      code: hit.playType,
      name: hit.name,
      playTags: hit.playTags,
      playDescription: hit.playDescription,
      startAt: hit.playStartTime,
      expiredAt: hit.playEndTime,
      ...readJson<PlayConfig>(hit.playConfig, {}),
    },
    activityType: hit.playType,
    activityPrice: hit.payAmount,
  }
}

function singlePromotionOf(answer: ShopItemDynamic) {
  const {hitPromotions, currentTime, campaignPurchaseLimit, purchaseLimit, salePrc, skuId} = answer
  // The first match in the answer's order counts, even if a later one is cheaper.
  const hit = hitPromotions?.find(({playType}) => SINGLE_PROMOTION_TYPE.includes(playType))
  const entry = hit && promotionOf(hit)
  if (!hit || !entry) return undefined

  const {activity} = entry
  // A price of 0 stays; only a missing one gives way to the sale price.
  const activityPrice = entry.activityPrice ?? salePrc
  const {startAt = 0, expiredAt, preHeatingStartTime} = activity
  const promotionType = activity.code === 'simpleCategory' ? straightDown : activity.code
  // The code may come from `playConfig`, so it is checked again, although the type was in the
  // list.
  if (!isSingle(promotionType)) return undefined
  const now = getTimestamp(currentTime ?? backendNow())
  const isStraightDown = promotionType === straightDown
  // Rests are in milliseconds, and `startTimeRest` is negative once the promotion runs. Without a
  // start the promotion counts as begun, without an end `expiredRest` is undefined. A stock of 0
  // is kept and doesn't fall through to the next limit.
  const promotion: SinglePromotion = {
    promotionType,
    activityTag: activity.code,
    activity,
    activityPrice,
    activityStock: campaignPurchaseLimit ?? purchaseLimit ?? Infinity,
    startTimeRest: startAt - now,
    expiredRest: expiredAt ? expiredAt - now : undefined,
    isStart: startAt <= now,
    isAnnounced: !!preHeatingStartTime && preHeatingStartTime < startAt && preHeatingStartTime <= now,
    limitPreHeat: !isStraightDown && !!activity.limitPreHeat,
  }
  if (isStraightDown) promotion.hasSubsidy = isSubsidised(hit)
  if (promotionType === presale) {
    const {preSellPayTypeDict, preSellProductList} = activity
    // The deposit belongs to a single SKU. If this one isn't in the list, `presellPay` stays
    // undefined.
    const own = preSellProductList?.find((product) => String(product.skuId) === String(skuId))
    if (preSellPayTypeDict === PRESALE_TYPE.payAll) promotion.presellPay = activityPrice
    if (preSellPayTypeDict === PRESALE_TYPE.deposit) promotion.presellPay = own?.preSellDeposit?.value
  }
  return promotion
}

const isSingle = (type: string): type is SinglePromotionType => SINGLE_PROMOTION_TYPE.includes(type)
