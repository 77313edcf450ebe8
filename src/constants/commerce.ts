// What the backend calls things: the keys are ours, the texts travel.

export const SHOP_TYPE = {o2o: 'O2O', b2c: 'B2C', bbc: 'BBC', pos: 'POS'} as const

export const TRADE_TYPE = {
  o2o: 'NORMAL_SALE_O2O',
  b2c: 'NORMAL_SALE_B2C',
  cbe: 'NORMAL_SALE_CBE', // from abroad
  b2b: 'NORMAL_SALE_B2B',
  purchase: 'NORMAL_PURCHASE',
} as const

export const ORDER_CHANNEL_B2C = 'B2C'

/** Where an order was made. */
export const TOUCH_POINT_TYPE = {pc: 'PC', h5: 'H5', wxmp: 'WX-APP', android: 'Android', ios: 'IOS'} as const

export const CHANNEL_TYPE = {
  h5: 'H5',
  wechat_applet: 'WECHAT_APPLET',
  alipay_applet: 'ALIPAY_APPLET',
  cloud_flash_applet: 'CLOUD_FLASH_PAYMENT_APPLET',
  app: 'APP',
} as const

export const DEVICE_TYPE = {h5: 'H5', ios: 'IOS', android: 'ANDROID', wechat: 'WECHAT'} as const

// Campaigns

