/*
 * Answers the item page in two parts. `staticItem` describes the item with its packs, texts and
 * store and is the same for each visitor, while `dynamicItem` works out prices, limits, gifts and
 * freight for one pack and one buyer at a given moment. Texts, promotions and pictures come from
 * the neighbouring views, and amounts are kept in fen until they are put into the answer.
 */
import {groupBy, uniqBy} from 'es-toolkit'
import type {ShopItemDynamic, ShopItemStatic} from '@/api/item/product'
import {isOverTheCounter, needsPrescription} from '@/utils/medicine'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Product, ShopItem} from '../records/goods'
import type {Position} from '../records/shops'
import type {Mall} from '../service'
import {isRunning} from '../trade/campaigns'
import {taxOn} from '../trade/cart'
import {delivers, deliveryWaysOf, freightOf} from '../trade/delivery'
import {defaultGoodsOf, goodsOf, isOnSale, type Goods} from '../trade/goods'
import {price} from '../trade/price'
import {rewardsOf} from '../trade/selling'
import {certificatesOf, descriptionOf, factsOf, leafletOf} from './description'
import {pictureOf} from './front-item'
import {imagesOf} from './images'
import {giftsOf, promotionsOf, singleCampaignOf} from './item-promotions'
import {liveRoom} from './live-room'
import {logoOf} from './shop'

/** The part of an item that doesn't depend on the buyer. */
export function staticItem(data: Data, shopItem: ShopItem): ShopItemStatic {
  // Disabled packs are included, and their status goes out with them in `shopSkuList`.
  const all = shopItem.shopSkuIds.map((id) => goodsOf(data, id))
  // Store and product are read from the first pack, as the packs of an item share them. An item
  // without packs would throw here.
  const [{shop, product}] = all
  // The first pack gives the main picture, the others the attachment. The order of `shopSkuIds`
  // therefore decides what people see first.
  const [mainImage, ...images] = all.map(pictureOf)
  // Packs repeat values, so pairs of key and value are reduced to one each before they are
  // grouped.
  const values = uniqBy(
    all.flatMap(({sku}) => sku.attributes),
    ({attrKey, attrVal}) => `${attrKey}:${attrVal}`,
  )
  // One row for each attribute: packs in red/large and red/small give a colour row with red and a
  // size row with large and small.
  const rows = Object.entries(groupBy(values, ({attrKey}) => attrKey))
  const {serviceTime} = product
  // The reward is worked out from the price of the first pack and stands for the whole item.
  const {reward, staffReward} = rewardsOf(all[0], all[0].shopSku.price)
  // A time range takes precedence over `serviceExpireDate` when the type of service time is
  // chosen. The reward fields are left out entirely if the reward is zero or missing.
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
      mainImageAttachment: imagesOf(images),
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
      rxFlag: needsPrescription(product.medicineType),
      otcFlag: isOverTheCounter(product.medicineType),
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
      // The app then looks for another store that has what is sold out here.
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
      employeeReward: toYuan(staffReward),
      distributionRewardType: 'CASH',
    }),
  }
}

/**
 * Series ids name products, not shop items, so each is looked up again in the store at hand.
 */
const seriesOf = (data: Data, {seriesIds = []}: Product, shopId: number) =>
  seriesIds.flatMap((id) => {
    const own = Object.values(data.shopItems).find((one) => one.productId === id && one.shopId === shopId)
    // Products of the series that this store doesn't carry are skipped, so the links stay within
    // the store.
    if (!own) return []
    const goods = defaultGoodsOf(data, own)
    return {shopId, shopItemId: own.id, icon: pictureOf(goods), itemName: goods.product.name}
  })

/**
 * `quantity` is the number chosen on the page. It affects amount, freight, tax and gifts, but not
 * the unit prices.
 */
interface Buyer {
  mall: Mall
  isPayingMember?: boolean
  position: Position
  quantity: number
}

/**
 * The mall may be switched to 'public' first, and the code below must use that local `mall`, not
 * `buyer.mall`. Otherwise goods without a price in points would be priced as if they had one.
 */
export function dynamicItem(data: Data, goods: Goods, buyer: Buyer, now: number): ShopItemDynamic {
  const {shop, product, shopItem, shopSku, sku} = goods
  const {isPayingMember, position, quantity} = buyer
  // People can look at goods in the points mall that have no price in points.
  const mall = buyer.mall === 'points' && !shopSku.pointPrice ? 'public' : buyer.mall
  // Prices a single piece with the membership given, not the buyer's own. That is how the member
  // price can be shown to people who aren't members.
  const unitFor = (isMember: boolean) =>
    price([{goods, quantity: 1}], {mall, isPayingMember: isMember}, now).lines[0].unit
  const unit = unitFor(false)
  const forMembers = unitFor(true)
  // The limit is the smaller of stock and allowed maximum, with Infinity standing in when there is
  // no maximum. A stock of 50 and a maximum of 5 give 5. Goods that aren't on sale get 0, whatever
  // their stock.
  const stock = isOnSale(goods) ? Math.min(shopSku.stock, shopItem.maxLimitQty ?? Infinity) : 0
  // Here the chosen quantity and the buyer's real membership count. Freight, gifts and tax build
  // on this amount, so it has to be worked out before them and stay in fen.
  const amount = price([{goods, quantity}], {mall, isPayingMember}, now).amount
  const shipAmt = freightOf(shop, amount)
  // Campaigns on a single pack belong to the public mall, which includes the goods switched to it
  // above.
  const single = mall === 'public' ? singleCampaignOf(goods, now) : undefined
  // An announced campaign already sets `campaignPurchaseLimit`, but `matchedBenefit` waits until
  // it runs. Goods without a way of delivery count as inside the covered area, because there is no
  // distance to check for them.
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
    hitPromotions: mall === 'public' ? promotionsOf(goods, isPayingMember, now) : [],
    ...giftsOf(data, goods, {amount, quantity}, now),
    matchedBenefit: single && isRunning(single, now) ? {benefitCampaignLink: {playType: single.playType}} : undefined,
    ...(unit.reason === 'points' && {
      pointPriceType: shopSku.pointPrice?.type,
      pointPrc: unit.points,
      cashPrc: toYuan(unit.price),
    }),
    taxRateFee: toYuan(taxOn(amount, goods)),
    isFree: shipAmt === 0,
    shipAmt: toYuan(shipAmt),
    inCoveredArea: !deliveryWaysOf(shop, product).length || delivers(shop, position),
    itemRenderTO: {distributeMode: deliveryWaysOf(shop, product), varietyId: product.id},
    shopRenderTO: {merchantId: shop.merchantId},
    validMedicalInsuranceItem: !!shopItem.medicalType,
    shopItemLiveStatusTO: liveStatusOf(data, product, now),
  }
}

function liveStatusOf({liveRooms}: Data, {id}: Product, now: number) {
  const rooms = Object.values(liveRooms).filter(({productIds}) => productIds.includes(id))
  // The status depends on the time, so it is taken from the `liveRoom` view for `now`. Rooms that
  // show the product but aren't on air are dropped.
  const onAir = rooms.map((room) => liveRoom(room, now)).filter(({status}) => status === 'LIVING')
  return {living: onAir.length > 0, liveStreamingList: onAir.map(({outNo}) => ({outNo: String(outNo)}))}
}
