/*
 * Turns a calculated checkout into the response behind the order page. Each part of the checkout
 * becomes one order with its lines, benefits, coupons and delivery times, and the figures of the
 * whole are added up around them. Flags for the stage of a presale and for the points mall decide
 * which blocks the page shows. Prices, coupons and obstacles are settled before this code runs; it
 * only selects, sums and converts them.
 */
import {partition, round, sumBy} from 'es-toolkit'
import type {
  CalculatedLine,
  CalculatedOrder,
  Calculation,
  CardBenefit,
  MatchedBenefit,
  OfferedCoupon,
  Purchasability,
} from '@/api/trade/checkout'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Draft, GiftCard} from '../records/trade'
import type {User} from '../records/users'
import {cardsOf, isUsable} from '../trade/balances'
import {hasDelivery, hasPresale, piecesLeft, piecesOf, taxOf, typeOf, type CartEntry, type Deal} from '../trade/cart'
import type {Checkout, Part} from '../trade/checkout'
import {isStore} from '../trade/delivery'
import {qualityLimitOf, takesGiftCards} from '../trade/goods'
import {insuranceFor} from '../trade/medical-insurance'
import type {Obstacle} from '../trade/obstacles'
import {minimumNotice, openWaysOf, ridersOf, riderTypesOf} from '../trade/order-delivery'
import {earliestOf, hasNoTimeYet, timeSlotsOf} from '../trade/time-slots'
import {receiveAddress} from './address'
import {campaignOf} from './cart'
import {ownCouponEntry} from './coupon'
import {pictureOf} from './front-item'
import {cardView} from './gift-card'
import {presaleInfo} from './presale'

/**
 * The same bundle goes on to the view of each order, so the draft and the checkout must belong
 * together.
 */
interface Shown {
  draft: Draft
  checkout: Checkout
  obstacle: Obstacle | undefined
  /** The deposit of a presale is paid, and the checkout is about the balance. */
  isBalance?: boolean
}

/**
 * Assembles the whole response. It needs no order of calls beyond having the checkout calculated,
 * and an obstacle doesn't stop it: the page is filled either way and the obstacle only marks it as
 * not purchasable.
 */
