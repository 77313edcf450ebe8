import {groupBy, uniqBy} from 'es-toolkit'
import type {GiftPromotion, GiftStock, HitPromotion, ShopItemDynamic, ShopItemStatic} from '@/api/item/product'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {percentOf, toYuan} from '../money'
import type {Data} from '../records'
import type {SingleCampaign, ThresholdCampaign} from '../records/campaigns'
import type {Product, ShopItem} from '../records/goods'
import type {Position} from '../records/shops'
import type {Mall} from '../service'
import {isRunning} from '../trade/campaigns'
import {TAX_PERCENT} from '../trade/cart'
import {delivers, deliveryWaysOf, freightOf} from '../trade/delivery'
import {defaultGoodsOf, goodsOf, isOnSale, isPrescription, type Goods} from '../trade/goods'
import {price} from '../trade/price'
import {DAY} from '../time'
import {certificatesOf, descriptionOf, factsOf, leafletOf} from './description'
import {pictureOf} from './front-item'
import {liveRoom} from './live-room'
import {logoOf} from './shop'

/** An item as its page shows it, with the attributes by which its packs are chosen. */
export function staticItem(data: Data, shopItem: ShopItem): ShopItemStatic {
  const all = shopItem.shopSkuIds.map((id) => goodsOf(data, id))
  const [{shop, product}] = all
  const [mainImage, ...images] = all.map(pictureOf)
  const values = uniqBy(
    all.flatMap(({sku}) => sku.attributes),
    ({attrKey, attrVal}) => `${attrKey}:${attrVal}`,
  )
  const rows = Object.entries(groupBy(values, ({attrKey}) => attrKey))
  const {serviceTime, commissionPercent} = product
  const reward = commissionPercent && percentOf(all[0].shopSku.price, commissionPercent)
  return {
    id: shopItem.id,
    statusDict: shopItem.statusDict,
    itemStatus: shopItem.isFrozen ? 'FROZEN' : 'CREATED',
    varietyId: product.id,
    itemRenderTO: {
      id: product.itemId,
      merchantId: shop.merchantId,
      itemName: product.name,
      itemCode: `SP${product.id}`,
      advertise: product.advertise,
      manufacturer: product.itemType === 'COMMON' ? product.brand.name : null,
      categoryId: product.categoryIds.at(-1),
      mainImage,
      mainImageAttachment: {files: images.map((url) => ({url}))},
      videoUrl: product.videoUrl,
      skuAttributes: rows.map(([attrKey, attributes]) => ({attrKey, attributes})),
      itemType: product.itemType,
      businessType: product.businessType,
      commerceType: product.commerceType,
      serviceTimeTypeDict: serviceTime ? 'TIME_RANGE' : product.serviceExpireDate ? 'CUSTOM' : null,
      serviceExpireDate: product.serviceExpireDate,
      serviceValidityStartAt: serviceTime?.startAt,
      serviceValidityExpireAt: serviceTime?.endAt,
      productOrigin: product.origin ?? '中国',
      taxRateBearer: product.taxRateBearer,
      otherAttributes: factsOf(product),
      medicineType: product.medicineType,
      rxFlag: isPrescription(product),
      otcFlag: product.medicineType === '2' || product.medicineType === '3',
      medicalInsurance: !!shopItem.medicalType,
      coldChain: !!product.transportMethod,
      isDtp: product.isDtp,
      transportMethod: product.transportMethod,
    },
    shopRenderTO: {
      id: shop.id,
      shopName: shop.name,
      shopType: shop.shopType,
      shopBusinessType: shop.selfManagement ? 'SELF_SUPPORT' : 'POP',
      tradeType: shop.tradeType,
      merchantId: shop.merchantId,
      logo: logoOf(shop),
      shipType: shop.shipType,
      // Another store may still have what is sold out here.
      isGeneralShop: shop.shopType === 'O2O',
    },
    shopSkuList: all.map((goods) => ({
      id: goods.shopSku.id,
      skuId: goods.sku.id,
      skuName: `${product.name} ${goods.sku.specification}`,
      image: pictureOf(goods),
      attributes: goods.sku.attributes,
      skuStatusDict: goods.shopSku.skuStatusDict,
      salePrc: toYuan(goods.shopSku.price),
      originalPrc: toYuan(goods.shopSku.originalPrice ?? goods.shopSku.price),
      adjustStep: product.adjustStep,
      unitName: product.unitName,
    })),
    recommendGroupTO: {recommendGroupDetailList: seriesOf(data, product, shop.id)},
    itemDetail: {wapDetail: descriptionOf(product).map((detail) => ({detail}))},
    manual: leafletOf(product),
    carousel: certificatesOf(product),
    licenceScopeTips: product.notice,
    isDistributionItem: !!reward,
    ...(reward && {
      distributionReward: toYuan(reward),
      // Staff earn half as much again.
      employeeReward: toYuan(percentOf(reward, 150)),
      distributionRewardType: 'CASH',
    }),
  }
}

