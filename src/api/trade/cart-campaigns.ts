/** A campaign that rewards lines of the cart together, such as by a gift or a lower total. */
export interface CartCampaign {
  id: number
  playType?: string | null
  /** The campaign in a few words, such as "满99减10". */
  playTags?: string | null
  playDescription?: string | null
  satisfied?: boolean
  display?: CampaignDisplay | null
  lines?: number[] | null
  lastMatchedStep?: number | null
  groupType?: 'SHOP' | 'PLATFORM'
  giftSendType?: 'USER_CHOICE' | 'ALL' | null
  discountId?: number | null
  validContentId?: number | null
  couponIsEnough?: boolean | null
}

/** The facts from which a campaign's text is made. `key` is an `ACTIVITY_KEY_TYPE`. */
export interface CampaignDisplay {
  key?: string | null
  details?: CampaignFigures | null
}

export type Figure = number | null | undefined

/** Depending on the campaign, `discount` counts yuan, pieces or coupons. */
export interface CampaignFigures {
  /** The threshold as an amount. `quantity` is a threshold in pieces. */
  fee?: Figure
  quantity?: Figure
  /**
   * The benefit that the buyer has earned. `nextDiscount` is that of the next step, or of the first one if none is
   * reached.
   */
  discount?: Figure
  nextDiscount?: Figure
  /** The tenths of the price that are left to pay. */
  discountRatio?: Figure
  nextDiscountRatio?: Figure
  needFee?: Figure
  needQuantity?: Figure
  /** "CYCLE" gives the reward again for each further threshold. */
  useMode?: 'SINGLE' | 'CYCLE' | 'LADDER' | null
}

export interface OptionalCampaign {
  id: number
  groupType?: string | null
  /** "MEMBERBENEFITS" is the members' price. */
  playType?: string | null
  playTags?: string | null
  playDescription?: string | null
  giftSendType?: string | null
}

/**
 * The campaigns that the buyer chooses for a cart line. A missing choice stays as it is. A choice of null needs the
 * matching "no use" field.
 */
export interface CampaignChoice {
  id: number
  selectShopCampaign?: number | null
  selectPlatformCampaign?: number | null
  noUseShopCampaign?: true
  noUsePlatformCampaign?: true
}

export interface GiftLineInfo {
  cartLineId: number
  skuId: number
  selectedQuantity: number
}

export interface NewCampaignLine {
  selectShopCampaign: number | string
  skuQty: number
  snapshotPrc: number | undefined
  shopSkuId: number
}
