/*
 * Reads the orders and their SKUs out of a calculation, and takes a level that the backend left
 * out for an empty list.
 */
import type {CalculatedOrder, Calculation} from '@/api/trade/checkout'

export const ordersOf = ({renderTradeContractRspVO}: Calculation): CalculatedOrder[] =>
  renderTradeContractRspVO?.renderTradeOrderTOList ?? []

/**
 * A line without a SKU vanishes here, so positions in the result needn't match those of the lines.
 */
export const skusOf = (orders: CalculatedOrder[]) =>
  orders.flatMap(({renderTradeOrderLineRspVOList}) =>
    (renderTradeOrderLineRspVOList ?? []).flatMap(({shopSku}) => shopSku ?? []),
  )

/** Describes the goods by ids that all shops share. */
export function goodsOf(orders: CalculatedOrder[]) {
  const skus = skusOf(orders)
  return {
    varietyIds: skus.flatMap(({shopItem}) => shopItem?.varietyId ?? []),
    generalCodeWithSkuMap: Object.fromEntries(
      skus.flatMap(({generalCode, id}) => (generalCode && id ? [[generalCode, id] as const] : [])),
    ),
  }
}
