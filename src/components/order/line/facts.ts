import type {TradeOrderLine} from '@/api/trade/order'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {ORDER_LINE_BIZ_TYPE} from '@/constants/order'
import {SHOP_TYPE} from '@/constants/shop'
import {roundQuantity} from '@/utils/number'

/** It came with other goods, as a gift or for less. */
export const isReward = ({businessType}: TradeOrderLine) =>
  businessType === ORDER_LINE_BIZ_TYPE.gift || businessType === ORDER_LINE_BIZ_TYPE.exchange

/** Lines in the frames in which they show: rewards that follow each other share one, all others stand alone. */
export function groupRewards(lines: readonly TradeOrderLine[]) {
  const groups: [TradeOrderLine, ...TradeOrderLine[]][] = []
  for (const line of lines) {
    const last = groups.at(-1)
    if (last && isReward(line) && isReward(last[0])) last.push(line)
    else groups.push([line])
  }
  return groups
}

export const nameOf = ({shopSku}: TradeOrderLine) =>
  `${shopSku?.skuName ?? ''}${shopSku?.shopItem?.specification || shopSku?.specification || ''}`

/** Which one of an item's packs it is. */
export const packOf = ({shopSku}: Pick<TradeOrderLine, 'shopSku'>) =>
  shopSku?.attributes?.map(({attrVal}) => attrVal).join(' ; ')

type Bought = Pick<TradeOrderLine, 'shopSku' | 'tradeQty'>

const isWeighed = ({shopSku}: Bought) => shopSku?.businessType === ITEM_BUSINESS_TYPE_DICT.weight
const weigh = ({shopSku}: Bought, quantity: number) => `${roundQuantity(quantity)}${shopSku?.marketingUnit ?? ''}`

/** "x2", or "1.235kg". */
export const quantityOf = (line: Bought) =>
  isWeighed(line) ? weigh(line, line.tradeQty ?? 0) : `x${line.tradeQty ?? 0}`

/** What a store has weighed out, if that is less than was ordered. */
export function shortDeliveryOf(line: TradeOrderLine) {
  const {deliveredQty, tradeQty, shopType} = line
  const isShort = !!deliveredQty && deliveredQty > 0 && deliveredQty < (tradeQty ?? 0)
  return isShort && shopType === SHOP_TYPE.o2o && isWeighed(line) ? weigh(line, deliveredQty) : null
}
