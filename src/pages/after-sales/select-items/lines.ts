import type {TradeOrderLine} from '@/api/trade/order'
import {claimedOf} from '@/components/after-sales/line'
import {ORDER_LINE_BIZ_TYPE} from '@/constants/order'
import type {MessageId} from '@/locales/zh-cn'

/** A heading of a bundle has its goods in lines of their own. */
export const hasGoodsLeft = ({canReverseQty, canCancelQty, groupType}: TradeOrderLine) =>
  (Number(canReverseQty) > 0 || Number(canCancelQty) > 0) && groupType !== 'GROUP_MAIN'

export const canBeClaimed = (line: TradeOrderLine, type: string) =>
  hasGoodsLeft(line) && (line.availableReverseTypes?.includes(type) ?? true)

const TAGS: Partial<Record<string, MessageId>> = {
  [ORDER_LINE_BIZ_TYPE.gift]: 'common.giftItem.gift',
  [ORDER_LINE_BIZ_TYPE.exchange]: 'common.exchangeItem.exchange',
}

export function describeLine(line: TradeOrderLine, type: string) {
  const {businessType, priceInfo, shopSku, canCancelQty, canReverseQty} = line
  const quantity = type === 'SALE_CANCEL_BEFORE_SHIP' ? canCancelQty : canReverseQty
  return {
    price: businessType === ORDER_LINE_BIZ_TYPE.gift ? 0 : priceInfo?.displayUnitAmt,
    quantity: claimedOf(shopSku, quantity),
    tag: TAGS[businessType ?? ''],
  }
}
