import type {CartLine} from '@/api/trade/cart'
import {stepsWithin, toMultiple} from '@/components/common/quantity-stepper/quantity'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {roundQuantity} from '@/utils/number'

export const isWeighed = ({item}: CartLine) => item?.businessType === ITEM_BUSINESS_TYPE_DICT.weight

export const quantityOf = (line: CartLine) => (isWeighed(line) ? roundQuantity(line.skuQty) : line.skuQty)

/** Goods that are sold by weight count as one piece. */
export const piecesOf = (line: CartLine) => (isWeighed(line) ? 1 : line.skuQty)

export const stepOf = ({sku}: CartLine) => sku?.adjustStep || 1

/** The largest quantity that can be bought in whole steps. It is 0 if the limit is below one step. */
export const limitOf = (line: CartLine) =>
  line.maxLimitQty == null ? Infinity : stepsWithin(line.maxLimitQty, stepOf(line))

/** The quantity to send for what the buyer wants. With `undefined` nothing is sent, and the line stays as it is. */
export function quantityToAsk(wanted: number, line: CartLine) {
  const {minLimitQty: least} = line
  const limit = limitOf(line)
  if (!wanted || !limit) return undefined
  if (wanted < 0 || (least && wanted < least)) return least || 1
  if (wanted > limit) return limit
  const quantity = toMultiple(wanted, {step: stepOf(line)})
  return isWeighed(line) ? roundQuantity(quantity) : quantity
}
