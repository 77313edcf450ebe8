import {path, post} from '../endpoint'
import type {ShopSku} from '../item/product'
import type {PagedResult} from '../types'
import type {BoughtSku, SellingShop} from './order'

// Amounts are in yuan, times in milliseconds.

/** An after-sale. An application that isn't sent yet has the same form, without the fields that come later. */
export interface ReverseTradeOrder {
  id: number
  reverseTradeOrderCode?: string | null
  /** An `APPLY_TYPE`, or a type that only the shop can start. */
  reverseTradeOrderType?: string | null
  reverseTradeOrderStatus?: string | null
  tradeType?: string | null
  tradeOrderId?: number
  /** The order that brings the goods for an exchange. */
  derivativeTradeOrderId?: number | null
  archivedTime?: number | null
  createdAt?: number | null
  updatedAt?: number | null
  /** A key of `AFTERSALES_REASON_TYPE`. */
  reverseReason?: string | null
  applyRefundAmt?: number | null
  actualRefundAmt?: number | null
  confirmShipRefundAmt?: number | null
  /** What goes back to gift cards, beside the refund in money. */
  refundCardDiscountAmount?: number | null
  /**
   * Only applications have this field and the next. This is the most that can be refunded, and an order that the
   * medical insurance has paid can only be taken back as a whole.
   */
  availableRefundAmt?: number | null
  medicalInsuranceOrder?: boolean | null
  /** "SELF_DELIVERY", or "SF_PICK_UP" if a courier fetches the goods. */
  returnMode?: string | null
  /** Plain codes, while orders have records in this field. */
  operationList?: (string | null)[] | null
  reverseTradeOrderLineList?: ReverseTradeOrderLine[] | null
  baseDataInfo?: {
    shop?: SellingShop | null
    notes?: {
      /** Why the shop has refused the application. `qcRejectReason` is why it has refused the returned goods. */
      auditRejectReason?: string | null
      qcRejectReason?: string | null
      auditResult?: boolean | null
    } | null
    /** The first remark is the buyer's description. */
    remarkList?: AfterSaleRemark[] | null
    operationFlag?: {
      exchangeToRefund?: boolean | null
      merchantRejectConfirm?: boolean | null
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
  reverseQty?: number | null
  canReverseQty?: number | null
  applyRefundAmt?: number | string | null
  averageUnitAmt?: number | null
  /** "PREFERENTIAL_GIFT" lines were free gifts. */
  sourceType?: string | null
  shopSku?: BoughtSku | null
  /** The goods that the buyer gets in exchange. */
  derivativeShopSku?: BoughtSku | null
}

export interface AfterSaleStep {
  key: string
  desc?: string | null
  time?: number | null
}

export interface ReverseOrderDetail {
  reverseTradeOrder?: ReverseTradeOrder | null
  stepProcessList?: AfterSaleStep[] | null
  /** The step that the after-sale has reached. `currentStatus` is "process", "finish" or "error". */
  currentKey?: string | null
  currentStatus?: string | null
  /** "INTERNAL" goods were bought in the staff's own mall. */
  tradeSource?: {channel?: {code?: string | null} | null} | null
}

export const postApiTradeReverseBuyPage = post<
  {reverseTradeOrderPaging?: (PagedResult<ReverseTradeOrder> & {count?: number}) | null},
  {
    pageNo: number
    pageSize: number
    reverseTradeOrderCode?: string | null
    isArchived?: boolean
    /** Only the staff's own mall searches by this: a part of an order's number, or of the name of a product or shop. */
    fuzzyValue?: {value?: string}
  }
>('/api/trade/reverse/buy/page')

export const postApiTradeReverseBuyDetailById = ({id, isArchived}: {id: number | string; isArchived: boolean}) =>
  post<ReverseOrderDetail | null>(path`/api/trade/reverse/buy/detail/${id}?isArchived=${isArchived}`)

export const postApiTradeReverseBuySelectItem = post<
  {shopSkuList?: ShopSku[] | null} | null,
  {id?: number; orderId?: number; orderLineId?: number}
>('/api/trade/reverse/buy/select-item')

export interface ClaimCalculationRequest {
  reverseTradeOrder: {
    reverseTradeOrderType?: string
    tradeOrderId: number
    /** A line without a quantity stands for all that is left. */
    reverseTradeOrderLineList: {tradeOrderLineId: number; reverseQty?: number}[]
  }
}

/** Works out the refund and the possible reasons before the buyer applies. */
export const postApiTradeReverseBuyerRender = post<
  {reverseTradeOrder?: ReverseTradeOrder | null; availableReasons?: string[] | null} | null,
  ClaimCalculationRequest
>('/api/trade/reverse/buyer/render')

export interface ReverseApplyRequest {
  reverseTradeOrder: {
    id?: number
    tradeOrderId: number
    reverseTradeOrderType: string
    reverseReason?: string
    baseDataInfo: {remarkList: AfterSaleRemark[]}
    applyRefundAmt?: number | string
    reverseTradeOrderLineList: ReverseTradeOrderLine[]
  }
}

export const postApiTradeReverseBuyerApply = post<unknown, ReverseApplyRequest>('/api/trade/reverse/buyer/apply', {
  refusal: 'trade.order.operationFailed',
  needsData: 'operationFlag',
})

export const postApiTradeReverseBuyerReturn = post<
  unknown,
  {
    id: number
    packageInfo: {reverseOrderId: number; serviceCode: string; serviceProvider: {name: string}}
    returnMode: string
  }
>('/api/trade/reverse/buyer/return')

export const postApiTradeReverseBuyerRevoke = post<unknown, {id: number}>('/api/trade/reverse/buyer/revoke')
