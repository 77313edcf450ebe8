/*
 * Holds the codes for trades, order lines and group purchases, and the texts for the tabs of the
 * order list and for packages. The tabs "all" and "history" both ask for ALL_ORDER and differ only
 * in `isArchived`, so a status alone doesn't identify a tab.
 */
import type {MessageId} from '@/locales/zh-cn'

export const TRADE_TYPE = {
  o2o: 'NORMAL_SALE_O2O',
  b2c: 'NORMAL_SALE_B2C',
  cbe: 'NORMAL_SALE_CBE', // Goods from abroad.
  b2b: 'NORMAL_SALE_B2B',
  purchase: 'NORMAL_PURCHASE',
  points: 'NORMAL_POINT_REDEEM',
} as const

export const ORDER_SOURCE = {pdp: 'PRODUCT_DETAIL_PAGE', cart: 'CART_NORMAL', live: 'LIVE_NORMAL'} as const

export const ORDER_LINE_BIZ_TYPE = {gift: 'GIFT', normal: 'NORMAL', exchange: 'EXCHANGE'} as const

/**
 * Compare with the values, since a key may differ from its code: `ongoing` is "PROCESS".
 */
export const GROUP_PURCHASING_STATUS = {
  success: 'SUCCESS',
  expired: 'EXPIRED',
  ongoing: 'PROCESS',
  cancel: 'CANCEL',
} as const

/** Links name a tab by its `key`. */
export const ORDER_TABS: readonly {key: string; title: MessageId; status: string; isArchived: boolean}[] = [
  {key: 'all', title: 'trade.itemDetail.all', status: 'ALL_ORDER', isArchived: false},
  {key: 'unpaid', title: 'common.helper.orderWaitPay', status: 'PENDING_PAY', isArchived: false},
  {key: 'unshipped', title: 'common.helper.orderWaitShip', status: 'UN_DELIVERY', isArchived: false},
  {key: 'unreceived', title: 'common.helper.orderToReceive', status: 'UN_RECEIVED', isArchived: false},
  {key: 'finished', title: 'common.helper.orderCompleted', status: 'COMPLETE', isArchived: false},
  {key: 'history', title: 'common.helper.orderHistory', status: 'ALL_ORDER', isArchived: true},
]

/**
 * Shares texts with the tabs: DELIVERED reads like "unreceived" and SIGNED like "finished". Any
 * other status than these three gives undefined.
 */
export const PKG_STATUS_MAP: Readonly<Record<string, MessageId | undefined>> = {
  DELIVERED: 'common.helper.orderToReceive',
  SIGNED: 'common.helper.orderCompleted',
  PICKED: 'common.helper.packagePicked',
}
