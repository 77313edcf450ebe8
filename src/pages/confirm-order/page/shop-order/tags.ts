import type {RenderedLine} from '@/api/trade/checkout'
import {CART_PRODUCT_PROMO_TAG} from '@/constants/cart'
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'
import {getProductPromotionTag} from '@/utils/product'
import type {PictureTag} from '@/utils/product'

const rewards: Record<string, MessageId | undefined> = {
  [CART_PRODUCT_PROMO_TAG.gift]: 'common.giftItem.gift',
  [CART_PRODUCT_PROMO_TAG.exchange]: 'trade.preorder.table.exchangeTag',
}

export function rewardTag(type: string | null | undefined): PictureTag | null {
  const text = rewards[type ?? '']
  return text ? {text, colour: themes.$tagStraightDownBg} : null
}

export const tagOf = ({campaignSubType, promotionTag}: RenderedLine) =>
  getProductPromotionTag(campaignSubType) ?? rewardTag(promotionTag)