/** Where the same shop sells them. */
const seriesOf = (data: Data, {seriesIds = []}: Product, shopId: number) =>
  seriesIds.flatMap((id) => {
    const own = Object.values(data.shopItems).find((one) => one.productId === id && one.shopId === shopId)
    if (!own) return []
    const goods = defaultGoodsOf(data, own)
    return {shopId, shopItemId: own.id, icon: pictureOf(goods), itemName: goods.product.name}
  })

interface Buyer {
  mall: Mall
  isPayingMember?: boolean
  position: Position
  quantity: number
}

/** One of its packs, as this buyer can have it now. */
export function dynamicItem(data: Data, goods: Goods, buyer: Buyer, now: number): ShopItemDynamic {
  const {shop, product, shopItem, shopSku, sku} = goods
  const {isPayingMember, position, quantity} = buyer
  // What has no price in points can be looked at there all the same.
  const mall = buyer.mall === 'points' && !shopSku.pointPrice ? 'public' : buyer.mall
  const unitFor = (isMember: boolean) =>
    price([{goods, quantity: 1}], {mall, isPayingMember: isMember}, now).lines[0].unit
  const unit = unitFor(false)
  const forMembers = unitFor(true)
  const stock = isOnSale(goods) ? Math.min(shopSku.stock, shopItem.maxLimitQty ?? Infinity) : 0
  const amount = price([{goods, quantity}], {mall, isPayingMember}, now).amount
  const shipAmt = freightOf(shop, amount)
  const single = mall === 'public' ? singleCampaignOf(goods, now) : undefined
  const members = isPayingMember && forMembers.reason === 'member' && mall === 'public'
  return {
    id: shopSku.id,
    skuId: sku.id,
    skuName: `${product.name} ${sku.specification}`,
    generalCode: sku.generalCode,
    currentTime: now,
    salePrc: toYuan(mall === 'in-house' ? unit.price : shopSku.price),
    memberPrc: forMembers.reason === 'member' ? toYuan(forMembers.price) : null,
    image: pictureOf(goods),
    attributes: sku.attributes,
    purchaseLimit: stock,
    campaignPurchaseLimit: single ? stock : undefined,
    purchaseAvailabilityTO: {
      initPurchaseType: shopItem.minLimitQty ? 'QUANTITY' : 'NOT_LIMITED',
      initPurchaseValue: shopItem.minLimitQty,
      limitPurchaseType: shopItem.maxLimitQty ? 'QUANTITY' : 'NOT_LIMITED',
      limitPurchaseValue: shopItem.maxLimitQty,
    },
    hitPromotions:
      mall === 'public'
        ? [
            ...(single ? [singlePromotion(single, goods, now)] : []),
            ...(members ? [memberBenefit(toYuan(forMembers.price), now)] : []),
            ...thresholdsOf(goods, now).map(thresholdPromotion),
          ]
        : [],
    ...giftsOf(data, goods, amount, now),
    matchedBenefit: single && isRunning(single, now) ? {benefitCampaignLink: {playType: single.playType}} : undefined,
    ...(unit.reason === 'points' && {
      pointPriceType: shopSku.pointPrice?.type,
      pointPrc: unit.points,
      cashPrc: toYuan(unit.price),
    }),
    taxRateFee: product.taxRateBearer === 'BUYER' ? toYuan(percentOf(amount, TAX_PERCENT)) : undefined,
    isFree: shipAmt === 0,
    shipAmt: toYuan(shipAmt),
    inCoveredArea: !deliveryWaysOf(shop, product).length || delivers(shop, position),
    itemRenderTO: {distributeMode: deliveryWaysOf(shop, product), varietyId: product.id},
    shopRenderTO: {merchantId: shop.merchantId},
    validMedicalInsuranceItem: !!shopItem.medicalType,
    shopItemLiveStatusTO: liveStatusOf(data, product, now),
  }
}

