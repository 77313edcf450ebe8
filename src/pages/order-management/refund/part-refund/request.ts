import type {getPartRefund, GoodsOf, PartRefund, RefundLine} from '@/api/order-management/goods'

type Answer = Awaited<ReturnType<typeof getPartRefund>>

const isFlash = (order: GoodsOf) => 'fulfilmentOrderId' in order

export const linesOf = (order: GoodsOf, answer: Answer) =>
  (isFlash(order) ? answer?.fulfilmentOrderLineBOList : answer?.allotOrderLineBOList) ?? []

/** How many of a line can go back. */
export const mostOf = ({dealQty}: RefundLine) => dealQty || 1

/** How the money goes back. */
export type Way = Pick<PartRefund, 'applyType' | 'isRefundShipAmt'>

/** At least one of each line goes back. */
export const refundOf = (
  order: GoodsOf,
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
