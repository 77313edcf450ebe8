/*
 * Turns a calculated cart into the tree that the app draws: sections hold shops, shops hold plain
 * lines and campaign nodes, and these hold lines again. The amounts and the matching of campaigns
 * come ready from the trade code, and this code only arranges and converts them. Campaigns are
 * matched to lines by object identity, so the entries in the deals must be the same objects as
 * those in the cart. The view of a deal is also used for a single campaign's partial cart and by
 * the checkout.
 */
import {groupBy, sumBy} from 'es-toolkit'
import type {
  CalculatedCart,
  CartCampaignNode,
  CartLine,
  CartLineNode,
  CartSection,
  CartShopNode,
  LineCounts,
  PartialCart,
} from '@/api/trade/cart'
import type {CampaignFigures, CartCampaign, OptionalCampaign} from '@/api/trade/cart-campaigns'
import {CART_LINE_TAG} from '@/constants/cart'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {ThresholdCampaign} from '../records/campaigns'
import type {User} from '../records/users'
import {thresholdCampaignsOf, taxOf, totalOf, type Cart, type CartEntry, type Deal} from '../trade/cart'
import {deliveryWaysOf} from '../trade/delivery'
import {qualityLimitOf} from '../trade/goods'
import {cartCoupons} from './coupon'
import {pictureOf} from './front-item'

export function cartTree(data: Data, cart: Cart, user: User, now: number): CalculatedCart {
  const {entries, invalid, deals} = cart
  const rewards = deals.flatMap((deal) => deal.rewards)
  // Splits off the reductions, because they are kept by campaign level while the other totals are
  // plain figures.
  const {reductions, ...total} = totalOf(cart)
  // Keys that are texts keep the shops in order. Numbers would be sorted.
  const shops = groupBy(entries, ({goods}) => `shop ${goods.shop.id}`)
  // Invalid lines skip the grouping by shop and carry no counts. A section without children is
  // filtered out below, so an empty cart gets no sections.
  const sections: CartSection[] = [
    {
      type: 'VALID',
      ...countsOf(entries, rewards),
      children: Object.values(shops).map((own) => shopNode(data, own, cart, user, now)),
    },
    {type: 'INVALID', children: invalid.map((entry) => lineNode(entry, cart, user, now))},
  ]
  // Rewards are counted on top of the entries, since they are separate lines. A deal without a
  // shop id is a platform campaign and is listed here; the deals of a shop are shown inside its
  // node.
  return {
    group: {
      totalLineCnt: entries.length + rewards.length + invalid.length,
      hitPlatformCampaignList: deals.filter(({shopId}) => !shopId).map(campaignOf),
      platformCartCouponList: cartCoupons(data, user, now),
      children: sections.filter(({children}) => children?.length),
    },
    total: {
      totalAmt: toYuan(total.amount),
      excludeSkuTotalAmt: toYuan(total.goods),
      shopDiscountAmt: toYuan(reductions.SHOP),
      platformDiscountAmt: toYuan(reductions.PLATFORM),
      totalTariff: toYuan(total.tax),
      selectedItemQty: total.pieces,
      needReconfirm: total.isIncomplete,
    },
  }
}

/**
 * Shows how far the cart is from one campaign. If no deal in the cart belongs to it, an empty deal
 * stands in, so the view reports the whole threshold as missing instead of failing. For a
 * threshold of 3 pieces that gives a needQuantity of 3 - 0 = 3.
 */
export function partialCart(campaign: ThresholdCampaign, deals: Deal[]): PartialCart {
  const none: Deal = {campaign, entries: [], rewards: [], amount: 0, quantity: 0, isMet: false}
  const deal = deals.find((one) => one.campaign.id === campaign.id) ?? none
  // The total is taken over a cart made of this deal alone, so other lines and other campaigns
  // don't count.
  const {amount} = totalOf({entries: deal.entries, invalid: [], deals: [deal]})
  const {satisfied, display} = campaignOf(deal)
  return {total: {totalAmt: toYuan(amount)}, group: {selectHitCampaign: {satisfied, display}}}
}

/** Gifts and exchange purchases can't be ticked, since they belong to their campaign. */
const countsOf = (entries: CartEntry[], rewards: CartEntry[]): LineCounts => ({
  totalLineCnt: entries.length + rewards.length,
  disableLineCnt: rewards.length + entries.filter(({isEnabled}) => !isEnabled).length,
  selectedLineCnt: entries.filter(({isSelected}) => isSelected).length,
})

/**
 * Builds the node of one shop from its own entries. Only deals with this shop's id become campaign
 * nodes here; lines that take part in a platform campaign alone stay plain lines.
 */
