import type {InvoiceTitle} from '../basic/invoice'
import {post} from '../endpoint'
import type {PagedResult} from '../types'

export interface OrderRecord {
  /** "PAID" */
  payStatus?: string
}

export const postApiTradeOrderPage = post<
  PagedResult<OrderRecord> | null,
  {pageNo: number; pageSize: number; fuzzyValue: {value?: string}; searchStatus: {value: string}}
>('/api/trade/order/page')
export const postApiTradeOrderDetail = post<OrderRecord | null, {tradeOrderId: number}>('/api/trade/order/detail')
export const postApiTradeOrderCancel = post('/api/trade/order/cancel', {payloadIn: 'query'})

/** Cancels an order that is paid already. */
export const postApiTradeOrderReject = post('/api/trade/order/close/order/after/paid', {payloadIn: 'query'})

export const postApiTradeOrderDelete = post('/api/trade/order/delete/order', {payloadIn: 'query'})
export const postApiTradeOrderBuyAgain = post('/api/trade/order/buy-again', {payloadIn: 'query'})
export const postApiTradeOrderModifyAddress = post('/api/trade/order/update/address')
/** Asks for an invoice of an order that is finished. */
export const postApiTradeOrderSupplementalInvoice = post<
  unknown,
  {tradeOrderId: number | undefined; invoice: InvoiceTitle}
>('/api/trade/order/supplemental-invoice')
export const postApiTradeOrderStatusCount = post('/api/trade/order/status/count')
export const postApiTradeFulfillmentPackagesAllSearch = post('/api/trade/fulfillment/packages/all/search')
export const postApiTradeFulfillmentPackagesSignSearch = post('/api/trade/fulfillment/packages/sign/search')
export const postApiTradeFulfillmentPackagesToSign = post('/api/trade/fulfillment/packages/to-sign')
export const postApiTradeFulfillmentPackagesToPostponeOrder = post('/api/trade/fulfillment/packages/to-postpone/order')
export const postApiTradeFulfillmentPackagesToPostpone = post('/api/trade/fulfillment/packages/to-postpone')
export const postApiTradeFulfillmentPackagesPostponeSearch = post('/api/trade/fulfillment/packages/postpone/search')
export const postApiTradeFulfillmentPackageLogisticsSearch = post('/api/trade/fulfillment/package-logistics/search')
export const postApiTradeFulfillmentArriveTimeCheck = post('/api/trade/fulfillment/arrive-time/check')
export const postApiTradeFulfillmentArriveTimeQuery = post('/api/trade/fulfillment/arrive-time/query')
