import type {Fen} from '../money'

/** A kind of coupon. What a user holds of it is an `OwnedCoupon`. */
export interface Coupon {
  id: number
  name: string
  notes: string
  /** "SHOP" counts for one shop's order, "PLATFORM" for a whole checkout, "SKU" for certain goods. */
  group: 'SHOP' | 'PLATFORM' | 'SKU'
  /** Where it can be used, unless everywhere. */
  shopIds?: number[]
  /** What must be bought. */
  threshold: Fen
  /** `percent` is what is left to pay. */
  benefit: {type: 'CASH'; amount: Fen} | {type: 'DISCOUNT'; percent: number} | {type: 'ITEM'; shopSkuId: number}
  /** From the day of receipt. */
  validDays: number
  /** How many are left to give away. */
  stock: number
  /** Used and expired ones count too. */
  limitPerUser: number
  /** What a user types to get it. */
  code?: string
}

/** Gives its coupons to whoever asks for them while it runs. */
export interface CouponCampaign {
  id: number
  name: string
  /** Only who has the link to its page finds it. */
  isByLink?: boolean
  couponIds: number[]
  startAt: number
  endAt: number
}

export interface OwnedCoupon {
  id: number
  couponId: number
  /** "FREEZE": an unpaid order holds it. That it has expired is not stored: `endAt` tells. */
  status: 'NOTUSE' | 'FREEZE' | 'USE'
  startAt: number
  endAt: number
}
