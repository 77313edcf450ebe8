import type {TradeOrderLine} from '@/api/trade/order'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {ORDER_LINE_BIZ_TYPE} from '@/constants/order'
import {SHOP_TYPE} from '@/constants/shop'
import {roundQuantity} from '@/utils/number'

/** Whether the line came with other goods, as a gift or at a lower price. */
export const isReward = ({businessType}: TradeOrderLine) =>
  businessType === ORDER_LINE_BIZ_TYPE.gift || businessType === ORDER_LINE_BIZ_TYPE.exchange

/** Whether some of the line's goods can still be claimed. The goods of a bundle have lines of their own. */
export const hasGoodsLeft = ({canReverseQty, canCancelQty, groupType}: TradeOrderLine) =>
  (Number(canReverseQty) > 0 || Number(canCancelQty) > 0) && groupType !== 'GROUP_MAIN'

/** Groups the lines by frame. Rewards that follow each other share a frame, and every other line stands alone. */
export function groupRewards(lines: readonly TradeOrderLine[]) {
  const groups: [TradeOrderLine, ...TradeOrderLine[]][] = []
  for (const line of lines) {
    const last = groups.at(-1)
    if (last && isReward(line) && isReward(last[0])) last.push(line)
    else groups.push([line])
  }
  return groups
}

export const orderLineNameOf = ({shopSku}: TradeOrderLine) =>
  `${shopSku?.skuName ?? ''}${shopSku?.shopItem?.specification || shopSku?.specification || ''}`

export const packOf = ({shopSku}: Pick<TradeOrderLine, 'shopSku'>) =>
  shopSku?.attributes?.map(({attrVal}) => attrVal).join(' ; ')

type Bought = Pick<TradeOrderLine, 'shopSku' | 'tradeQty'>

const isWeighed = ({shopSku}: Bought) => shopSku?.businessType === ITEM_BUSINESS_TYPE_DICT.weight
const weightOf = ({shopSku}: Bought, quantity: number) => `${roundQuantity(quantity)}${shopSku?.marketingUnit ?? ''}`

/** The quantity as a text, such as "x2", or "1.235kg" for goods sold by weight. */
export const quantityOf = (line: Bought) =>
  isWeighed(line) && line.tradeQty != null ? weightOf(line, line.tradeQty) : `x${line.tradeQty ?? '-'}`

/** The weight that the store has delivered, if it is less than ordered. */
export function shortDeliveryOf(line: TradeOrderLine) {
  const {deliveredQty, tradeQty, shopType} = line
  const isShort = !!deliveredQty && deliveredQty > 0 && deliveredQty < (tradeQty ?? 0)
  return isShort && shopType === SHOP_TYPE.o2o && isWeighed(line) ? weightOf(line, deliveredQty) : null
}
