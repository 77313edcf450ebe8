import type {HitPromotion} from '@/api/item/product'

/** Why the SKU sheet was opened. This decides which buttons it has. */
export const SOURCE_TYPE_MAP = {
  ORIGIN: 'origin',
  BUY_NOW: 'buy-now',
  ADD_CART: 'add-cart',
  /** Joins a group picked from the list of open groups. */
  GROUP_PURCHASE_SELECTED: 'group-purchase-selected',
  /** Joins the group of an invitation link. */
  GROUP_PURCHASE_SHARED: 'group-purchase-shared',
  GROUP_PURCHASE_BUY: 'group-purchase-buy',
  /** Buys a group item alone, at its ordinary price. */
  BUY_NOW_ORIGIN: 'buy-now-origin',
} as const

export type PurchaseSource = (typeof SOURCE_TYPE_MAP)[keyof typeof SOURCE_TYPE_MAP]

export const ITEM_TYPE_MAP = {common: 'COMMON', virtual: 'VIRTUAL', service: 'SERVICE', gift: 'GIFT'} as const
/** A service can be used for some days after the purchase (`custom`), or between two dates. */
export const SERVICE_TIME_TYPE_MAP = {custom: 'CUSTOM', timeRange: 'TIME_RANGE'} as const

const SUBSIDY = '政府补贴'

export const isSubsidised = ({name, playTags}: Pick<HitPromotion, 'name' | 'playTags'>) =>
  name === SUBSIDY || playTags === SUBSIDY

export const PROMOTION_COLOUR = '#FF9600'
