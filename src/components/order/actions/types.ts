import type {TradeOrder} from '@/api/trade/order'
import type {ContractToPay} from '@/api/trade/payment'

/** "manage": in a list. "detail": on the order's own page. "confirmation": below a parcel that the buyer may have got. */
export type Source = 'manage' | 'detail' | 'confirmation'

/** What an operation works with. */
export interface Job {
  order: TradeOrder
  source: Source
  /** The parcel of the order that is meant. */
  parcelId?: number | undefined
  /** Shows what has become of the order, after so many milliseconds. */
  refreshData: (delay?: number) => unknown
  openSheet: (sheet: Sheet) => void
  /** For a step that comes late: the buyer may have gone elsewhere, or pressed another order's button. */
  isStillShown: () => Promise<boolean>
}

/** A choice of after-sales, the code to show in the store, or the orders that are paid or cancelled together. */
export type Sheet = 'claim' | 'pickUpCode' | {together: 'pay' | 'cancel'; contract: ContractToPay | null}