export function checkoutView(data: Data, user: User, shown: Shown, now: number): Calculation {
  const {draft, checkout, obstacle, isBalance = false} = shown
  const {parts, address, beans, points, cards, commission, presale, isPickUp} = checkout
  const entries = parts.flatMap((part) => part.entries)
  const ways = openWaysOf(data, checkout)
  // A presale is paid in two stages. While the deposit is due this is true; once the caller says
  // that the balance is due it turns false, and coupons and delivery costs appear.
  const isDeposit = !!presale && !isBalance
  const isPointsMall = draft.request.tradeType === 'NORMAL_POINT_REDEEM'
  // Coupons, activity reductions and member points show only in a plain checkout. The balance of a
  // presale is plain too, so gift cards and commission test for it separately to stay hidden
  // there.
  const isPlain = !isDeposit && !isPointsMall
  const isDelivered = hasDelivery(entries)
  const isTimed = !hasNoTimeYet(entries)
  // Built once and used three times: as the list of orders, for the count of pieces and for the
  // groups of lines at the end.
  const orders = parts.map((part) => orderOf(data, user, part, shown, now))
  // Adds up over the entries of all parts in the stored unit and converts only the sum.
  const sum = (pick: (entry: CartEntry) => number) => toYuan(sumBy(entries, pick))
  // The certificate is that of the first person whose realVerified isn't '0', or undefined if
  // there is none. The list of usable points holds one figure or is empty, since zero isn't
  // offered as a choice. In the points mall the discount is the worth of the points, elsewhere
  // that of the beans.
  return {
    renderTradeContractRspVO: {
      id: draft.id,
      tradeSource: draft.request.tradeSource,
      certificateId: user.certifiedPeople.find(({realVerified}) => realVerified !== '0')?.id,
      bizArea: ways,
      medicalInsuranceOrder: !!insuranceFor(entries.map(({goods}) => goods.shopItem)),
      selectedAddress: address && receiveAddress(address),
      renderTradeOrderTOList: orders,
      skuTotalCount: sumBy(orders, ({skuTotalCount}) => skuTotalCount ?? 0),
      needPayAmt: toYuan(checkout.due),
      platformDiscountAmt: sum(({reductions}) => reductions.PLATFORM),
      availablePlatformCouponList: couponsOf(data, true, checkout, now),
      disablePlatformCouponList: couponsOf(data, false, checkout, now),
      platformCouponDiscountAmt: toYuan(checkout.coupon?.worth ?? 0),
      shippingAmtExcludeShopDiscount: toYuan(sumBy(parts, ({freight}) => freight)),
      shippingDiscountAmt: 0,
      canUsePoints: beans.usable ? [beans.usable] : [],
      usedPointNum: beans.used,
      pointDiscountTotalAmt: toYuan(isPointsMall ? points.worth : beans.worth),
      pointInfo: {pointDeductionResultDO: {deductionRule: {deductionScalePoint: 10, deductionScaleAmt: 1}}},
      actualNeedPayPoints: isPointsMall ? points.needed : undefined,
      useCommission: !!draft.request.useCommission,
      totalCommissionAmt: toYuan(commission.balance),
      useCommissionAmt: toYuan(commission.used),
    },
    visibleTO: {
      canOrder: true,
      deliveryTypeVisible: isDelivered && !isBalance,
      addressInfoIsVisible: isDelivered,
      pickupTimeVisible: isPickUp && isTimed,
      reservedPhoneNumberVisible: isPickUp,
      deliveryTimeVisible: isDelivered && isTimed,
      isNeedRegister: entries.some(({goods}) => goods.product.isNeedRegister),
      isSpecialNeedRegister: entries.some(({goods}) => goods.product.isSpecialNeedRegister),
      buyerNoteIsVisible: true,
      shopActivityFeeIsVisible: isPlain,
      platformActivityFeeIsVisible: isPlain,
      couponInfoIsVisible: isPlain,
      shippingFeeIsVisible: isDelivered && !isDeposit,
      shoppingCardInfoVisible: isPlain && !isBalance,
      memberPointsIsVisible: isPlain,
      showCommission: isPlain && !isBalance && commission.balance > 0,
      invoiceInfoIsVisible: true,
      invoiceIsEnable: !isPointsMall,
      invoiceText: isPointsMall ? '' : '电子发票在订单完成后开具，可在订单中查看',
      shipTimeVisible: hasPresale(entries),
      canShowBalanceTime: isDeposit,
    },
    visibleInfo: {shoppingCardInfoVisible: isPlain && !isBalance},
    ...obstacleView(obstacle),
    benefitInfo: cardsView(data, user, checkout, now),
    priceInfo: {benefitDiscountFee: toYuan(sumBy(cards, ({amount}) => amount))},
    preSale: presale ? {mobile: user.profile.mobile} : undefined,
    orderList: [
      {
        activityOrderList: [
          {orderLineGroups: orders.map((order) => ({orderLineList: order.renderTradeOrderLineRspVOList}))},
        ],
      },
    ],
  }
}

/**
 * Gives two fields that the caller spreads into its response. Without an obstacle, extObj is
 * absent altogether.
 */
export function obstacleView(obstacle: Obstacle | undefined): {
  buyCanBuyTO: Purchasability
  extObj?: Record<string, number>
} {
  if (!obstacle) return {buyCanBuyTO: {canBuy: true}}
  const {reason, operation, left} = obstacle
  // The numbers left over travel outside the purchasability, next to it, and may be undefined.
  return {buyCanBuyTO: {canBuy: false, reason, operation}, extObj: left}
}

/**
 * Describes one part as an order of its own. Coupons, tax and deals come from the part, while
 * pick-up and the choice of riders depend on the checkout and the draft.
 */
