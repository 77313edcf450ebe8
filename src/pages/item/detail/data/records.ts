// An item as its page works with it: what stays as it is, and one of its SKUs as it can be bought at this moment.
import type {MemberCoupon} from '@/api/coupon'
import type {CommentRecord} from '@/api/item/comment'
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
import type {PagedResult} from '@/api/types'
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
  /** The cheapest first. */
  shopSkuList: ShopSku[]
  /** The same goods in other forms. */
  itemSeries: SeriesItem[]
  itemDetail: NonNullable<ShopItemStatic['itemDetail']>
  /** Pictures beside the main one, those of the leaflet, and further ones. */
  images: {url: string}[]
  manual: string[]
  carousel: string[]
  /** The first evaluation, and how many there are. */
  commentData: PagedResult<CommentRecord>
}

/** A promotion, with whatever its configuration adds. Times are in milliseconds. */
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
  activityPrice: number
}

export type SinglePromotionType = Extract<CampaignSubType, 'SECKILL' | 'STRAIGHT_DOWN' | 'GROUP_PURCHASING' | 'PRESELL'>

/** The one promotion that decides the price. Times are in milliseconds, from the backend's now. */
export interface SinglePromotion {
  promotionType: SinglePromotionType
  activityTag: string
  activity: ItemPromotion
  activityPrice: number
  activityStock: number
  startTimeRest: number
  expiredRest: number
  isStart: boolean
  /** It is shown before it starts; and that time has come. */
  isAnnounced: boolean
  /** Until it starts, the item is sold at its ordinary price. */
  limitPreHeat: boolean
  /** Only of a presale: what is paid now. */
  presellPay?: number | undefined
  /** Only of a straight reduction: the government pays for it. */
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
  | 'inCoveredArea'

export interface ItemDynamicData extends Pick<ShopItemDynamic, Answered> {
  /** Missing if the item has no such SKU. */
  sku: ShopSku | undefined
  price: number | null | undefined
  /** How many the buyer can have. */
  selectedSkuStock: number
  /** None also where a paying member gets it for less. */
  singlePromotion: SinglePromotion | undefined
  multiPromotions: ItemPromotionEntry[]
  coupons: MemberCoupon[]
  /** For paying members only. */
  existMemberPrice: boolean
  memberPrice: number | null | undefined
  /** This buyer pays the members' price, and no promotion is better. */
  isPaidVip?: true
  vipPrice?: number
  deliveryFeeTemplate: {isFree: boolean | null | undefined; shipAmt: number}
  /** How it can be delivered. */
  distributeMode: string[]
  merchantId: number | undefined
  shopItemLiveStatusTO: NonNullable<ShopItemDynamic['shopItemLiveStatusTO']>
  /** What a purchase comes with. */
  giftShopSkuStockSouringTOList?: (GiftStock & Partial<GiftPromotion>)[]
}

/** Where the item is delivered to. Any of it may be missing. */
export interface ItemAddressInfo extends Partial<RegionAddress> {
  /** Of the buyer's own addresses. */
  addressId?: number
  displayAddress?: string
  longitude?: number
  latitude?: number
}
