import type {PackedLine} from '@/api/trade/packages'

/** What of an order is in a parcel, as lines that say how much of them is. */
export const packedLines = (packed: PackedLine[] | null | undefined) =>
  (packed ?? []).flatMap(({tradeOrderLine, actualExecuteQty}) =>
    tradeOrderLine ? {...tradeOrderLine, tradeQty: actualExecuteQty ?? null} : [],
  )