function shopNode(data: Data, entries: CartEntry[], cart: Cart, user: User, now: number): CartShopNode {
  // Reading the first entry is fine because groupBy makes a group only when it has an entry to put
  // in it. A caller that passes an empty list would fail here.
  const {shop} = entries[0].goods
  const deals = cart.deals.filter(({shopId}) => shopId === shop.id)
  // A campaign node takes the place of the first entry of its deal, and the deal's other entries
  // vanish from the top level. With entries A, B and C and a deal over A and C, the children are
  // the campaign node with A and C, then the line B.
  const children = entries.flatMap((entry): (CartLineNode | CartCampaignNode)[] => {
    const deal = deals.find((one) => one.entries.includes(entry))
    if (!deal) return [lineNode(entry, cart, user, now)]
    // Without this test the campaign node would be repeated for each of its entries.
    return deal.entries[0] === entry ? [campaignNode(deal, cart, user, now)] : []
  })
  return {
    type: 'SHOP',
    shop: {
      id: shop.id,
      name: shop.name,
      tradeType: shop.tradeType,
      entity: {id: shop.merchantId},
      companyEntity: {id: shop.merchantId},
    },
    shopCouponList: cartCoupons(data, user, now, shop.id),
    ...countsOf(
      entries,
      deals.flatMap(({rewards}) => rewards),
    ),
    children,
  }
}

const lineNode = (entry: CartEntry, cart: Cart, user: User, now: number): CartLineNode => ({
  type: 'LINE',
  cartLine: cartLine(entry, cart, user, now),
})

/**
 * The lines that the customer bought come first and the rewards after them. The selected quantity
 * counts pieces of the rewards, not lines: two rewards of 1 and 2 pieces give 3.
 */
const campaignNode = (deal: Deal, cart: Cart, user: User, now: number): CartCampaignNode => ({
  type: 'CAMPAIGN',
  cartCampaign: campaignOf(deal),
  campaignSelectedQuantity: sumBy(deal.rewards, ({quantity}) => quantity),
  giftLineInfoList: deal.rewards.map(({line, goods, quantity}) => ({
    cartLineId: line.id,
    skuId: goods.sku.id,
    selectedQuantity: quantity,
  })),
  children: [...deal.entries, ...deal.rewards].map((entry) => ({cartLine: cartLine(entry, cart, user, now)})),
})

/**
 * Describes a deal together with its progress. A met deal reports what it gives, an unmet one what
 * it would give and how much is still missing.
 */
export function campaignOf({campaign, entries, amount, quantity, isMet}: Deal): CartCampaign {
  const {id, playType, playTags, name, groupType, displayKey, threshold} = campaign
  // An entry can be reduced at several levels, so only the reductions at the level of this
  // campaign are added up.
  const reduced = toYuan(sumBy(entries, ({reductions}) => reductions[groupType]))
  // The benefit is the deduction in yuan, or the number of pieces that may be chosen. For other
  // campaigns it is false or undefined, which makes a met deal fall back to the amount really
  // taken off and an unmet one leave the field out.
  const benefit = playType === 'FULL_DEDUCTION' ? toYuan(campaign.deduction) : 'pieces' in campaign && campaign.pieces
  // Chinese discounts are written in tenths, so a percent of 85 becomes 8.5.
  const ratio = playType === 'FULL_OFF' ? campaign.percent / 10 : undefined
  // These differences make sense only below the threshold. They are worked out for a met deal too,
  // where they may be zero or negative, but are spread into the details only when the deal isn't
  // met.
  const missing: CampaignFigures =
    'fee' in threshold ? {needFee: toYuan(threshold.fee - amount)} : {needQuantity: threshold.quantity - quantity}
  // A threshold has one step, so the last matched step is 1 or 0. The two ids at the end derive
  // from the campaign id: 12 gives 120 and 121, so the ids of different campaigns can't collide.
  return {
    id,
    playType,
    playTags,
    playDescription: name,
    satisfied: isMet,
    display: {
      key: displayKey,
      details: {
        ...('fee' in threshold ? {fee: toYuan(threshold.fee)} : threshold),
        useMode: 'SINGLE',
        ...(isMet
          ? {discount: benefit || reduced, discountRatio: ratio}
          : {nextDiscount: benefit || undefined, nextDiscountRatio: ratio, ...missing}),
      },
    },
    lines: entries.map(({line}) => line.id),
    lastMatchedStep: isMet ? 1 : 0,
    groupType,
    giftSendType: 'pieces' in campaign ? 'USER_CHOICE' : undefined,
    // The app sends both ids back when it asks for the gifts.
    discountId: id * 10,
    validContentId: id * 10 + 1,
  }
}

/**
 * The rest of the campaign is collected only to check whether it has pieces to choose from; none
 * of it reaches the result.
 */
