/*
 * Builds the card that stands for an item in lists. `frontItem` fills in the facts and the
 * ordinary prices of one pack, and `offersOf` adds what the mall and the running campaigns make of
 * them. The price calculation itself is left to `price`, whose `reason` tells why a unit costs
 * what it does and so decides which fields the card gets.
 */
import type {FrontItem} from '@/api/item/search'
import {needsPrescription} from '@/utils/medicine'
import {toYuan} from '../money'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {SingleCampaign} from '../records/campaigns'
import type {Mall} from '../service'
import {isRunning} from '../trade/campaigns'
import type {Goods} from '../trade/goods'
import {price} from '../trade/price'

/** The card shows the pack that its button puts into the cart. */
export function frontItem(data: Data, goods: Goods, mall: Mall, now: number): FrontItem {
  const {shop, product, sku, shopItem, shopSku} = goods
  // Disabled packs don't count towards the highest price. The shown pack is added to the
  // comparison separately, so the highest price can't fall below its own.
  const packs = shopItem.shopSkuIds.map((id) => data.shopSkus[id]).filter((one) => one.skuStatusDict === 'ENABLED')
  // The offers are spread after the ordinary prices on purpose: in the in-house mall they replace
  // `salePrc` and `lowPrc`. Moved above them, they would be overwritten. The SKU list starts with
  // the shown pack, followed by the product's others.
  return {
    id: shopItem.id,
    itemId: product.itemId,
    defaultSkuId: shopSku.id,
    name: `${product.name} ${sku.specification}`,
    itemName: product.name,
    specification: sku.specification,
    advertise: product.advertise,
    mainImage: pictureOf(goods),

    salePrc: toYuan(shopSku.price),
    lowPrc: toYuan(shopSku.price),
    highPrc: toYuan(Math.max(shopSku.price, ...packs.map((pack) => pack.price))),
    originalPrc: toYuan(shopSku.originalPrice ?? shopSku.price),
    ...offersOf(goods, mall, now),

    inStock: shopSku.stock > 0 ? 1 : 0,
    availableQuantity: shopSku.stock,
    inventory: shopSku.stock,
    minLimitQty: shopItem.minLimitQty,
    maxLimitQty: shopItem.maxLimitQty,
    businessType: product.businessType,
    sku: {adjustStep: product.adjustStep, marketingUnit: product.unitName},
    frontSkuList: [sku, ...product.skus.filter((other) => other !== sku)].map(({generalCode}) => ({generalCode})),

    medicineType: product.medicineType,
    rxFlag: needsPrescription(product.medicineType),
    isDtp: product.isDtp,
    validMedicalInsuranceItem: !!shopItem.medicalType,

    shopId: shop.id,
    shopName: shop.name,
    shopType: shop.shopType,
    merchantId: shop.merchantId,
    commerceType: product.commerceType,
    transportMethod: product.transportMethod,
    distributeMode: waysOf(goods),
  }
}

/**
 * The size comes from the pack, so two packs of a product are drawn from different input.
 */
export const pictureOf = ({product: {form, id, name}, sku}: Goods) =>
  picture.product({form, id, name, size: sku.specification})

/** All people in a mall get the same card. It shows the price for paying members beside the ordinary one. */
function offersOf(goods: Goods, mall: Mall, now: number): Partial<FrontItem> {
  // The points mall also lists articles, favourites and viewed items. Their goods may have no price in points.
  if (mall === 'points' && !goods.shopSku.pointPrice) {
    // The call with 'public' can't come back here, as the test above asks for 'points'. The cash
    // price is the reduced one if there is a reduction, or else the ordinary one.
    const offers = offersOf(goods, 'public', now)
    const cashPrc = offers.discountPrice || toYuan(goods.shopSku.price)
    return {...offers, pointPriceType: 'POINT_TURN_CASH', cashPrc}
  }
  // One piece is priced on its own, once as an ordinary buyer and once as a paying member.
  const unitFor = (isPayingMember: boolean) => price([{goods, quantity: 1}], {mall, isPayingMember}, now).lines[0].unit
  const unit = unitFor(false)
  // Goods priced in points stop here and get neither a badge nor the list of campaigns.
  if (unit.reason === 'points') {
    return {pointPriceType: goods.shopSku.pointPrice?.type, pointPrc: unit.points, cashPrc: toYuan(unit.price)}
  }

  const forMembers = unitFor(true)
  // `discountPrice` stays undefined unless something changed the unit price. The member entry
  // appears if the member price is what such a buyer would get; when a campaign decides the price,
  // it is left out. Campaigns of group type SKU are skipped in the list, since the badge covers
  // the one that applies.
  return {
    ...(mall === 'in-house' && {salePrc: toYuan(unit.price), lowPrc: toYuan(unit.price)}),
    discountPrice: unit.reason && toYuan(unit.price),
    ...(unit.campaign && badgeOf(unit.campaign)),
    campaigns: [
      ...(forMembers.reason === 'member' ? [{playType: 'MEMBERBENEFITS', memberPrice: toYuan(forMembers.price)}] : []),
      ...goods.campaigns.flatMap((campaign) =>
        campaign.groupType !== 'SKU' && isRunning(campaign, now)
          ? {playType: campaign.playType, playTags: campaign.playTags}
          : [],
      ),
    ],
  }
}

/**
 * For group purchasing the tag is the number of people needed.
 */
const badgeOf = (campaign: SingleCampaign) => ({
  playType: campaign.playType,
  playTags: campaign.playType === 'GROUP_PURCHASING' ? campaign.groupSize : undefined,
  campaignStartAt: campaign.startAt,
  campaignEndAt: campaign.endAt,
})

/**
 * Services and virtual goods have nothing to send. For cold chain goods the product decides,
 * whatever ways the store otherwise offers.
 */
function waysOf({shop, product}: Goods) {
  if (product.itemType === 'SERVICE' || product.itemType === 'VIRTUAL') return []
  return product.transportMethod === 'COLD_CHAIN' ? ['COLD_CHAIN_SELF_RAPID'] : shop.shipType
}
