import type {CartLine, LineCounts} from '@/api/trade/cart'
import {CART_LINE_TAG} from '@/constants/cart'
import {isInsured} from '@/utils/medicine'
import type {CartGoods} from './types'

/** How the box of a group or a shop looks: it stands for the lines below it that can be ticked. */
export function getCheckboxProps({totalLineCnt = 0, disableLineCnt = 0, selectedLineCnt = 0}: LineCounts = {}) {
  const enabled = totalLineCnt - disableLineCnt
  return {checked: enabled > 0 && enabled === selectedLineCnt, disabled: enabled <= 0}
}

/** Whose box was pressed: a line's, a shop's, or the one for all. */
export type TickTarget = {lineId: number} | {shopId: number} | 'all'

/** The valid lines that the box stands for. Gifts and lines that can't be ticked are among them. */
export function linesOf(lines: readonly CartGoods[], target: TickTarget) {
  if (target === 'all') return lines
  if ('lineId' in target) return lines.filter(({id}) => id === target.lineId)
  return lines.filter(({cartShop}) => cartShop?.id === target.shopId)
}

/**
 * What a tick asks for. With goods that the medical insurance pays for, an order must come from one store. If it would
 * not, `others` are the lines to untick for that: those of all stores but the one that was pressed last.
 */
export function tick(lines: readonly CartGoods[], target: TickTarget, isSelected: boolean) {
  const targets = linesOf(lines, target)
  const selected = lines.filter((line) => (targets.includes(line) ? isSelected : line.isSelected))
  const shops = new Set(selected.map(({cartShop}) => cartShop?.name)) // two of the same name count as one
  const isSplit = shops.size > 1 && selected.some(isInsured)
  const shopId = targets.at(-1)?.cartShop?.id
  return {
    changes: targets.map(({id}) => ({id, isSelected})),
    others: isSplit
      ? selected.filter(({cartShop}) => cartShop?.id !== shopId).map(({id}) => ({id, isSelected: false}))
      : undefined,
  }
}

/** Gifts come and go with their campaign: nobody deletes or moves them. */
export const isGift = ({cartLineSourceDict}: CartLine) => cartLineSourceDict === CART_LINE_TAG.gift
