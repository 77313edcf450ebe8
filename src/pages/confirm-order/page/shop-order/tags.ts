import type {RenderedLine} from '@/api/trade/checkout'
import {CART_PRODUCT_PROMO_TAG} from '@/constants/cart'
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'
import {getProductPromotionTag, getProductPromotionTagBg} from '@/utils/product'

export interface PictureTag {
  text: MessageId
  colour: string
}

const rewards: Record<string, MessageId | undefined> = {
  [CART_PRODUCT_PROMO_TAG.gift]: 'common.giftItem.gift',
  [CART_PRODUCT_PROMO_TAG.exchange]: 'trade.preorder.table.exchangeTag',
}

export function rewardTag(type: string | null | undefined): PictureTag | null {
  const text = rewards[type ?? '']
  return text ? {text, colour: themes.$tagStraightDownBg} : null
}

export function tagOf({campaignSubType, promotionTag}: RenderedLine): PictureTag | null {
  const text = getProductPromotionTag(campaignSubType)
  return text ? {text, colour: getProductPromotionTagBg(campaignSubType)} : rewardTag(promotionTag)
}
