import type {CartLine} from '@/api/trade/cart'
import {CART_LINE_TAG} from '@/constants/cart'
import {isInsured} from '@/utils/medicine'
import {isReward} from './line/labels'
import {quantityOf} from './line/quantity'
import type {CartGoods} from './types'

/**
 * The state of a checkbox for several lines. `ticked` holds the lines that are ticked for editing. Lines that can't be
 * bought count only there. Gifts and exchange goods never count, because they have no checkbox.
 */
export function boxOf(lines: readonly CartLine[], ticked?: ReadonlySet<number>) {
  const own = lines.filter((line) => !isReward(line) && (ticked || line.isEnabled !== false))
  const isTicked = ({id, isSelected}: CartLine) => (ticked ? ticked.has(id) : isSelected)
  return {checked: own.length > 0 && own.every(isTicked), disabled: !own.length}
}

export type TickTarget = {lineId: number} | {shopId: number | undefined} | 'all'

/** The valid lines that a checkbox stands for, including gifts and lines that can't be ticked. */
export function linesOf(lines: readonly CartGoods[], target: TickTarget) {
  if (target === 'all') return lines
  if ('lineId' in target) return lines.filter(({id}) => id === target.lineId)
  return lines.filter(({cartShop}) => cartShop?.id === target.shopId)
}

/**
 * The lines to delete or to move while the cart is edited. Exchange goods have no checkbox: they go once all other goods
 * of their store are ticked. Gifts are left to the backend.
 */
export function linesToEdit(lines: readonly CartGoods[], ticked: ReadonlySet<number>) {
  const isTicked = (target: TickTarget) => boxOf(linesOf(lines, target), ticked).checked
  return lines.filter((line) => {
    if (!isReward(line)) return ticked.has(line.id)
    return line.sourceType === CART_LINE_TAG.exchange && (isTicked({shopId: line.cartShop?.id}) || isTicked('all'))
  })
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

/**
 * The packs and quantities that an order would hold, to compare the screen with a newer cart. Gifts and exchange goods are
 * left out, because they follow the others. So are the products in `changing`, whose pack is being changed.
 */
export const orderedIn = (lines: readonly CartGoods[], changing: readonly unknown[]) =>
  Object.fromEntries(
    lines
      .filter((line) => line.isSelected && !isReward(line) && !changing.includes(line.item?.id))
      .map((line) => [`${line.id} ${line.shopSkuId}`, quantityOf(line)]),
  )
