import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {DISTRIBUTE_MODE} from '@/constants/delivery'
import {ITEM_BUSINESS_TYPE_DICT, ITEM_COMMERCE_TYPE_DICT} from '@/constants/item'
import {SHOP_TYPE} from '@/constants/shop'
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'

/** A label in the corner of a product's picture. */
export interface PictureTag {
  text: MessageId
  colour: string
}

const PROMOTION_TAGS: Record<string, PictureTag | undefined> = {
  [CAMPAIGN_SUB_TYPE.seckill]: {text: 'trade.common.productPromoTag.seckill', colour: themes.$primaryDeep},
  [CAMPAIGN_SUB_TYPE.groupPurchasing]: {
    text: 'trade.common.productPromoTag.groupShopping',
    colour: themes.$groupPurchasing,
  },
  [CAMPAIGN_SUB_TYPE.straightDown]: {
    text: 'trade.common.productPromoTag.straightDown',
    colour: themes.$tagStraightDownBg,
  },
  [CAMPAIGN_SUB_TYPE.presale]: {text: 'trade.common.productPromoTag.presale', colour: themes.$tagPresell},
}

export const getProductPromotionTag = (campaign?: string | null) => PROMOTION_TAGS[campaign ?? '']

const GIFT_TAG: PictureTag = {text: 'common.giftItem.gift', colour: themes.$tagStraightDownBg}
const EXCHANGE_TAG: PictureTag = {text: 'common.exchangeItem.exchange', colour: themes.$tagStraightDownBg}

/** Checkouts and orders write these kinds without "PREFERENTIAL_", carts and after-sales with it. */
const REWARD_TAGS: Record<string, PictureTag | undefined> = {
  GIFT: GIFT_TAG,
  PREFERENTIAL_GIFT: GIFT_TAG,
  EXCHANGE: EXCHANGE_TAG,
  PREFERENTIAL_EXCHANGE: EXCHANGE_TAG,
}

/** Marks what a campaign gives away or sells for less. */
export const getRewardTag = (kind?: string | null) => REWARD_TAGS[kind ?? '']

const PROMISES = [DISTRIBUTE_MODE.COLD_CHAIN_SELF_RAPID, DISTRIBUTE_MODE.RAPID, DISTRIBUTE_MODE.CITY] as const

export type BestDelivery = (typeof PROMISES)[number] | 'B2C' | ''

/** The best delivery that a store or an item promises. Its label shows this one. */
export function getBestDelivery(modes: readonly string[] | null = [], shopType?: string | null): BestDelivery {
  if (!modes) return ''
  return PROMISES.find((mode) => modes.includes(mode)) ?? (shopType === SHOP_TYPE.b2c ? 'B2C' : '')
}

const CODES: (string | undefined)[] = [
  ITEM_BUSINESS_TYPE_DICT.service,
  ITEM_BUSINESS_TYPE_DICT.electronicGiftCard,
  ITEM_BUSINESS_TYPE_DICT.payingMember,
]

/** Services, gift cards and memberships arrive in the app. */
export const isDelivered = (businessType?: string | null) => !CODES.includes(businessType ?? '')

export const getCornerPicture = (itemFootMarkType?: string | null, itemFootMark?: string | null) =>
  (itemFootMarkType === 'CUSTOMIZE' && itemFootMark) || ''

export const isFromAbroad = (item?: {commerceType?: string | null} | null) =>
  item?.commerceType === ITEM_COMMERCE_TYPE_DICT.crossBonded || item?.commerceType === ITEM_COMMERCE_TYPE_DICT.crossPost

const VIRTUAL_ORDERS = [
  'on_olpay_none_ebook',
  'on_olpay_none_ebook_ios',
  'virtual_shopping_card',
  'on_olpay_none_course',
  'on_olpay_none_course_ios',
  'on_olpay_none_sunEducate',
]

/** Whether the order has nothing to deliver, such as an e-book or a course. */
export const isVirtualOrder = (businessCode?: string | null) => VIRTUAL_ORDERS.includes(businessCode ?? '')
