import type {RenderedOrder, TradeRenderResult} from '@/api/trade/checkout'

export const ordersOf = ({renderTradeContractRspVO}: TradeRenderResult): RenderedOrder[] =>
  renderTradeContractRspVO?.renderTradeOrderTOList ?? []

export const skusOf = (orders: RenderedOrder[]) =>
  orders.flatMap(({renderTradeOrderLineRspVOList}) =>
    (renderTradeOrderLineRspVOList ?? []).flatMap(({shopSku}) => shopSku ?? []),
  )

/** Describes the goods by ids that all shops share. */
export function goodsOf(orders: RenderedOrder[]) {
  const skus = skusOf(orders)
  return {
    varietyIds: skus.flatMap(({shopItem}) => shopItem?.varietyId ?? []),
    generalCodeWithSkuMap: Object.fromEntries(
      skus.flatMap(({generalCode, id}) => (generalCode && id ? [[generalCode, id] as const] : [])),
    ),
  }
}
