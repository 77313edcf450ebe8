/*
 * Decides which lines of an order can be claimed, and what price, quantity and tag they show.
 */
import type {TradeOrderLine} from '@/api/trade/order'
import {claimedOf} from '@/components/after-sales/line'
import {hasGoodsLeft} from '@/components/order/line/facts'
import {ORDER_LINE_BIZ_TYPE} from '@/constants/order'
import {getRewardTag} from '@/utils/product'

/** Without a type, the backend chooses it for the lines that the buyer ticks. */
export const canBeClaimed = (line: TradeOrderLine, type: string) =>
  hasGoodsLeft(line) && (!type || (line.availableReverseTypes?.includes(type) ?? true))

export function describeLine(line: TradeOrderLine, type: string) {
  const {businessType, priceInfo, shopSku, canCancelQty, canReverseQty} = line
  // Without a type, a line with nothing to send back counts as unsent: with a canCancelQty of 1
  // and no canReverseQty, the 1 is shown.
  const isUnsent = type ? type === 'SALE_CANCEL_BEFORE_SHIP' : !canReverseQty
  return {
    price: businessType === ORDER_LINE_BIZ_TYPE.gift ? 0 : priceInfo?.displayUnitAmt,
    quantity: claimedOf(shopSku, isUnsent ? canCancelQty : canReverseQty),
    tag: getRewardTag(businessType),
  }
}