export const CAMPAIGN_SUB_TYPE = {
  presale: 'PRESELL',
  seckill: 'SECKILL',
  groupPurchasing: 'GROUP_PURCHASING',
  straightDown: 'STRAIGHT_DOWN', // a lower price, nothing else to do
  freeGift: 'FULL_GIFT',
  exchange: 'PROMOTION_EXCHANGE', // another item at a special price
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

/** What a press on a promotion opens: a coupon, or the search for goods that complete it. */
export const ACTIVITY_STYLE_MAP = {COUPON: 'coupon', GETHER_ORDER: 'getherOrder'} as const

export const BENEFIT_TYPE = {card: 'SHOPPING_CARD', point: 'MEMBER_POINTS'} as const
export const BENEFIT_GROUP_TYPE = {sku: 'SKU', shop: 'SHOP', platform: 'PLATFORM'} as const

/** The benefit that the shopper has just changed at checkout. */
export const OPERATION_PROMOTION_TYPE = {coupon: 'coupon', card: 'card', point: 'point'} as const

/** Who picks the gifts. */
export const GIFT_SEND_TYPE = {customerChoose: 'USER_CHOICE', systemChoose: 'ALL'} as const

export const PRESALE_TYPE = {deposit: 'DEPOSIT_PAYMENT', payAll: 'FULL_PAYMENT'} as const

// Cart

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

/** From a cart line's `sourceType` to the tag of its product. */
export const CART_PRODUCT_PROMO_TAG_MAP: Record<string, string | undefined> = {
  [CART_LINE_TAG.gift]: CART_PRODUCT_PROMO_TAG.gift,
  [CART_LINE_TAG.exchange]: CART_PRODUCT_PROMO_TAG.exchange,
}

export const CART_PROMOTION_LEVEL = {shop: 'SHOP', platform: 'PLATFORM'} as const

export const ORDER_SOURCE = {pdp: 'PRODUCT_DETAIL_PAGE', cart: 'CART_NORMAL', live: 'LIVE_NORMAL'} as const

// Items and order lines

export const ITEM_BUSINESS_TYPE_DICT = {
  normal: 'NORMAL',
  weight: 'WEIGH', // sold by weight
  actualGiftCard: 'ACTUAL_GIFT_CARD',
  electronicGiftCard: 'ELECTRONIC_GIFT_CARD',
  payingMember: 'PAYING_MEMBER',
  service: 'SERVICE',
} as const

export const ITEM_COMMERCE_TYPE_DICT = {
  normal: 'GENERAL_COMMERCE',
  crossBonded: 'CROSS_BORDER_COMMERCE_BONDED',
  crossPost: 'CROSS_BORDER_COMMERCE_POST',
} as const

export const MEDICINE_TYPE = {
  nonDrug: '1',
  aOTC: '2',
  bOTC: '3',
  monorailPrescripitionDrugs: '4',
  dualTrackPrescripitionDrugs: '5',
  chineseMedicines: '6',
} as const

export const ORDER_LINE_BIZ_TYPE = {gift: 'GIFT', normal: 'NORMAL', exchange: 'EXCHANGE'} as const

// Delivery

/** What a store or an item offers. */
export const DISTRIBUTE_MODE = {
  RAPID: 'RAPID',
  CITY: 'CITY',
  SELF: 'SELF',
  EXPRESS: 'EXPRESS',
  COLD_CHAIN_SELF_RAPID: 'COLD_CHAIN_SELF_RAPID',
} as const

/** What the shopper chose at checkout. */
export const ORDER_DELIVERY_METHOD = {
  online: 'SITE_SHIPPING',
  quickonline: 'SITE_QUICKSHIPPING',
  pickup: 'SITE_PICK_UP',
  city: 'CITY',
  rapid: 'RAPID',
  cold: 'COLD_CHAIN_SELF_RAPID',
} as const

// Invoices

export const INVOICE_KIND = {electronic: 'GENERAL', vat: 'PROFESSION'} as const
export const INVOICE_TYPE = {person: 'PERSONAL', company: 'COMPANY', enterprise: 3} as const

// People and what they write

export const USER_TYPE_DICT = {
  ADMIN: 'ADMIN',
  SELLER: 'SELLER',
  STORE: 'STORE',
  PRESS: 'PRESS',
  BUYER: 'BUYER',
} as const

export const CONTENT_OP_TYPE = {
  thumbUp: 'LIKE',
  collect: 'FAVORITES',
  focus: 'CONCERN',
  comment: 'COMMENT',
  look: 'LOOK',
} as const

export const CONTENT_TARGET_TYPE = {
  article: 'ARTICLE',
  articleComment: 'ARTICLE_COMMENT',
  ugcArticle: 'UGC_ARTICLE',
  ugcArticleComment: 'UGC_ARTICLE_COMMENT',
  bbsArticle: 'BBS_ARTICLE',
  bbsArticleComment: 'BBS_ARTICLE_COMMENT',
  orderLine: 'ORDER_LINE',
  orderLineComment: 'ORDER_LINE_COMMENT',
  shop: 'SHOP',
  item: 'ITEM',
  orderLineSku: 'ORDER_LINE_SKU',
} as const

export const PERSONAL_OP_TYPE_MAP = {
  LIKE: 'LIKE',
  CONCERN: 'CONCERN',
  COMMENT: 'COMMENT',
  FAVORITE: 'FAVORITES',
  HISTORY: 'LOOK',
} as const

export const MESSAGE_BUSINESS_TYPE = {comment: 'COMMENT', like: 'LIKE', official: 'OFFICIAL'} as const

// Distributors and members

export const DISTRIBUTION_REWARD = {cash: 'CASH', coupon: 'COUPON', integral: 'POINTS'} as const

/** What the application form may ask for. */
export const DISTRIBUTOR_INFO = {name: 'REAL_NAME', sex: 'GENDER', identity: 'ID_NUMBER'} as const

export const UP_CONDITION_TYPE = {
  maxAmount: 'MAX_AMOUNT',
  tradeTimes: 'TRADE_TIMES',
  sumAmount: 'SUM_AMOUNT',
  sumExperience: 'SUM_EXPERIENCE',
} as const

/** For conditions of the next level that carry no name of their own. */
export const UP_CONDITION_TYPE_DICT: Record<string, string | undefined> = {
  MAX_AMOUNT: '单笔最高消费金额',
  TRADE_TIMES: '消费金额',
  SUM_AMOUNT: '累计消费金额',
  SUM_EXPERIENCE: '成长值',
}

export const CONDITION_DISPLAY_TYPE = {single: 'SINGLE', multi: 'MULTI'} as const

/** Nothing is missing to the next level. */
export const NO_DIFF = 'NO_DIFF'
