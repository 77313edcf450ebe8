export const TRADE_TYPE = {
  o2o: 'NORMAL_SALE_O2O',
  b2c: 'NORMAL_SALE_B2C',
  cbe: 'NORMAL_SALE_CBE', // from abroad
  b2b: 'NORMAL_SALE_B2B',
  purchase: 'NORMAL_PURCHASE',
  points: 'NORMAL_POINT_REDEEM',
} as const

export const ORDER_SOURCE = {pdp: 'PRODUCT_DETAIL_PAGE', cart: 'CART_NORMAL', live: 'LIVE_NORMAL'} as const

export const ORDER_LINE_BIZ_TYPE = {gift: 'GIFT', normal: 'NORMAL', exchange: 'EXCHANGE'} as const
export const TRADE_ORDER_LINE_BUSINESS_TYPE = ORDER_LINE_BIZ_TYPE

export const GROUP_PURCHASING_STATUS = {
  success: 'SUCCESS',
  expired: 'EXPIRED',
  ongoing: 'PROCESS',
  cancel: 'CANCEL',
} as const
