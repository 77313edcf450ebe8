import type {getPartRefund, PartRefund, RefundLine} from '@/api/order-management/goods'
import type {OrderOrParcel} from '@/api/order-management/orders'
import {subtract} from '@/utils/arithmetic'

type Answer = Awaited<ReturnType<typeof getPartRefund>>

const isFlash = (order: OrderOrParcel) => 'fulfilmentOrderId' in order

const allLinesOf = (order: OrderOrParcel, answer: Answer) =>
  (isFlash(order) ? answer?.fulfilmentOrderLineBOList : answer?.allotOrderLineBOList) ?? []

/** The lines that can still be refunded. */
export const linesOf = (order: OrderOrParcel, answer: Answer) =>
  allLinesOf(order, answer).filter(({dealQty}) => dealQty !== 0)

/** The largest quantity of a line that can be refunded. */
export const mostOf = ({dealQty}: RefundLine) => dealQty ?? 1

/** The chosen quantities, by the line's id. Other lines aren't refunded. */
export type Quantities = Record<number, number>

/**
 * An order of one line starts with one piece, or with all if that is less, as with goods by weight. With several lines,
 * the staff choose what the buyer has complained about.
 */
export function startOf(order: OrderOrParcel, answer: Answer): Quantities {
  const [line, ...others] = allLinesOf(order, answer)
  return line && !others.length ? {[line.id]: Math.min(1, mostOf(line))} : {}
}

/** The goods that are refunded, to name them. */
export const chosenOf = (lines: RefundLine[], quantities: Quantities) =>
  lines
    .map(({id, itemName, thingName}) => ({name: itemName ?? thingName, quantity: quantities[id]}))
    .filter(({quantity}) => quantity)

export type Way = Pick<PartRefund, 'applyType' | 'isRefundShipAmt'>

/** What the staff see, and what they have chosen of it. */
export interface Refund extends Way {
  lines: RefundLine[]
  quantities: Quantities
}

export const requestOf = (order: OrderOrParcel, {lines, quantities, ...way}: Refund): PartRefund => ({
  ...order,
  partRefundLineTOList: lines.flatMap(({id}) => {
    const refundNum = quantities[id]
    return refundNum ? {refundNum, ...(isFlash(order) ? {fulfillmentLineId: id} : {allotOrderLineId: id})} : []
  }),
  ...way,
})

/** Nothing is left of a line that is gone. */
function leftOf({id}: RefundLine, now: RefundLine[]) {
  const line = now.find((one) => one.id === id)
  return line ? mostOf(line) : 0
}

/** Whether all goods that the staff saw are still there. `now` are the lines that can still be refunded. */
export const isUntouched = ({lines}: Refund, now: RefundLine[]) =>
  lines.every((line) => leftOf(line, now) === mostOf(line))

/** Whether just the chosen quantities are gone. */
export const isMade = ({lines, quantities}: Refund, now: RefundLine[]) =>
  lines.every((line) => leftOf(line, now) === subtract(mostOf(line), quantities[line.id] ?? 0))
