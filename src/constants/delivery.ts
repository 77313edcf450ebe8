/** The ways of delivery that a store or an item offers. */
export const DISTRIBUTE_MODE = {
  RAPID: 'RAPID',
  CITY: 'CITY',
  SELF: 'SELF',
  EXPRESS: 'EXPRESS',
  COLD_CHAIN_SELF_RAPID: 'COLD_CHAIN_SELF_RAPID',
} as const

/** The way of delivery that the shopper has chosen at checkout. */
export const ORDER_DELIVERY_METHOD = {
  online: 'SITE_SHIPPING',
  quickonline: 'SITE_QUICKSHIPPING',
  pickup: 'SITE_PICK_UP',
  city: 'CITY',
  rapid: 'RAPID',
  cold: 'COLD_CHAIN_SELF_RAPID',
} as const
