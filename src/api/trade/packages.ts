import {post} from '../endpoint'
import type {SellingShop, ServerOperation, TradeOrderLine} from './order'

/** What has happened to a parcel. */
export interface LogisticsNode {
  context?: string | null
  /** As it is shown. */
  ftime?: string | null
  /** Its state from then on. */
  signForStatus?: string | null
}

/** Of an order, or of what goes back. */
export type PackageSearchQuery = {tradeOrderId: number} | {reverseTradeOrderId: number}

/** So much of an order line is in a parcel. */
export interface PackedLine {
  tradeOrderLine?: TradeOrderLine | null
  actualExecuteQty?: number | null
}

/** A parcel on its way. Lists of nodes begin with the latest. */
export interface FulfillmentPackage {
  id: number
  /** The carrier's number. None: nobody has fetched it yet. */
  serviceCode?: string | null
  serviceProvider?: {name?: string | null} | null
  logisticsList?: LogisticsNode[] | null
  /** Its goods. */
  fulfillmentProgressList?: (PackedLine & {itemId?: number; logisticsList?: LogisticsNode[] | null})[] | null
  /** Of one that a courier fetches at the buyer's. */
  pickupStatus?: string | null
}

/** A parcel whose receipt the buyer may confirm. */
export interface PackageToSign {
  id: number
  shop?: SellingShop | null
  /** "PICKED", "DELIVERED" or "SIGNED". */
  packageStatus?: string | null
  serviceProvider?: {name?: string | null} | null
  serviceCode?: string | null
  postponeConfirmPeriod?: number | null
  operationList?: ServerOperation[] | null
  packageLineList?: PackedLine[] | null
}

export const postApiTradeFulfillmentPackagesAllSearch = post<FulfillmentPackage[] | null, PackageSearchQuery>(
  '/api/trade/fulfillment/packages/all/search',
)
export const postApiTradeFulfillmentPackagesSignSearch = post<PackageToSign[] | null, {tradeOrderId: number}>(
  '/api/trade/fulfillment/packages/sign/search',
)
/** The buyer has got a parcel. */
export const postApiTradeFulfillmentPackagesToSign = post<
  unknown,
  {packageId: number | null | undefined; orderId: number}
>('/api/trade/fulfillment/packages/to-sign')
/** Gives the buyer more time to confirm. It answers the days. */
export const postApiTradeFulfillmentPackagesToPostponeOrder = post<number | null, {orderId: number}>(
  '/api/trade/fulfillment/packages/to-postpone/order',
)
