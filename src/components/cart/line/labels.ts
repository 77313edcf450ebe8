import type {CartInvalidType, CartLine} from '@/api/trade/cart'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {CART_LINE_TAG} from '@/constants/cart'
import type {MessageId} from '@/locales/zh-cn'
import {getProductPromotionTag, getRewardTag} from '@/utils/product'

/**
 * Whether a campaign has added this line, as a gift or at a lower price. The buyer can't tick it or change its
 * quantity.
 */
export const isReward = ({sourceType}: CartLine) =>
  sourceType === CART_LINE_TAG.gift || sourceType === CART_LINE_TAG.exchange

/** The name for screen readers. It includes the pack, because the same product may appear in several packs. */
export const cartLineNameOf = ({item, sku}: CartLine) =>
  [item?.itemName, ...(sku?.attributes ?? []).map(({attrVal}) => attrVal)].filter(Boolean).join(' ')

export function getCartProductPromoTag({matchSkuCampaign, sourceType}: CartLine) {
  const {playType} = matchSkuCampaign ?? {}
  return playType === CAMPAIGN_SUB_TYPE.straightDown ? getProductPromotionTag(playType) : getRewardTag(sourceType)
}

const REASONS: Record<CartInvalidType, MessageId | undefined> = {
  NONE: undefined,
  SOLD_OUT: 'common.product.mark.soldOut',
  OFF_SHELF: 'trade.cart.table.invalidOffShelfTip',
  OUT_OF_RANGE: 'trade.cart.table.invalidOutRangeTip',
  CAMPAIGN_NOT_SATISFIED: 'trade.cart.table.invalidCampaignNotSatisfiedTip',
}

export const getInvalidTip = (reason?: CartInvalidType | null) => (reason ? REASONS[reason] : undefined)
