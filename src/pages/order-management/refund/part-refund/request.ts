import {sumBy} from 'es-toolkit/math/sumBy'
import type {getPartRefund, PartRefund, RefundLine} from '@/api/order-management/goods'
import type {OrderOrParcel} from '@/api/order-management/orders'

type Answer = Awaited<ReturnType<typeof getPartRefund>>

const isFlash = (order: OrderOrParcel) => 'fulfilmentOrderId' in order

/** The lines that can still be refunded. */
export function linesOf(order: OrderOrParcel, answer: Answer) {
  const lines = isFlash(order) ? answer?.fulfilmentOrderLineBOList : answer?.allotOrderLineBOList
  return lines?.filter(({dealQty}) => dealQty !== 0) ?? []
}

/** The largest quantity of a line that can be refunded. */
export const mostOf = ({dealQty}: RefundLine) => dealQty ?? 1

/** One piece, or the whole line if that is less, as with goods by weight. */
export const leastOf = (line: RefundLine) => Math.min(1, mostOf(line))

/** The chosen quantities, by the line's id. */
export type Quantities = Record<number, number>

export const quantityOf = (line: RefundLine, quantities: Quantities) => quantities[line.id] ?? leastOf(line)

/** The highest possible refund. Only the backend knows how much the order's discounts take off. */
export const worthOf = (lines: RefundLine[], quantities: Quantities) =>
  sumBy(lines, (line) => (line.originPrice?.value ?? line.price ?? NaN) * quantityOf(line, quantities))

export type Way = Pick<PartRefund, 'applyType' | 'isRefundShipAmt'>

export const refundOf = (order: OrderOrParcel, lines: RefundLine[], quantities: Quantities, way: Way): PartRefund => ({
  ...order,
  partRefundLineTOList: lines.map((line) => ({
    refundNum: quantityOf(line, quantities),
    ...(isFlash(order) ? {fulfillmentLineId: line.id} : {allotOrderLineId: line.id}),
  })),
  ...way,
})
