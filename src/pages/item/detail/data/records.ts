// The item's page works with two records: `ItemStaticData` is the item itself, `ItemDynamicData` is one of its SKUs
// with the current price and stock.
import type {MemberCoupon} from '@/api/coupon'
import type {
  GiftPromotion,
  GiftStock,
  ItemRecord,
  ItemShop,
  PlayConfig,
  SeriesItem,
  ShopItemDynamic,
  ShopItemStatic,
  ShopSku,
} from '@/api/item/product'
import type {CampaignSubType} from '@/constants/campaign'
import type {RegionAddress} from '@/utils/address'

export interface ItemInfo extends Omit<ItemRecord, 'id' | 'merchantId' | 'mainImageAttachment' | 'skuAttributes'> {
  shopItemId: number
  shopId: number
  shopName: string | undefined
  varietyId: number | null | undefined
  /** "ON_SHELF" or "OFF_SHELF". */
  status: string | undefined
  /** "CREATED" or "FROZEN". */
  itemStatus: string | undefined
  skuAttributes: NonNullable<ItemRecord['skuAttributes']>
}

type KeptAsAnswered =
  | 'licenceScopeTips'
  | 'isDistributionItem'
  | 'distributionReward'
  | 'distributionRewardType'
  | 'employeeReward'

export interface ItemStaticData extends Pick<ShopItemStatic, KeptAsAnswered> {
  itemInfo: ItemInfo
  site: Partial<ItemShop>
  isGeneralShop: boolean
  /** Sorted by price, the cheapest first. */
  shopSkuList: ShopSku[]
  /** The same goods in other forms, each of which is an item with its own page. */
  itemSeries: SeriesItem[]
  itemDetail: NonNullable<ShopItemStatic['itemDetail']>
  /** Further pictures beside the main one, the pages of the leaflet (`manual`), and certificates (`carousel`). */
  images: {url: string}[]
  manual: string[]
  carousel: string[]
}

/** A promotion with the fields of its configuration. Times are in milliseconds. */
export interface ItemPromotion extends PlayConfig {
  id: number
  code: string
  name?: string | null
  playTags?: string | null
  playDescription?: string | null
  startAt?: number
  expiredAt?: number
}

export interface ItemPromotionEntry {
  activity: ItemPromotion
  activityType: string
  activityPrice: number | null | undefined
}

export type SinglePromotionType = Extract<CampaignSubType, 'SECKILL' | 'STRAIGHT_DOWN' | 'GROUP_PURCHASING' | 'PRESELL'>

/**
 * The one promotion that decides the price. `startTimeRest` and `expiredRest` are milliseconds from the backend's
 * current time.
 */
export interface SinglePromotion {
  promotionType: SinglePromotionType
  activityTag: string
  activity: ItemPromotion
  activityPrice: number | null | undefined
  activityStock: number
  startTimeRest: number
  /** Undefined if the promotion has no end. */
  expiredRest: number | undefined
  isStart: boolean
  /** The time has come to show the promotion before it starts. */
  isAnnounced: boolean
  /** The item is sold at its ordinary price until the promotion starts. */
  limitPreHeat: boolean
  /** The part of a presale's price that is paid at once. */
  presellPay?: number | null | undefined
  hasSubsidy?: boolean
}

type Answered =
  | 'id'
  | 'skuName'
  | 'generalCode'
  | 'taxRateFee'
  | 'purchaseAvailabilityTO'
  | 'pointPriceType'
  | 'pointPrc'
  | 'cashPrc'

export interface ItemDynamicData extends Pick<ShopItemDynamic, Answered> {
  sku: ShopSku | undefined
  price: number | null | undefined
  inCoveredArea: boolean
  /** How many pieces the buyer can have. `Infinity` if the backend doesn't tell. */
  selectedSkuStock: number
  /** Undefined too if this buyer pays a lower members' price. */
  singlePromotion: SinglePromotion | undefined
  multiPromotions: ItemPromotionEntry[]
  coupons: MemberCoupon[]
  /** The price for paying members. */
  memberPrice: number | null | undefined
  /** This buyer pays the members' price, because no promotion is cheaper. */
  isPaidVip?: true
  vipPrice?: number
  deliveryFeeTemplate: {isFree: boolean | null | undefined; shipAmt: number | null | undefined}
  distributeMode: string[]
  merchantId: number | undefined
  shopItemLiveStatusTO: NonNullable<ShopItemDynamic['shopItemLiveStatusTO']>
  giftShopSkuStockSouringTOList?: (GiftStock & Partial<GiftPromotion>)[]
}

export interface ItemAddressInfo extends Partial<RegionAddress> {
  /** The id in the buyer's address book. */
  addressId?: number
  displayAddress?: string
  longitude?: number
  latitude?: number
  /** No place is known, so the item shows for the app's home town. */
  isDefault?: true
}
