import type {MemberCoupon} from '../coupon'
import {get, post} from '../endpoint'
import type {LiveStatus} from './search'

export interface SkuAttribute {
  attrKey: string
  attrVal: string
  /** Beside the value, if `showImage` says so. */
  image?: string | null
  showImage?: boolean | null
}

/** One pack or model, in one shop. */
export interface ShopSku {
  id: number
  skuId?: number
  skuName?: string | null
  image?: string | null
  /** "ENABLED" if it can be chosen. */
  skuStatusDict?: string | null
  skuStatus?: string | null
  attributes?: SkuAttribute[] | null
  salePrc?: number | null
  originalPrc?: number | null
  /** Quantities are multiples of it. */
  adjustStep?: number | null
  unitName?: string | null
}

/** Facts about an item, such as its maker. */
export interface AttributeGroup {
  /** "BASIC" or "COMMON". */
  group?: string
  otherAttributes?: {attrKey: string; attrVal: string; isDisplay?: boolean | null}[] | null
}

/** What is the same for an item in all shops. Times are in milliseconds. */
export interface ItemRecord {
  id: number
  merchantId?: number
  itemName?: string
  itemCode?: string | null
  /** One line below the name. */
  advertise?: string | null
  manufacturer?: string | null
  categoryId?: number
  mainImage?: string | null
  mainImageAttachment?: {files?: {url: string}[] | null} | null
  videoUrl?: string | null
  /** The rows of a choice, each with its values in their order. */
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
  /** "BUYER" pays the import tax. */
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
  /** "COLD_CHAIN" */
  transportMethod?: string | null
}

/** The shop, as its items tell it. */
export interface ItemShop {
  id: number
  shopName?: string
  shopType?: string
  shopBusinessType?: string
  /** "CROSS-BORDER": its goods come from abroad. */
  tradeType?: string
  merchantId?: number
  logo?: string | null
  shipType?: string[] | null
  isGeneralShop?: boolean | null
}

/** The same goods in another form, which are an item of their own. */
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

/** An item in one shop, with all that doesn't depend on the buyer. */
export interface ShopItemStatic {
  /** Of the shop's item. */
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
  /** Pictures of the leaflet, and further ones. */
  manual?: string[] | null
  carousel?: string[] | null
  /** What the shop's licence says of selling it. */
  licenceScopeTips?: string | null
  /** Who leads a buyer here earns something. */
  isDistributionItem?: boolean | null
  distributionReward?: number | null
  employeeReward?: number | null
  distributionRewardType?: string | null
}

export interface StaticQuery {
  shopItemId?: number | undefined
  shopId?: number | undefined
  /** In place of the shop's item: what a live room shows. */
  itemId?: number | undefined
  /** The backend finds who sells it. */
  varietyId?: number | string | undefined
  merchantId?: number | string | undefined
  shareSource?: string | undefined
  shareMerchantId?: number | string
  dId?: number | undefined
  duid?: number | undefined
  promotionCode?: string | undefined
  geoLocation?: {lon?: number | undefined; lat?: number | undefined}
}

/** A promotion that the SKU takes part in. Times are in milliseconds. */
export interface HitPromotion {
  id: number
  /** A `CAMPAIGN_SUB_TYPE`, "MEMBERBENEFITS" or "FULL_REBATE". */
  playType: string
  name?: string | null
  playTags?: string | null
  playDescription?: string | null
  playStartTime?: number
  playEndTime?: number
  /** What one piece costs in it. */
  payAmount?: number | null
  /** JSON of a `PlayConfig`. */
  playConfig?: string | null
  /** Of a "FULL_REBATE": there are coupons left. */
  couponIsEnough?: boolean | null
}

/** What only some kinds of promotion have. */
export interface PlayConfig {
  code?: string
  benefitId?: number
  /** Whose promotion it is: "SHOP" or "PLATFORM". */
  group?: string
  /** From then on it is announced. */
  preHeatingStartTime?: number
  /** Until it starts, the item is sold at its ordinary price. */
  limitPreHeat?: boolean
  /** A `PRESALE_TYPE`. */
  preSellPayTypeDict?: string
  preSellProductList?: {skuId: number | string; preSellDeposit?: {value?: number} | null}[]
  /** "RELATIVE_TIME" for `deliveryDay` days after the payment, "ABSOLUTE_TIME" for `deliveryTime`. */
  deliveryTimeTypeDict?: string
  deliveryDay?: number
  deliveryTime?: number
  balancePaymentStartTime?: number
  balancePaymentEndTime?: number
  /** Of a "GROUP_PURCHASING": strangers may join. */
  isPasserbyGroup?: boolean
}

/** What a purchase of so many comes with. */
export interface GiftStock {
  shopSkuId: number
  /** 0: there are none left. */
  sendNumber?: number
  promotionId: number
}

/** A promotion with its gifts. */
export interface GiftPromotion {
  id: number
  discount?: {discountContents?: {discount?: {gift?: {giftSendModeDict?: string} | null} | null}[] | null} | null
}

/** How much may be bought of a SKU, and with how much a choice begins. */
interface PurchaseAvailability {
  /** "NOT_LIMITED", "QUANTITY", or anything else for so many steps. */
  initPurchaseType?: string | null
  initPurchaseValue?: number | null
  limitPurchaseType?: string | null
  limitPurchaseValue?: number | null
}

/** One SKU as it stands for a buyer at this moment. */
export interface ShopItemDynamic {
  id?: number
  /** Of the product, not of the shop. */
  skuId?: number
  skuName?: string | null
  generalCode?: string | null
  /** The backend's clock: milliseconds, or "20261231235959" in local time. */
  currentTime?: number | string
  salePrc?: number | null
  memberPrc?: number | null
  image?: string | null
  attributes?: SkuAttribute[] | null
  /** How many may be bought: 0 or nothing is none. */
  purchaseLimit?: number | null
  /** The same at the promotion's price. */
  campaignPurchaseLimit?: number | null
  purchaseAvailabilityTO?: PurchaseAvailability | null
  hitPromotions?: HitPromotion[] | null
  usablePromotions?: GiftPromotion[] | null
  giftShopSkuStockSouringTOList?: GiftStock[] | null
  coupons?: MemberCoupon[] | null
  matchedBenefit?: {benefitCampaignLink?: {playType?: string | null} | null} | null
  // In the points mall
  pointPriceType?: string | null
  pointPrc?: number | null
  cashPrc?: number | null
  /** The import tax, as it is expected. */
  taxRateFee?: number | null
  /** The delivery fee. */
  isFree?: boolean | null
  shipAmt?: number | null
  /** The shop delivers to the buyer's place. */
  inCoveredArea?: boolean | null
  itemRenderTO?: {distributeMode?: string[] | null; varietyId?: number | null} | null
  shopRenderTO?: {merchantId?: number} | null
  /** The medical insurance pays for it. */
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

/** A pack in one shop, with what it costs in its campaign. */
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

/** How much of a medicine one person may buy. */
export const postApiQueryQualityLimit = post<
  QuantityLimit | null,
  {generalCode?: string; shopMerchantId: number; number: number}
>('/api/trade/order/queryQualityLimit')

/** What a campaign gives away, or sells for less. */
export interface CampaignSkuOption {
  /** Of the shop's SKU. */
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

/** A page of the mini program, and as JSON what it is opened with. */
export interface PageCodeQuery {
  sharePath: string
  activityParam: string
  shareSource: string
}

/** The picture of a code that opens the item, or the page. */
export const getShareItemSunCode = get<{sunCodeUrl?: string} | null, SunCodeQuery | PageCodeQuery>(
  '/api/item/shopItem/sun-code',
)
