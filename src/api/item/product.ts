import type {MemberCoupon} from '../coupon'
import {get, post} from '../endpoint'
import type {LiveStatus} from './search'

export interface SkuAttribute {
  attrKey: string
  attrVal: string
  image?: string | null
  showImage?: boolean | null
}

/** A pack or model of an item, as one shop sells it. */
export interface ShopSku {
  id: number
  skuId?: number
  skuName?: string | null
  image?: string | null
  /** "ENABLED" means that the SKU can be chosen. */
  skuStatusDict?: string | null
  skuStatus?: string | null
  attributes?: SkuAttribute[] | null
  salePrc?: number | null
  originalPrc?: number | null
  /** The quantity must be a multiple of this step. */
  adjustStep?: number | null
  unitName?: string | null
}

export interface AttributeGroup {
  /** "BASIC" or "COMMON". */
  group?: string
  otherAttributes?: {attrKey: string; attrVal: string; isDisplay?: boolean | null}[] | null
}

/** The part of an item that is the same in all shops. Times are in milliseconds. */
export interface ItemRecord {
  id: number
  merchantId?: number
  itemName?: string
  itemCode?: string | null
  advertise?: string | null
  manufacturer?: string | null
  categoryId?: number
  mainImage?: string | null
  mainImageAttachment?: {files?: {url: string}[] | null} | null
  videoUrl?: string | null
  /** The choices that lead to a SKU, such as size and taste, with their values in order. */
  skuAttributes?: {attrKey: string; attributes?: SkuAttribute[] | null}[] | null
  /** "COMMON", "VIRTUAL", "SERVICE" or "GIFT". */
  itemType?: string
  businessType?: string
  commerceType?: string
  /** When a service can be used: "TIME_RANGE", or "CUSTOM" for `serviceExpireDate` days after the purchase. */
  serviceTimeTypeDict?: string | null
  serviceExpireDate?: number | null
  serviceValidityStartAt?: number | null
  serviceValidityExpireAt?: number | null
  productOrigin?: string | null
  /** "BUYER" means that the buyer pays the import tax. */
  taxRateBearer?: string | null
  otherAttributes?: AttributeGroup[] | null
  medicineType?: string | null
  itemFootMarkType?: string | null
  itemFootMark?: string | null
  rxFlag?: boolean | null
  otcFlag?: boolean | null
  medicalInsurance?: boolean | null
  coldChain?: boolean | null
  isDtp?: boolean | null
  /** "COLD_CHAIN" goods must stay cold. */
  transportMethod?: string | null
}

export interface ItemShop {
  id: number
  shopName?: string
  shopType?: string
  shopBusinessType?: string
  /** "CROSS-BORDER" shops sell goods from abroad. */
  tradeType?: string
  merchantId?: number
  logo?: string | null
  shipType?: string[] | null
  isGeneralShop?: boolean | null
}

/** A variant of the goods that is sold as an item of its own. */
export interface SeriesItem {
  shopId: number
  shopItemId: number
  icon?: string | null
  alias?: string | null
  itemName?: string | null
}

interface DescriptionBlock {
  /** HTML. */
  detail?: string | null
}

export interface ShopItemStatic {
  /** The id of the shop's item, which other records call `shopItemId`. */
  id?: number
  statusDict?: string
  /** "CREATED" or "FROZEN". */
  itemStatus?: string
  varietyId?: number | null
  itemRenderTO?: ItemRecord | null
  shopRenderTO?: ItemShop | null
  shopSkuList?: ShopSku[] | null
  recommendGroupTO?: {recommendGroupDetailList?: (SeriesItem | null)[] | null} | null
  itemDetail?: {pcDetail?: DescriptionBlock[] | null; wapDetail?: DescriptionBlock[] | null} | null
  /** Pictures of the leaflet. */
  manual?: string[] | null
  carousel?: string[] | null
  /** A notice about the shop's licence to sell this item. */
  licenceScopeTips?: string | null
  isDistributionItem?: boolean | null
  distributionReward?: number | null
  employeeReward?: number | null
  distributionRewardType?: string | null
}

export interface StaticQuery {
  shopItemId?: number | undefined
  shopId?: number | undefined
  /** Live rooms name an item by this id in place of `shopItemId`. */
  itemId?: number | undefined
  /** The backend finds the shop that sells this variety. */
  varietyId?: number | string | undefined
  merchantId?: number | string | undefined
  shareSource?: string | undefined
  shareMerchantId?: number | string
  dId?: number | undefined
  duid?: number | undefined
  promotionCode?: string | undefined
  geoLocation?: {lon?: number | undefined; lat?: number | undefined}
}

/** A promotion in which the SKU takes part. Times are in milliseconds. */
export interface HitPromotion {
  id: number
  /** A `CAMPAIGN_SUB_TYPE`, "MEMBERBENEFITS" or "FULL_REBATE". */
  playType: string
  name?: string | null
  playTags?: string | null
  playDescription?: string | null
  playStartTime?: number
  playEndTime?: number
  /** The price of one piece in this promotion. */
  payAmount?: number | null
  /** The JSON text of a `PlayConfig`. */
  playConfig?: string | null
  /** True if a "FULL_REBATE" still has coupons to give. */
  couponIsEnough?: boolean | null
}

export interface PlayConfig {
  code?: string
  benefitId?: number
  /** "SHOP" or "PLATFORM". */
  group?: string
  /** The promotion is announced from this time on. */
  preHeatingStartTime?: number
  /**
   * True if the item is sold at its ordinary price until the promotion starts. Otherwise nobody can buy the item
   * before.
   */
  limitPreHeat?: boolean
  /** A `PRESALE_TYPE`. */
  preSellPayTypeDict?: string
  preSellProductList?: {skuId: number | string; preSellDeposit?: {value?: number} | null}[]
  /**
   * When a presale is delivered: "RELATIVE_TIME" is `deliveryDay` days after the payment, "ABSOLUTE_TIME" is
   * `deliveryTime`.
   */
  deliveryTimeTypeDict?: string
  deliveryDay?: number
  deliveryTime?: number
  balancePaymentStartTime?: number
  balancePaymentEndTime?: number
  /** True if strangers may join a "GROUP_PURCHASING". */
  isPasserbyGroup?: boolean
}