function orderOf(data: Data, user: User, part: Part, {draft, checkout}: Shown, now: number): CalculatedOrder {
  const {shop, entries, deals, coupon, tax} = part
  // Riders need all three: the shop is a store, the customer doesn't pick up, and something has to
  // be delivered. If one fails, the rider types are empty and the earliest time is left out.
  const isByRider = isStore(shop) && !checkout.isPickUp && hasDelivery(entries)
  // The slots serve both the schedule and the rapid delivery, which counts as possible only if
  // there is at least one slot.
  const slots = timeSlotsOf(part, checkout, now)
  // The benefit groups refer to lines by key, with bought lines and rewards in separate sets. A
  // points total of zero becomes undefined, so an order without points carries no points price.
  return {
    shop: {id: shop.id, shopName: shop.name, address: {detailAddress: `${shop.address}${shop.detailAddress}`}},
    shopId: shop.id,
    sellerId: shop.merchantId,
    renderTradeOrderLineRspVOList: entries.map((entry) => lineOf(entry, checkout, user, now)),
    shopBenefitGroupList: deals.map((deal) => ({
      matchedShopBenefit: benefitOf(deal),
      tradeOrderLineSet: deal.entries.map(keyOf),
      giftTradeOrderLineSet: deal.rewards.map(keyOf),
      giftSelectedQty: sumBy(deal.rewards, ({quantity}) => quantity),
    })),
    availableShopCouponList: couponsOf(data, true, part, now),
    disableShopCouponList: couponsOf(data, false, part, now),
    shopCouponDiscountAmt: toYuan(coupon?.worth ?? 0),
    shopDiscountAmt: toYuan(sumBy(entries, ({reductions}) => reductions.SHOP)),
    taxAmt: toYuan(tax),
    rapidDistributeTypeList: isByRider ? riderTypesOf(part) : [],
    rapidDistributeType: isByRider ? ridersOf(part, draft) : undefined,
    shopScheduleTimeList: [{arriveTimeList: slots}],
    immediateDeliveryTime: isByRider ? earliestOf(slots) : undefined,
    rapidDeliveryTime: isByRider && slots.length > 0,
    orderPrompt: part.isBelowMinimum ? minimumNotice(shop) : undefined,
    skuTotalCount: sumBy(entries, piecesOf),
    orderTotalAmt: toYuan(part.subtotal),
    actualNeedPayPoints: sumBy(entries, ({points}) => points) || undefined,
  }
}

const keyOf = ({line, goods}: CartEntry) => `${line.id}-${goods.shopSku.id}`

/**
 * Describes one entry for the order page. The user and the time are needed only for the quality
 * limit.
 */
function lineOf(entry: CartEntry, checkout: Checkout, user: User, now: number): CalculatedLine {
  const {goods, quantity, unitPrice, amount, campaign, isForMembers} = entry
  const {product, sku, shopItem, shopSku} = goods
  // A normal line has a business type but no promotion tag.
  const type = typeOf(entry)
  // Searches the deals of the whole checkout, not those of one part. Only bought entries are
  // matched, so a reward has no promotions of its own.
  const promotions = checkout.deals.filter(({entries}) => entries.includes(entry)).map(benefitOf)
  // For a member price the unit shown is the shop's price, and the unit price appears as a benefit
  // at the head of the list; the line amount stays as calculated. Points per piece are rounded:
  // 100 points for 3 pieces give 33.
  return {
    uniqueKey: keyOf(entry),
    shopSkuId: shopSku.id,
    tradeQty: quantity,
    qualityLimitFlag: qualityLimitOf(product, quantity, user, now),
    campaignSubType: campaign?.playType,
    preSaleInfoTO: presaleInfo(campaign, entry),
    tradeOrderLineBusinessType: type,
    promotionTag: type === 'NORMAL' ? undefined : type,
    matchedPlatformBenefitList: promotions,
    matchedAllBenefitList: [
      ...(isForMembers ? [{playType: 'MEMBERBENEFITS', payAmount: toYuan(unitPrice)}] : []),
      ...promotions,
    ],
    tradeOrderLinePrice: {
      displayUnitAmt: toYuan(isForMembers ? shopSku.price : unitPrice),
      displaySkuAmt: toYuan(amount),
      taxAmt: toYuan(taxOf(entry)),
      pointUnitAmt: entry.points ? round(entry.points / quantity) : undefined,
    },
    shopSku: {
      id: shopSku.id,
      generalCode: sku.generalCode,
      image: pictureOf(goods),
      attributes: sku.attributes,
      marketingUnit: product.unitName,
      pointPriceType: shopSku.pointPrice?.type,
      shopItem: {
        varietyId: product.id,
        itemName: product.name,
        mainImage: pictureOf(goods),
        businessType: product.businessType,
        commerceType: product.commerceType,
        validMedicalInsuranceItem: !!shopItem.medicalType,
        medicineType: product.medicineType,
        transportMethod: product.transportMethod,
        isDtp: product.isDtp,
      },
    },
  }
}

