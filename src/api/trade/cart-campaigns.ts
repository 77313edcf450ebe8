/** What lines of the cart earn together, such as a gift or a lower total. */
export interface CartCampaign {
  id: number
  playType?: string | null
  /** A few words: "满99减10". */
  playTags?: string | null
  playDescription?: string | null
  satisfied?: boolean
  display?: CampaignDisplay | null
  /** Ids of its cart lines. */
  lines?: number[] | null
  lastMatchedStep?: number | null
  groupType?: 'SHOP' | 'PLATFORM'
  /** "USER_CHOICE": the buyer picks the gifts. */
  giftSendType?: 'USER_CHOICE' | 'ALL' | null
  discountId?: number | null
  validContentId?: number | null
  /** Of a campaign that gives coupons back. */
  couponIsEnough?: boolean | null
}

/** From this a campaign's texts are made. `key` is an `ACTIVITY_KEY_TYPE`. */
export interface CampaignDisplay {
  key?: string | null
  details?: CampaignFigures | null
}

type Figure = number | string | null

/** The benefit is yuan, pieces or coupons, by the campaign's kind. */
export interface CampaignFigures {
  /** The threshold. */
  fee?: Figure
  quantity?: Figure
  /** What the buyer has earned, and what the next step gives. Before the first step that is the next. */
  discount?: Figure
  nextDiscount?: Figure
  /** The tenths of the price that are left to pay. */
  discountRatio?: Figure
  nextDiscountRatio?: Figure
  /** What is missing for the next step. */
  needFee?: Figure
  needQuantity?: Figure
  /** "CYCLE": each further threshold gives the benefit again. */
  useMode?: 'SINGLE' | 'CYCLE' | 'LADDER' | null
}

/** A campaign that a line may count for. */
export interface OptionalCampaign {
  id: number
  groupType?: string | null
  /** "MEMBERBENEFITS" is the members' price. */
  playType?: string | null
  playTags?: string | null
  playDescription?: string | null
  giftSendType?: string | null
}

/** For which campaigns a line is to count. A level that is not named stays as it is. With "no use" its choice is null. */
export interface CampaignChoice {
  id: number
  selectShopCampaign?: number | null
  selectPlatformCampaign?: number | null
  noUseShopCampaign?: true
  noUsePlatformCampaign?: true
}

/** A gift or an exchange purchase that is in the cart already. */
export interface GiftLineInfo {
  cartLineId: number
  skuId: number
  selectedQuantity: number
}

/** One that is put there. */
export interface NewCampaignLine {
  selectShopCampaign: number | string
  skuQty: number
  snapshotPrc: number
  shopSkuId: number
}
