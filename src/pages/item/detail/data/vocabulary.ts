import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {EnvConfig} from '@/constants/environments'
import type {MessageId} from '@/locales/zh-cn'
import type {SinglePromotionType} from './records'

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
/** Of a shop that sells from abroad. */
export const CROSS_BORDER = 'CROSS-BORDER'
/** For what a distributor earns. */
export const DISTRIBUTE_MODE_MAP = {
  shareLink: 'SHARE_LINK',
  customerBind: 'CUSTOMER_BIND',
  selfPurchase: 'SELF_PURCHASE',
} as const

const {presale, straightDown, seckill, groupPurchasing} = CAMPAIGN_SUB_TYPE

export const SINGLE_PROMOTION_TYPE: readonly string[] = [seckill, straightDown, groupPurchasing, presale]

interface PromotionWords {
  name: MessageId
  rules: MessageId
  /** The article with its rules. */
  article: keyof EnvConfig
}

export const PROMOTION_WORDS: Record<SinglePromotionType, PromotionWords> = {
  [presale]: {
    name: 'trade.itemDetail.pormotion.presellLabel',
    rules: 'trade.itemDetail.pormotionDesc.presellLabel',
    article: 'presellArticleId',
  },
  [straightDown]: {
    name: 'trade.itemDetail.pormotion.downLabel4',
    rules: 'trade.itemDetail.pormotionDesc.downLabel',
    article: 'straightDownArticleId',
  },
  [seckill]: {
    name: 'trade.itemDetail.pormotion.secLabel4',
    rules: 'trade.itemDetail.pormotionDesc.secLabel',
    article: 'secKillArticleId',
  },
  [groupPurchasing]: {
    name: 'trade.itemDetail.pormotion.groupLabel',
    rules: 'trade.itemDetail.pormotionDesc.groupLabel',
    article: 'groupPurchasingArticleId',
  },
}

/** Of the promotions' banner and buttons. */
export const PROMOTION_COLOUR = '#FF9600'

/** Where the SKU sheet leaves `{source, groupInfo}` as JSON, for the item of the series that replaces this one. */
export const ITEM_MODAL_SOURCE_KEY = '__itemModalSource'