/** The one that runs, or the next that is announced. */
function singleCampaignOf({campaigns}: Goods, now: number) {
  const open = campaigns.flatMap((campaign) => (campaign.groupType === 'SKU' && now < campaign.endAt ? campaign : []))
  return (
    open.find((campaign) => isRunning(campaign, now)) ??
    open.find(({startAt, announcedFor = 0}) => now >= startAt - announcedFor)
  )
}

const thresholdsOf = ({campaigns}: Goods, now: number) =>
  campaigns.flatMap((campaign) => (campaign.groupType !== 'SKU' && isRunning(campaign, now) ? campaign : []))

const TAGS = {SECKILL: '秒杀', STRAIGHT_DOWN: '直降', GROUP_PURCHASING: '拼团', PRESELL: '预售'}

function singlePromotion(campaign: SingleCampaign, goods: Goods, now: number): HitPromotion {
  const {id, name, playType, startAt, endAt, announcedFor, isSoldBefore} = campaign
  const {unit} = price([{goods, quantity: 1}], {mall: 'public'}, Math.max(now, startAt)).lines[0]
  return {
    id,
    playType,
    name,
    playTags: TAGS[playType],
    playDescription: name,
    playStartTime: startAt,
    playEndTime: endAt,
    payAmount: toYuan(unit.price),
    playConfig: JSON.stringify({
      benefitId: id * 10,
      group: 'SHOP',
      preHeatingStartTime: announcedFor && startAt - announcedFor,
      limitPreHeat: isSoldBefore,
      ...(playType === 'GROUP_PURCHASING' && {isPasserbyGroup: campaign.isPasserbyGroup}),
      ...(playType === 'PRESELL' && {
        preSellPayTypeDict: campaign.preSellPayTypeDict,
        deliveryTimeTypeDict: 'RELATIVE_TIME',
        deliveryDay: campaign.deliveryDay,
        ...('deposit' in campaign && {
          preSellProductList: [{skuId: goods.sku.id, preSellDeposit: {value: toYuan(campaign.deposit)}}],
          balancePaymentStartTime: endAt,
          balancePaymentEndTime: endAt + 3 * DAY,
        }),
      }),
    }),
  }
}

const memberBenefit = (payAmount: number, now: number): HitPromotion => ({
  id: 899,
  playType: 'MEMBERBENEFITS',
  name: '会员价',
  playDescription: '付费会员专享价',
  payAmount,
  playStartTime: now - 30 * DAY,
  playEndTime: now + 30 * DAY,
})

const thresholdPromotion = (campaign: ThresholdCampaign): HitPromotion => ({
  id: campaign.id,
  playType: campaign.playType,
  name: campaign.name,
  playTags: campaign.playTags,
  playDescription: campaign.name,
  playStartTime: campaign.startAt,
  playEndTime: campaign.endAt,
  playConfig: JSON.stringify({group: campaign.groupType}),
})

/** What so much of it comes with. The shop chooses: the first that it has. */
function giftsOf(data: Data, {shop, ...goods}: Goods, amount: number, now: number) {
  const promotions: GiftPromotion[] = []
  const gifts: GiftStock[] = []
  for (const campaign of thresholdsOf({shop, ...goods}, now)) {
    if (campaign.playType !== CAMPAIGN_SUB_TYPE.freeGift) continue
    if (!('fee' in campaign.threshold) || amount < campaign.threshold.fee) continue
    const offered = Object.values(data.shopSkus).filter(
      ({skuId, shopItemId}) => campaign.giftSkuIds.includes(skuId) && data.shopItems[shopItemId].shopId === shop.id,
    )
    const gift = offered.find(({stock}) => stock >= campaign.pieces) ?? offered.at(0)
    if (!gift) continue
    gifts.push({shopSkuId: gift.id, promotionId: campaign.id, sendNumber: Math.min(gift.stock, campaign.pieces)})
    promotions.push({id: campaign.id, discount: {discountContents: [{discount: {gift: {giftSendModeDict: 'ALL'}}}]}})
  }
  return gifts.length ? {giftShopSkuStockSouringTOList: gifts, usablePromotions: promotions} : {}
}

function liveStatusOf({liveRooms}: Data, {id}: Product, now: number) {
  const rooms = Object.values(liveRooms).filter(({productIds}) => productIds.includes(id))
  const onAir = rooms.map((room) => liveRoom(room, now)).filter(({status}) => status === 'LIVING')
  return {living: onAir.length > 0, liveStreamingList: onAir.map(({outNo}) => ({outNo: String(outNo)}))}
}
