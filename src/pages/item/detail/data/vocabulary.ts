import type {HitPromotion} from '@/api/item/product'

/** Why the SKU sheet was opened, and so what its button does. */
export const SOURCE_TYPE_MAP = {
  ORIGIN: 'origin',
  BUY_NOW: 'buy-now',
  ADD_CART: 'add-cart',
  /** Joins a group that was picked from the open ones. */
  GROUP_PURCHASE_SELECTED: 'group-purchase-selected',
  /** Joins the group of the link that has led here. */
  GROUP_PURCHASE_SHARED: 'group-purchase-shared',
  /** Opens a new group. */
  GROUP_PURCHASE_BUY: 'group-purchase-buy',
  /** Buys alone what is sold to groups. */
  BUY_NOW_ORIGIN: 'buy-now-origin',
} as const

export type PurchaseSource = (typeof SOURCE_TYPE_MAP)[keyof typeof SOURCE_TYPE_MAP]

export const ITEM_TYPE_MAP = {common: 'COMMON', virtual: 'VIRTUAL', service: 'SERVICE', gift: 'GIFT'} as const
export const ITEM_STATUS_DICT = {created: 'CREATED', frozen: 'FROZEN'} as const
export const STATUS_DICT = {onShelf: 'ON_SHELF', offShelf: 'OFF_SHELF'} as const
/** When a service can be used. */
export const SERVICE_TIME_TYPE_MAP = {custom: 'CUSTOM', timeRange: 'TIME_RANGE'} as const
/** For what a distributor earns. */
export const DISTRIBUTE_MODE_MAP = {
  shareLink: 'SHARE_LINK',
  customerBind: 'CUSTOMER_BIND',
  selfPurchase: 'SELF_PURCHASE',
} as const

const SUBSIDY = '政府补贴'

/** The government pays for what a promotion takes off. */
export const isSubsidised = ({name, playTags}: Pick<HitPromotion, 'name' | 'playTags'>) =>
  name === SUBSIDY || playTags === SUBSIDY

/** Of the promotions' banner and buttons. */
export const PROMOTION_COLOUR = '#FF9600'

/** Where the SKU sheet leaves `{source, groupInfo}` as JSON, for the item of the series that replaces this one. */
export const ITEM_MODAL_SOURCE_KEY = '__itemModalSource'
