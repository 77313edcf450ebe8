import {post} from '../endpoint'
import type {SellingShop, ServerOperation, TradeOrderLine} from './order'

export interface LogisticsNode {
  context?: string | null
  /** The time of the event, ready to be shown. */
  ftime?: string | null
  signForStatus?: string | null
}

export type PackageSearchQuery = {tradeOrderId: number} | {reverseTradeOrderId: number}

export interface PackedLine {
  tradeOrderLine?: TradeOrderLine | null
  actualExecuteQty?: number | null
}

/** A parcel on its way. Lists of events begin with the latest. */
export interface FulfillmentPackage {
  id: number
  /** The carrier's number for the parcel. Missing until the carrier has fetched the parcel. */
  serviceCode?: string | null
  serviceProvider?: {name?: string | null} | null
  logisticsList?: LogisticsNode[] | null
  /** The goods in the parcel. */
  fulfillmentProgressList?: (PackedLine & {itemId?: number; logisticsList?: LogisticsNode[] | null})[] | null
  pickupStatus?: string | null
}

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
/** Confirms that the buyer has received a parcel. */
export const postApiTradeFulfillmentPackagesToSign = post<
  unknown,
  {packageId: number | null | undefined; orderId: number}
>('/api/trade/fulfillment/packages/to-sign')
/** Gives the buyer more time to confirm that the goods have come. The answer is the number of days. */
export const postApiTradeFulfillmentPackagesToPostponeOrder = post<number | null, {orderId: number}>(
  '/api/trade/fulfillment/packages/to-postpone/order',
)
