import type {CartInvalidType, CartLine} from '@/api/trade/cart'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {CART_LINE_TAG} from '@/constants/cart'
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'

/** What a campaign gives away, or sells for less. Nobody ticks it, and its quantity is the campaign's. */
export const isReward = ({sourceType}: CartLine) =>
  sourceType === CART_LINE_TAG.gift || sourceType === CART_LINE_TAG.exchange

/** For screen readers: the next line may be the same product in another size. */
export const nameOf = ({item, sku}: CartLine) =>
  [item?.itemName, ...(sku?.attributes ?? []).map(({attrVal}) => attrVal)].filter(Boolean).join(' ')

const tag = (text: MessageId) => ({text, bgColor: themes.$tagStraightDownBg})

/** The word in the corner of a line's picture. */
export function getCartProductPromoTag({matchSkuCampaign, sourceType}: CartLine) {
  if (matchSkuCampaign?.playType === CAMPAIGN_SUB_TYPE.straightDown)
    return tag('trade.common.productPromoTag.straightDown')
  if (sourceType === CART_LINE_TAG.gift) return tag('common.giftItem.gift')
  return sourceType === CART_LINE_TAG.exchange ? tag('common.exchangeItem.exchange') : undefined
}

const REASONS: Record<CartInvalidType, MessageId | undefined> = {
  NONE: undefined,
  SOLD_OUT: 'common.product.mark.soldOut',
  OFF_SHELF: 'trade.cart.table.invalidOffShelfTip',
  OUT_OF_RANGE: 'trade.cart.table.invalidOutRangeTip',
  CAMPAIGN_NOT_SATISFIED: 'trade.cart.table.invalidCampaignNotSatisfiedTip',
}

/** Why a line can't be bought. */
export const getInvalidTip = (reason?: CartInvalidType | null) => (reason ? REASONS[reason] : undefined)