/**
 * Takes the cart's view of the deal and keeps the fields that a benefit has, so both pages
 * describe a campaign alike. What it adds are the quantities of the rewards.
 */
function benefitOf(deal: Deal): MatchedBenefit {
  const {id, playType, playTags, playDescription, satisfied, giftSendType, display} = campaignOf(deal)
  const pieces = 'pieces' in deal.campaign ? deal.campaign.pieces : undefined
  // The valid quantity is what has been used up: of 3 pieces with 1 left it is 2. Campaigns
  // without pieces keep undefined, and piecesLeft isn't called for them.
  return {
    id,
    playType,
    playTags,
    playDescription,
    satisfied,
    giftSendType,
    display: {
      ...display,
      details: {...display?.details, limitedQuantity: pieces, validGiftQuantity: pieces && pieces - piecesLeft(deal)},
    },
  }
}

/** A coupon that an unpaid order holds is listed among the usable ones, with the reason why it can't be used. */
const couponsOf = (
  data: Data,
  isMet: boolean,
  {coupons, coupon: chosen}: Pick<Part, 'coupons' | 'coupon'>,
  now: number,
) =>
  coupons
    .filter((offer) => offer.isMet === isMet)
    .map((offer): OfferedCoupon => {
      const entry = ownCouponEntry(data, offer.own, now)
      // A coupon that misses its threshold gets the fixed reason, even if it is held by an order
      // as well.
      const unavailableReason = isMet ? entry.coupon?.unavailableReason : '未达到使用门槛'
      // The inner id is replaced by that of the owned coupon, because the entry carries the
      // general coupon's id there and two owned copies would look the same. The chosen coupon is
      // found by identity, so it must be one of the objects in the list.
      return {...entry, coupon: {...entry.coupon, id: offer.own.id, unavailableReason}, checked: offer === chosen}
    })

/**
 * Lists the user's gift cards with what this checkout takes from each.
 */
function cardsView(data: Data, user: User, {cards, parts}: Checkout, now: number): Calculation['benefitInfo'] {
  const view = (card: GiftCard): CardBenefit => {
    // A card that isn't part of the checkout has no use here, so it shows an amount of 0 and stays
    // unchecked.
    const use = cards.find((one) => one.card === card)
    const plain = cardView(card)
    return {
      ...plain,
      benefitUsageInfo: {currentUse: toYuan(use?.amount ?? 0)},
      activity: {...plain.activity, checked: !!use?.amount},
    }
  }
  // One product that accepts gift cards, in any part, is enough to offer the usable cards. If
  // there is none, even a valid card lands in the second list.
  const [usable, others] = partition(
    cardsOf(data, user),
    (card) =>
      isUsable(card, now) && parts.some(({entries}) => entries.some(({goods}) => takesGiftCards(goods.product))),
  )
  // A card may be in the checkout with an amount of 0; it isn't counted as used.
  return {
    availableList: usable.map(view),
    unavailableList: others.map(view),
    totalUsedCount: cards.filter(({amount}) => amount).length,
  }
}
