import type {RenderedOrder, TradeRenderResult} from '@/api/trade/checkout'

/** What each shop sells. */
export const ordersOf = ({renderTradeContractRspVO}: TradeRenderResult): RenderedOrder[] =>
  renderTradeContractRspVO?.renderTradeOrderTOList ?? []

export const skusOf = (orders: RenderedOrder[]) =>
  orders.flatMap(({renderTradeOrderLineRspVOList}) =>
    (renderTradeOrderLineRspVOList ?? []).flatMap(({shopSku}) => shopSku ?? []),
  )

/** What is sold so far, in the words in which other shops know it. */
export function goodsOf(orders: RenderedOrder[]) {
  const skus = skusOf(orders)
  return {
    varietyIds: skus.flatMap(({shopItem}) => shopItem?.varietyId ?? []),
    generalCodeWithSkuMap: Object.fromEntries(
      skus.flatMap(({generalCode, id}) => (generalCode && id ? [[generalCode, id] as const] : [])),
    ),
  }
}
