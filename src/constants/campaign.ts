export const CAMPAIGN_SUB_TYPE = {
  presale: 'PRESELL',
  seckill: 'SECKILL',
  groupPurchasing: 'GROUP_PURCHASING',
  straightDown: 'STRAIGHT_DOWN', // A lower price without any condition.
  freeGift: 'FULL_GIFT',
  exchange: 'PROMOTION_EXCHANGE', // Another item at a special price.
  fullDeduction: 'FULL_DEDUCTION',
  fullOff: 'FULL_OFF',
  coupon: 'COUPON',
  fixedPrice: 'COMPOSE_FIXED_PRICE',
} as const

export type CampaignSubType = (typeof CAMPAIGN_SUB_TYPE)[keyof typeof CAMPAIGN_SUB_TYPE]

export const CAMPAIGN_SUB_TYPE_ARR: readonly string[] = Object.values(CAMPAIGN_SUB_TYPE)

/** The rule of a promotion, which decides its texts. */
export const ACTIVITY_KEY_TYPE = {
  deduction: 'deduction',
  percent: 'percent.discount',
  fixedPrice: 'fixed.price',
  composeFixedDiscount: 'compose.fixed.discount',
  composeFixedPrice: 'compose.fixed.price',
  freeGift: 'emit.free.gift',
  exchange: 'emit.exchange',
  fullRebate: 'full.rebate',
  fullNoPercent: 'full.no.percent',
  fullNoFixedPrice: 'full.no.fixedPrice',
  fullNoFixedDeduction: 'full.no.deduction',
} as const

/** What a press on a promotion opens: a coupon, or a search for goods that complete the promotion. */
export const ACTIVITY_STYLE_MAP = {COUPON: 'coupon', GATHER_ORDER: 'getherOrder'} as const

export const BENEFIT_TYPE = {card: 'SHOPPING_CARD', point: 'MEMBER_POINTS'} as const

export const BENEFIT_GROUP_TYPE = {sku: 'SKU', shop: 'SHOP', platform: 'PLATFORM'} as const

/** The benefit that the shopper has just changed at checkout. */
export const OPERATION_PROMOTION_TYPE = {coupon: 'coupon', card: 'card', point: 'point'} as const

export const GIFT_SEND_TYPE = {customerChoose: 'USER_CHOICE', systemChoose: 'ALL'} as const

export const PRESALE_TYPE = {deposit: 'DEPOSIT_PAYMENT', payAll: 'FULL_PAYMENT'} as const
