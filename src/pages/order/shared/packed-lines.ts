import type {PackedLine} from '@/api/trade/packages'

/** The order lines in a parcel. Their `tradeQty` is the quantity in this parcel, not in the whole order. */
export const packedLines = (packed: PackedLine[] | null | undefined) =>
  (packed ?? []).flatMap(({tradeOrderLine, actualExecuteQty}) =>
    tradeOrderLine ? {...tradeOrderLine, tradeQty: actualExecuteQty ?? null} : [],
  )
