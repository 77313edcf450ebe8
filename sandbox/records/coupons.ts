import type {Fen} from '../money'

/** A kind of coupon. Each one that a user receives is an `OwnedCoupon`. */
export interface Coupon {
  id: number
  name: string
  notes: string
  /**
   * "SHOP" coupons lower one shop's order, "PLATFORM" coupons a whole checkout, "SKU" coupons the price of certain
   * goods.
   */
  group: 'SHOP' | 'PLATFORM' | 'SKU'
  /** Without this list, the coupon can be used in every shop. */
  shopIds?: number[]
  threshold: Fen
  /** `percent` is the part of the price that is left to pay. */
  benefit: {type: 'CASH'; amount: Fen} | {type: 'DISCOUNT'; percent: number} | {type: 'ITEM'; shopSkuId: number}
  /** Counted from the moment in which the user receives the coupon. */
  validDays: number
  stock: number
  /** Used and expired coupons count too. */
  limitPerUser: number
  /** Users get the coupon by typing this code. */
  code?: string
}

export interface CouponCampaign {
  id: number
  name: string
  /** Users need the link to the campaign's page, since no list shows the campaign. */
  isByLink?: boolean
  couponIds: number[]
  startAt: number
  endAt: number
}

export interface OwnedCoupon {
  id: number
  couponId: number
  /** "FREEZE" means that an unpaid order holds the coupon. Whether it has expired is not stored: see `endAt`. */
  status: 'NOTUSE' | 'FREEZE' | 'USE'
  startAt: number
  endAt: number
}
