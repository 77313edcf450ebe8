import type {PagedResult} from '@/api/types'
import {post} from '../endpoint'

export interface ManagedStore {
  id: number
  name?: string
  fullAddress?: string | null
}

/** Answers an empty list or null if the user manages no store. */
export const queryUserStore = post<ManagedStore[] | null, {name?: string}>('/api/mobile/common/queryUserStore', {
  ignoreMerchantId: true,
  ignoreJudgeSuccess: true,
})

/** The number of orders for the key of each tab. -1, which can be a text, means that the store has no such tab. */
export type CountMap = Partial<Record<string, number | string | null>>

export interface OmsTabCounts {
  pickUpNumMap?: CountMap | null
  flashNumMap?: CountMap | null
  expressNumMap?: CountMap | null
  offlineNumMap?: CountMap | null
}

export const queryTabNumber = post<OmsTabCounts | null, {storeId: number}>('/api/order/queryTabNumber', {
  ignoreMerchantId: true,
})

/** In yuan. */
interface Amount {
  value?: number | null
}

interface OrderChannel {
  id?: number
  channelCode?: string | null
  channelName?: string | null
}

export interface OmsOrderLine {
  id: number
  itemImage?: string | null
  itemName?: string | null
  /** `thingCode` is the code of goods that a courier brings. All others have theirs in `skuOMSCode`. */
  material?: {bizBarcode?: string | null; thingCode?: string | null} | null
  skuOMSCode?: string | null
  originPrice?: Amount | null
  dealQty?: number | null
  // Only after-sales have the next four fields.
  itemPlatformCode?: string | null
  itemPosCode?: string | null
  applyRefundAmt?: Amount | null
  applyReturnQty?: number | null
}

interface SaleOrder {
  channel?: OrderChannel | null
  fulfilmentOrderCode?: string | null
  platformOrderCode?: string | null
  buyerName?: string | null
  buyerPhone?: string | null
  /** A number that reaches the buyer without showing their own. */
  buyerEncryptPhone?: string | null
  /** The address down to the district. `buyerDetailAddress` is the rest. */
  buyerDistrictList?: string | null
  buyerDetailAddress?: string | null
  remark?: string | null
  createdTradeOrderTime?: number | null
  appointmentTime?: number | null
}

/**
 * An order on the desk of a store's staff. If a courier brings the order, `id` is that of its parcel, and
 * `fulfilmentOrder` is the order. After-sales and prescriptions from elsewhere have their own `id`.
 */
export interface OmsOrder extends SaleOrder {
  id: number
  serialNumber?: number | string | null
  operationList?: string[] | null
  /** True once the goods were checked. The order can't be cancelled or refunded in part after that. */
  isReviewed?: boolean | null
  shop?: {id?: number} | null
  fulfilmentOrderLineBOList?: OmsOrderLine[] | null
  /** Pictures of the prescription. A prescription from elsewhere has a single one, as a text. */
  prescriptionImage?: string[] | string | null

  // Only orders that a courier brings have these fields.
  allotOrderCode?: string | null
  allotOrderLineBOList?: OmsOrderLine[] | null
  expressOrderCode?: string | null
  carrierName?: string | null
  fulfilmentOrder?: {id?: number} | null

  // Only after-sales have these fields.
  code?: string | null
  platformReverseOrderCode?: string | null
  applyType?: string | null
  applyReason?: string | null
  reverseSKUImage?: string[] | null
  initiateSaleOrder?: SaleOrder | null
  relationPlatformOrder?: string | null
  createdAt?: number | null
  reverseApplyLines?: OmsOrderLine[] | null

  // Only prescriptions from elsewhere have these fields.
  prescriptionOMSCode?: string | null
  prescriptionCode?: string | null
  channelBO?: OrderChannel | null
  patientName?: string | null
  patientCardTypeDict?: string | null
  patientCardCode?: string | null
  patientAge?: number | null
  gender?: string | null
  hospitalName?: string | null
  doctorName?: string | null
}

export interface OmsOrderQuery {
  pageNo?: number
  pageSize?: number
  /** The number of the order, its number on another platform, or its number within the day. */
  queryParams?: string | undefined
  storeId: number | undefined
  /** "PICK_UP", "FLASH", "EXPRESS" or "OFFLINE". */
  orderType: string
  /** An empty text if the order type has no tabs. */
  tabType: string
  fulfilmentOrderCode?: string
  allotOrderCode?: string
  prescriptionOMSCode?: string
}

const searchOrders = post<PagedResult<OmsOrder> | null, OmsOrderQuery & {requestSource: 'MOBILE'}>('/api/order/search')

export const postApiOrderSearch = (query: OmsOrderQuery) => searchOrders({requestSource: 'MOBILE', ...query})

/** Frees the goods of an order line from trace codes. */
export const goodsRuleChange = post<unknown, {id: number}>('/api/order/rule/change')

export interface Reason {
  id: number
  reason: string
  reasonCode?: string | null
}

export interface ReasonQuery {
  channelId: number | undefined
  reasonConfigTypeDict: 'CANCEL_FULFILMENT' | 'REJECT_REVERSE'
  /**
   * "REJECT_AUDIT" are reasons to refuse an after-sale before the goods come back, "REJECT_QC" after staff have looked
   * at them.
   */
  reverseReasonConfigTypeDict?: 'REJECT_AUDIT' | 'REJECT_QC'
}

export const getReasonList = post<{data?: Reason[] | null} | null, ReasonQuery>('/api/order/getReasonList')

interface GivenReason {
  reasonConfigDetailId: number
  reasonContent: string
}

export type OrderOrParcel = {fulfilmentOrderId: number} | {allotOrderId: number}

export const cancelOrder = post<unknown, GivenReason & OrderOrParcel & {reasonCode: string | null | undefined}>(
  '/api/order/cancel',
)
export const verifyPickupCode = post<unknown, {fulfilmentOrderId: number; pickupCode: string}>(
  '/api/order/verifyPickupCode',
)

export const auditPrescription = post<
  unknown,
  {fulfilmentOrderId: number; auditResult: boolean; shopId: number | undefined}
>('/api/order/auditPrescription')

export interface OfflineAudit {
  prescriptionOMSCode: string
  prescriptionCode: string
  hospitalName: string
  doctorName: string
  doctorAccount?: string
  prescriptionStatusDict: 'WAIT_AUDIT'
  channel: OrderChannel | null | undefined
  prescriptionImage: OmsOrder['prescriptionImage']
  auditOperationTypeDict: 'PASS' | 'REFUSE'
}

export const auditOfflinePrescription = post<unknown, OfflineAudit>('/api/order/auditOfflinePrescription')

// After-sales
export const agreeReverse = post<unknown, {reverseApplyOrderId: number; isRefundShipAmt: boolean}>(
  '/api/order/agreeReverse',
)
export const rejectReverse = post<unknown, GivenReason & {reverseApplyOrderId: number}>('/api/order/rejectReverse')
export const confirmReceiveGoods = post<unknown, {reverseApplyOrderId: number}>('/api/order/confirmReceiveGoods')
export const refuseReceiveGoods = post<unknown, GivenReason & {reverseApplyOrderId: number}>(
  '/api/order/refuseReceiveGoods',
)
