/**
 * Holds the codes for the groups, lines and promotions of a cart, and leads from a line's tag to
 * its product's.
 */
export const CART_GROUP_TYPE = {
  valid: 'VALID',
  invalid: 'INVALID',
  shop: 'SHOP',
  activity: 'CAMPAIGN',
  line: 'LINE',
} as const

export const CART_LINE_TAG = {
  gift: 'PREFERENTIAL_GIFT',
  exchange: 'PREFERENTIAL_EXCHANGE',
  normal: 'DEFAULT',
} as const

export const CART_PRODUCT_PROMO_TAG = {gift: 'GIFT', exchange: 'EXCHANGE'} as const

/**
 * CART_LINE_TAG.normal has no entry, so "DEFAULT" gives undefined, while "PREFERENTIAL_GIFT" gives
 * "GIFT".
 */
export const CART_PRODUCT_PROMO_TAG_MAP: Record<string, string | undefined> = {
  [CART_LINE_TAG.gift]: CART_PRODUCT_PROMO_TAG.gift,
  [CART_LINE_TAG.exchange]: CART_PRODUCT_PROMO_TAG.exchange,
}

export const CART_PROMOTION_LEVEL = {shop: 'SHOP', platform: 'PLATFORM'} as const
