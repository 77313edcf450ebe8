import {sumBy} from 'es-toolkit/math/sumBy'
import type {getPartRefund, PartRefund, RefundLine} from '@/api/order-management/goods'
import type {OrderOrParcel} from '@/api/order-management/orders'

type Answer = Awaited<ReturnType<typeof getPartRefund>>

const isFlash = (order: OrderOrParcel) => 'fulfilmentOrderId' in order

/** Those of which something is left to refund. */
export function linesOf(order: OrderOrParcel, answer: Answer) {
  const lines = isFlash(order) ? answer?.fulfilmentOrderLineBOList : answer?.allotOrderLineBOList
  return lines?.filter(({dealQty}) => dealQty !== 0) ?? []
}

/** How many of a line can go back. */
export const mostOf = ({dealQty}: RefundLine) => dealQty ?? 1

/** One piece, or the whole line if it is less, as of goods by weight. */
export const leastOf = (line: RefundLine) => Math.min(1, mostOf(line))

/** How many of each line go back, by its id, as far as that was chosen. */
export type Quantities = Record<number, number>

export const quantityOf = (line: RefundLine, quantities: Quantities) => quantities[line.id] ?? leastOf(line)

/** The most that these goods can bring back. What the order's discounts take off, the backend tells nobody beforehand. */
export const worthOf = (lines: RefundLine[], quantities: Quantities) =>
  sumBy(lines, (line) => (line.originPrice?.value ?? line.price ?? NaN) * quantityOf(line, quantities))

/** How the money goes back. */
export type Way = Pick<PartRefund, 'applyType' | 'isRefundShipAmt'>

/** Some of each line goes back. */
export const refundOf = (order: OrderOrParcel, lines: RefundLine[], quantities: Quantities, way: Way): PartRefund => ({
  ...order,
  partRefundLineTOList: lines.map((line) => ({
    refundNum: quantityOf(line, quantities),
    ...(isFlash(order) ? {fulfillmentLineId: line.id} : {allotOrderLineId: line.id}),
  })),
  ...way,
})