const optionOf = ({id, groupType, playType, playTags, name, ...campaign}: ThresholdCampaign): OptionalCampaign => ({
  id,
  groupType,
  playType,
  playTags,
  playDescription: name,
  giftSendType: 'pieces' in campaign ? 'USER_CHOICE' : undefined,
})

/** The app treats the price for paying members as a campaign, too. */
const forMembers: OptionalCampaign = {id: 899, groupType: 'SHOP', playType: 'MEMBERBENEFITS'}

/**
 * Builds a single line, whether it was bought or is a reward. Most of the work is to decide which
 * campaigns the line takes part in and which price is shown as the main one.
 */
function cartLine(entry: CartEntry, {deals}: Cart, user: User, now: number): CartLine {
  const {line, goods, quantity, unitPrice, campaign: single, invalidType} = entry
  const {shop, product, sku, shopItem, shopSku} = goods
  // Rewards are searched as well, so a gift also finds the campaign that it came from.
  const own = deals.filter((deal) => deal.entries.includes(entry) || deal.rewards.includes(entry))
  const matchOf = (level: ThresholdCampaign['groupType']) => {
    const campaign = own.find((deal) => deal.campaign.groupType === level)?.campaign
    return campaign && optionOf(campaign)
  }
  // A null campaign id means that the customer chose to use none, which also turns off the member
  // price. An undefined id means that no choice was made, so the member price still applies.
  const isWanted = entry.isForMembers && line.shopCampaignId !== null
  // A real shop campaign goes before the member price. The shared constant must be used as it is,
  // since the next step recognises it by identity and a copy would not match.
  const matchShopCampaign = matchOf('SHOP') ?? (isWanted ? forMembers : undefined)
  // If the line has another campaign, or none by choice, the app shows only the price that a piece really costs.
  const isForMembers = matchShopCampaign === forMembers
  const tag = tagOf(entry, own)
  // When the member price is shown, the shop's price becomes the main one and the unit price moves
  // to memberPrice: with 5000 and 4500 stored, the line shows both. Otherwise the unit price
  // stands alone. A reward gets no optional campaigns, as it can't be moved to another one.
  return {
    id: line.id,
    isSelected: entry.isSelected,
    isEnabled: entry.isEnabled,
    skuQty: quantity,
    minLimitQty: shopItem.minLimitQty,
    maxLimitQty: entry.maxQuantity,
    shopId: shop.id,
    shopSkuId: shopSku.id,
    shop: {id: shop.id},
    item: {
      id: shopItem.id,
      itemName: product.name,
      mainImage: pictureOf(goods),
      businessType: product.businessType,
      commerceType: product.commerceType,
      medicineType: product.medicineType,
      transportMethod: product.transportMethod,
      isDtp: product.isDtp,
      distributeMode: deliveryWaysOf(shop, product),
      validMedicalInsuranceItem: !!shopItem.medicalType,
    },
    sku: {
      id: shopSku.id,
      generalCode: sku.generalCode,
      image: pictureOf(goods),
      attributes: sku.attributes,
      marketingUnit: product.unitName,
      adjustStep: product.adjustStep,
    },
    price: {
      actualAmt: toYuan(isForMembers ? shopSku.price : unitPrice),
      memberPrice: isForMembers ? toYuan(unitPrice) : undefined,
      tariff: toYuan(taxOf(entry)),
    },
    type: shop.shopType,
    sourceType: tag,
    cartLineSourceDict: tag,
    itemType: product.itemType,
    itemPromotion: single && {campaignId: single.id, benefitId: single.id * 10},
    matchSkuCampaign: single && {playType: single.playType},
    optionalCampaignList:
      line.rewardOf === undefined
        ? [...(entry.isForMembers ? [forMembers] : []), ...thresholdCampaignsOf(entry, now).map(optionOf)]
        : [],
    matchShopCampaign,
    matchPlatformCampaign: matchOf('PLATFORM'),
    selectShopCampaign: line.shopCampaignId,
    selectPlatformCampaign: line.platformCampaignId,
    noUseShopCampaign: line.shopCampaignId === null,
    noUsePlatformCampaign: line.platformCampaignId === null,
    qualityLimitFlag: qualityLimitOf(product, quantity, user, now),
    validMedicalInsuranceItem: !!shopItem.medicalType,
    invalidType: invalidType ?? 'NONE',
  }
}

/**
 * Only the first deal of the line is looked at. A reward whose deal isn't found counts as a gift,
 * because anything but an exchange campaign does.
 */
function tagOf({line}: CartEntry, [deal]: Deal[]) {
  if (line.rewardOf === undefined) return CART_LINE_TAG.normal
  return deal?.campaign.playType === 'PROMOTION_EXCHANGE' ? CART_LINE_TAG.exchange : CART_LINE_TAG.gift
}