/** A gift that comes with the chosen quantity of a SKU. */
export interface GiftStock {
  shopSkuId: number
  /** The number of gifts. 0 means that none are left. */
  sendNumber?: number
  promotionId: number
}

export interface GiftPromotion {
  id: number
  discount?: {discountContents?: {discount?: {gift?: {giftSendModeDict?: string} | null} | null}[] | null} | null
}

interface PurchaseAvailability {
  /** "NOT_LIMITED" or "QUANTITY". Anything else means that the value counts steps of `adjustStep`. */
  initPurchaseType?: string | null
  initPurchaseValue?: number | null
  limitPurchaseType?: string | null
  limitPurchaseValue?: number | null
}

export interface ShopItemDynamic {
  id?: number
  /** The id of the SKU in all shops. `id` is that of this shop's SKU. */
  skuId?: number
  skuName?: string | null
  generalCode?: string | null
  /** The backend's clock: milliseconds, or "20261231235959" in China's time. */
  currentTime?: number | string
  salePrc?: number | null
  memberPrc?: number | null
  image?: string | null
  attributes?: SkuAttribute[] | null
  /** The number of pieces that can be bought. A missing number doesn't mean 0. */
  purchaseLimit?: number | null
  campaignPurchaseLimit?: number | null
  purchaseAvailabilityTO?: PurchaseAvailability | null
  hitPromotions?: HitPromotion[] | null
  usablePromotions?: GiftPromotion[] | null
  giftShopSkuStockSouringTOList?: GiftStock[] | null
  coupons?: MemberCoupon[] | null
  matchedBenefit?: {benefitCampaignLink?: {playType?: string | null} | null} | null
  // Only the points mall has the next three fields.
  pointPriceType?: string | null
  pointPrc?: number | null
  cashPrc?: number | null
  taxRateFee?: number | null
  /** True if the delivery is free. Otherwise it costs `shipAmt`. */
  isFree?: boolean | null
  shipAmt?: number | null
  inCoveredArea?: boolean | null
  itemRenderTO?: {distributeMode?: string[] | null; varietyId?: number | null} | null
  shopRenderTO?: {merchantId?: number} | null
  validMedicalInsuranceItem?: boolean | null
  shopItemLiveStatusTO?: (LiveStatus & {validMedicalInsuranceItem?: boolean | null}) | null
}

export interface DynamicQuery {
  shopSkuId: number
  geoLocation?: {lon?: number; lat?: number}
  provinceId?: number | string
  cityId?: number | string
  regionId?: number | string
  itemQuantity?: number
}

export const postApiItemShopItemStatic = post<ShopItemStatic | null, StaticQuery>('/api/item/shopItem/static')
export const postApiItemShopItemDynamic = post<ShopItemDynamic | null, DynamicQuery>('/api/item/shopItem/dynamic')

export interface CampaignGoods {
  shopSkuTO: {
    shopItemId: number
    shopId: number
    skuName?: string
    image?: string | null
    salePrc?: number
    originalPrc?: number | null
    availabilityQty?: number | null
  }
  promotionDiscountTO?: {payAmount?: number | null} | null
  medicineType?: string | null
}

/** `ids` are those of shop SKUs. */
export const postApiItemShopItemWithpmo = post<
  CampaignGoods[] | null,
  {ids: number[]; shopId?: number; channelCode?: string}
>('/api/item/shopItem/withpmo')

export interface QuantityLimit {
  /** "GREEN", "YELLOW", "RED", "NO_ADULT", or "LIMIT_REACHED" with a separator and a message behind it. */
  qualityLimitFlag?: string
}

/** Asks whether one person may buy this quantity of a medicine. */
export const postApiQueryQualityLimit = post<
  QuantityLimit | null,
  {generalCode?: string; shopMerchantId: number; number: number}
>('/api/trade/order/queryQualityLimit', {reads: 'certifiedPeople'})

/** A gift of a campaign, or goods that the campaign sells for less. */
export interface CampaignSkuOption {
  /** The id of the shop's SKU. */
  id: number
  skuId: number
  skuName?: string | null
  image?: string | null
  attributes?: Partial<SkuAttribute>[] | null
  salePrc?: number | null
  businessDiscountPrc?: number | null
  restQuantity?: number | null
  limitQty?: number | null
  joinLimit?: number | null
}

export interface CampaignSkuQuery {
  id: number | string
  benefitDiscountTO: {id: number | string; discount: {id?: number | string}}
  discountContentId?: number | string
  buyerId?: number
  lastMatchedStep?: number | string
  shopId?: number | string
}

export const postApiItemShopSkuEffectScope = post<
  {shopSkuRenderExtList?: CampaignSkuOption[] | null} | null,
  CampaignSkuQuery
>('/api/item/shopSku/effect-scope')

export interface SunCodeQuery {
  shopItemId: number
  shopId: number
  shareMerchantId?: number | string
  varietyId?: number | ''
  shareSource?: string
}

/** A page of the mini program. `activityParam` is the JSON text of its parameters. */
export interface PageCodeQuery {
  sharePath: string
  activityParam: string
  shareSource: string
}

export const getShareItemSunCode = get<{sunCodeUrl?: string} | null, SunCodeQuery | PageCodeQuery>(
  '/api/item/shopItem/sun-code',
)
