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

/** The most that these goods can bring back. What the order's discounts take off, the backend tells nobody beforehand. */
export const worthOf = (lines: RefundLine[], quantities: Record<number, number>) =>
  sumBy(lines, (line) => (line.originPrice?.value ?? line.price ?? NaN) * (quantities[line.id] ?? 1))

/** How the money goes back. */
export type Way = Pick<PartRefund, 'applyType' | 'isRefundShipAmt'>

/** At least one of each line goes back. */
export const refundOf = (
  order: OrderOrParcel,
  lines: RefundLine[],
  quantities: Record<number, number>,
  way: Way,
): PartRefund => ({
  ...order,
  partRefundLineTOList: lines.map(({id}) => ({
    refundNum: quantities[id] ?? 1,
    ...(isFlash(order) ? {fulfillmentLineId: id} : {allotOrderLineId: id}),
  })),
  ...way,
})
