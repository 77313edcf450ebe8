import type {PurchaseListEntry} from '@/components/product/purchase-list/stored-list'
import {add, multiply, subtract} from '@/utils/arithmetic'

export const linesOf = (list: readonly PurchaseListEntry[] | null | undefined, shopId: number) =>
  (list ?? []).filter((line) => line.skuQty > 0 && Number(line.shopId) === shopId)

/** To compare what is stored with what the screen shows. */
export const quantitiesIn = (lines: readonly PurchaseListEntry[]) =>
  Object.fromEntries(lines.map(({shopItemId, skuQty}) => [shopItemId, skuQty]))

/** Without the price of each line, the sum isn't known either: it is NaN. */
const sumOf = (lines: readonly PurchaseListEntry[], worth: (line: PurchaseListEntry) => number | null | undefined) =>
  lines.reduce((sum, line) => add(sum, multiply(line.skuQty, worth(line) ?? NaN)), 0)

export const totalsOf = (lines: readonly PurchaseListEntry[]) => ({
  count: sumOf(lines, () => 1),
  /** The total before discounts. */
  original: sumOf(lines, ({salePrc}) => salePrc),
  amount: sumOf(lines, ({discountPrice, salePrc}) => discountPrice ?? salePrc),
})

export type Totals = ReturnType<typeof totalsOf>

/** How much is missing to the smallest order that the store delivers. */
export const missingFor = (minimumFee: number | null | undefined, {amount}: Totals) => subtract(minimumFee ?? 0, amount)
