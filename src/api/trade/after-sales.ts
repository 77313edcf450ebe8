import {path, post} from '../endpoint'
import type {ShopSku} from '../item/product'
import type {PagedResult} from '../types'
import type {BoughtSku, SellingShop} from './order'

// Amounts are yuan, moments milliseconds.

/** One after-sale. An application that was not sent yet looks the same, without what comes later. */
export interface ReverseTradeOrder {
  id: number
  reverseTradeOrderCode?: string | null
  /** An `APPLY_TYPE`, or what only the shop starts. */
  reverseTradeOrderType?: string | null
  reverseTradeOrderStatus?: string | null
  /** A `TRADE_TYPE`. */
  tradeType?: string | null
  tradeOrderId?: number
  /** The order that brings what the buyer gets in exchange. */
  derivativeTradeOrderId?: number | null
  archivedTime?: number | null
  createdAt?: number | null
  updatedAt?: number | null
  /** A key of `AFTERSALES_REASON_TYPE`. */
  reverseReason?: string | null
  applyRefundAmt?: number | null
  actualRefundAmt?: number | null
  confirmShipRefundAmt?: number | null
  /** What gift cards get back of it. */
  refundCardDiscountAmount?: number | null
  /** Of an application: the most that can be refunded, and that the order is taken back whole or not at all. */
  availableRefundAmt?: number | null
  medicalInsuranceOrder?: boolean | null
  /** "SELF_DELIVERY", or "SF_PICK_UP" if a courier fetches the goods. */
  returnMode?: string | null
  /** Bare codes, unlike an order's. */
  operationList?: (string | null)[] | null
  reverseTradeOrderLineList?: ReverseTradeOrderLine[] | null
  baseDataInfo?: {
    shop?: SellingShop | null
    notes?: {
      /** Why the shop has refused the application, or the goods. */
      auditRejectReason?: string | null
      qcRejectReason?: string | null
      /** Missing until the shop has answered. */
      auditResult?: boolean | null
    } | null
    /** The first is the buyer's description. */
    remarkList?: AfterSaleRemark[] | null
    operationFlag?: {
      exchangeToRefund?: boolean | null
      merchantRejectConfirm?: boolean | null
      /** The buyer has withdrawn it. */
      revoke?: boolean | null
    } | null
    returnAddress?: {
      personName?: string | null
      phone?: string | null
      address?: string | null
      district?: {level?: number; name?: string}[] | null
    } | null
    timeline?: {stopTime?: number | null} | null
  } | null
}

export interface AfterSaleRemark {
  remark?: string | null
  entityType?: string
  attachmentList?: {files?: {url: string}[] | null} | null
}

export interface ReverseTradeOrderLine {
  id: number
  tradeOrderLineId?: number
  reverseTradeOrderId?: number
  /** Has decimals for goods by weight. */
  reverseQty?: number | null
  /** Of an application: the most. */
  canReverseQty?: number | null
  applyRefundAmt?: number | string | null
  /** What the buyer has paid for one. */
  averageUnitAmt?: number | null
  /** "PREFERENTIAL_GIFT" came for nothing. */
  sourceType?: string | null
  shopSku?: BoughtSku | null
  /** What the buyer gets in exchange. */
  derivativeShopSku?: BoughtSku | null
}

export interface AfterSaleStep {
  key: string
  /** As the backend calls it. */
  desc?: string | null
  /** Missing until it is reached. */
  time?: number | null
}

export interface ReverseOrderDetail {
  reverseTradeOrder?: ReverseTradeOrder | null
  stepProcessList?: AfterSaleStep[] | null
  /** Where it is, and how that stands: "process", "finish" or "error". */
  currentKey?: string | null
  currentStatus?: string | null
  /** "INTERNAL": bought in the staff's own mall. */
  tradeSource?: {channel?: {code?: string | null} | null} | null
}

export const postApiTradeReverseBuyPage = post<
  {reverseTradeOrderPaging?: (PagedResult<ReverseTradeOrder> & {count?: number}) | null},
  {
    pageNo: number
    pageSize: number
    reverseTradeOrderCode?: string | null
    isArchived?: boolean
    /** In the staff's own mall: part of an order's number, or of the name of a product or shop. */
    fuzzyValue?: {value?: string}
  }
>('/api/trade/reverse/buy/page')

export const postApiTradeReverseBuyDetailById = ({id, isArchived}: {id: number | string; isArchived: boolean}) =>
  post<ReverseOrderDetail | null>(path`/api/trade/reverse/buy/detail/${id}?isArchived=${isArchived}`)

/** For what a line can be exchanged. */
export const postApiTradeReverseBuySelectItem = post<
  {shopSkuList?: ShopSku[] | null} | null,
  {id?: number; orderId?: number; orderLineId?: number}
>('/api/trade/reverse/buy/select-item')

export interface ReverseRenderRequest {
  reverseTradeOrder: {
    reverseTradeOrderType?: string
    tradeOrderId: number
    /** Without a quantity, all that is left. */
    reverseTradeOrderLineList: {tradeOrderLineId: number; reverseQty?: number}[]
  }
}

/** What an application would come to. */
export const postApiTradeReverseBuyerRender = post<
  {reverseTradeOrder?: ReverseTradeOrder | null; availableReasons?: string[] | null} | null,
  ReverseRenderRequest
>('/api/trade/reverse/buyer/render')

export interface ReverseApplyRequest {
  reverseTradeOrder: {
    id?: number
    tradeOrderId: number
    reverseTradeOrderType: string
    reverseReason?: string
    baseDataInfo: {remarkList: AfterSaleRemark[]}
    /** Missing for an exchange. */
    applyRefundAmt?: number | string
    reverseTradeOrderLineList: ReverseTradeOrderLine[]
  }
}

/** It was accepted if `operationFlag` is true. */
export const postApiTradeReverseBuyerApply = post<{operationFlag?: boolean | null} | null, ReverseApplyRequest>(
  '/api/trade/reverse/buyer/apply',
)

/** The buyer has sent the goods back. */
export const postApiTradeReverseBuyerReturn = post<
  unknown,
  {
    id: number
    packageInfo: {reverseOrderId: number; serviceCode: string; serviceProvider: {name: string}}
    returnMode: string
  }
>('/api/trade/reverse/buyer/return')

/** Withdraws it. */
export const postApiTradeReverseBuyerRevoke = post<unknown, {id: number}>('/api/trade/reverse/buyer/revoke')
