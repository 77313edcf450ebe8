import type {CartLine, LineCounts} from '@/api/trade/cart'
import {isInsured} from '@/utils/medicine'
import {isReward} from './line/labels'
import type {CartGoods} from './types'

/** The state of a checkbox for several lines. Lines that can't be ticked are ignored. */
export function getCheckboxProps({totalLineCnt = 0, disableLineCnt = 0, selectedLineCnt = 0}: LineCounts = {}) {
  const enabled = totalLineCnt - disableLineCnt
  return {checked: enabled > 0 && enabled === selectedLineCnt, disabled: enabled <= 0}
}

/** Counts the lines that can be ticked while the cart is edited. These include lines that can't be bought. */
export function countInEdit(lines: readonly CartLine[], ticked: ReadonlySet<number>) {
  const own = lines.filter((line) => !isReward(line))
  return {totalLineCnt: own.length, selectedLineCnt: own.filter(({id}) => ticked.has(id)).length}
}

export type TickTarget = {lineId: number} | {shopId: number} | 'all'

/** The valid lines that a checkbox stands for, including gifts and lines that can't be ticked. */
export function linesOf(lines: readonly CartGoods[], target: TickTarget) {
  if (target === 'all') return lines
  if ('lineId' in target) return lines.filter(({id}) => id === target.lineId)
  return lines.filter(({cartShop}) => cartShop?.id === target.shopId)
}

/**
 * The changes that a press on a checkbox asks for. Goods that the medical insurance pays for must be ordered from one
 * store alone. If a tick breaks that rule, `others` holds the lines of the other stores, to be unticked.
 */
export function tick(lines: readonly CartGoods[], target: TickTarget, isSelected: boolean) {
  const targets = linesOf(lines, target)
  const selected = lines.filter((line) => (targets.includes(line) ? isSelected : line.isSelected))
  const shops = new Set(selected.map(({cartShop}) => cartShop?.name)) // Stores with the same name count as one.
  const isSplit = isSelected && shops.size > 1 && selected.some(isInsured)
  const shopId = targets.at(-1)?.cartShop?.id
  return {
    changes: targets.map(({id}) => ({id, isSelected})),
    others: isSplit
      ? selected.filter(({cartShop}) => cartShop?.id !== shopId).map(({id}) => ({id, isSelected: false}))
      : undefined,
  }
}
