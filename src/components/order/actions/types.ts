import type {TradeOrder} from '@/api/trade/order'
import type {PackageToSign} from '@/api/trade/packages'
import type {ContractToPay} from '@/api/trade/payment'

/**
 * "manage" is a list of orders, "detail" the order's own page, and "confirmation" the page where the buyer confirms
 * parcels.
 */
export type Source = 'manage' | 'detail' | 'confirmation'

export interface Job {
  order: TradeOrder
  source: Source
  parcel?: PackageToSign | undefined
  refreshData: (delayMs?: number) => unknown
  openSheet: (sheet: Sheet) => void
  /** Closes a question about the order once the page shows another state of it. */
  signal: AbortSignal
  /**
   * Ask this after an `await`, before a page or sheet opens. The buyer may have left, or pressed another order's
   * button.
   */
  isStillShown: () => Promise<boolean>
}

/**
 * "claim" asks for the kind of after-sale, and "pickUpCode" shows the code for the store. `together` pays or cancels
 * all orders of a contract.
 */
export type Sheet = 'claim' | 'pickUpCode' | {together: 'pay' | 'cancel'; contract: ContractToPay | null}
