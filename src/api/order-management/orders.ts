import type {Id, PagedResult} from '@/api/types'
import {post} from '../endpoint'

export interface ManagedStore {
  id: Id<'store'>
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

export const queryTabNumber = post<OmsTabCounts | null, {storeId: Id<'store'>}>('/api/order/queryTabNumber', {
  ignoreMerchantId: true,
})

/** In yuan. Some backends write amounts as texts, such as "29.80". */
interface Amount {
  value?: number | string | null
}

interface OrderChannel {
  id?: number
  channelCode?: string | null
  channelName?: string | null
}

export interface OmsOrderLine {
  id: Id<'line'>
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

export interface SaleOrder {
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

/** The fields of every record at the desk of a store's staff. */
interface AtDesk {
  serialNumber?: number | string | null
  operationList?: string[] | null
  /** True once the goods were checked. The order can't be cancelled or refunded in part after that. */
  isReviewed?: boolean | null
  shop?: {id?: number} | null
  /** Pictures of the prescription. A prescription from elsewhere has a single one, as a text. */
  prescriptionImage?: string[] | string | null
}

/** An order that the buyer fetches, or that a rider brings. */
export interface OmsOrder extends AtDesk, SaleOrder {
  id: Id<'order'>
  fulfilmentOrderLineBOList?: OmsOrderLine[] | null
}

/** An order that a courier brings. `id` is that of the parcel, and `fulfilmentOrder` is the order itself. */
export interface OmsParcel extends AtDesk, SaleOrder {
  id: Id<'parcel'>
  allotOrderCode?: string | null
  allotOrderLineBOList?: OmsOrderLine[] | null
  expressOrderCode?: string | null
  carrierName?: string | null
  fulfilmentOrder?: {id?: Id<'order'>} | null
}

export interface OmsAfterSale extends AtDesk {
  id: Id<'after-sale'>
  code?: string | null
  platformReverseOrderCode?: string | null
  applyType?: string | null
  applyReason?: string | null
  reverseSKUImage?: string[] | null
  initiateSaleOrder?: SaleOrder | null
  relationPlatformOrder?: string | null
  createdAt?: number | null
  reverseApplyLines?: OmsOrderLine[] | null
}

/** A prescription on paper, which comes from elsewhere. */
export interface OmsPaper extends AtDesk {
  id: Id<'paper'>
  prescriptionOMSCode?: string | null
  prescriptionCode?: string | null
  channel?: OrderChannel | null
  channelBO?: OrderChannel | null
  patientName?: string | null
  patientCardTypeDict?: string | null
  patientCardCode?: string | null
  patientAge?: number | null
  gender?: string | null
  hospitalName?: string | null
  doctorName?: string | null
  createdAt?: number | null
}

export interface OmsOrderQuery {
  pageNo?: number
  pageSize?: number
  /** The number of the order, its number on another platform, or its number within the day. */
  queryParams?: string | undefined
  storeId: Id<'store'> | undefined
  /** "PICK_UP", "FLASH", "EXPRESS" or "OFFLINE". */
  orderType: string
  /** An empty text if the order type has no tabs. */
  tabType: string
  fulfilmentOrderCode?: string
  allotOrderCode?: string
  prescriptionOMSCode?: string
}

export type OmsRecord = OmsOrder | OmsParcel | OmsAfterSale | OmsPaper

const searchOrders = post<PagedResult<OmsRecord> | null, OmsOrderQuery & {requestSource: 'MOBILE'}>('/api/order/search')

export const postApiOrderSearch = (query: OmsOrderQuery) => searchOrders({requestSource: 'MOBILE', ...query})

/** Frees the goods of an order line from trace codes. */
export const goodsRuleChange = post<unknown, {id: Id<'line'>}>('/api/order/rule/change')

export interface Reason {
  id: Id<'reason'>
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
  reasonConfigDetailId: Id<'reason'>
  reasonContent: string
}

export type OrderOrParcel = {fulfilmentOrderId: Id<'order'>} | {allotOrderId: Id<'parcel'>}

export const cancelOrder = post<unknown, GivenReason & OrderOrParcel & {reasonCode: string | null | undefined}>(
  '/api/order/cancel',
)
export const verifyPickupCode = post<unknown, {fulfilmentOrderId: Id<'order'>; pickupCode: string}>(
  '/api/order/verifyPickupCode',
)

/** If a courier brings the order, `fulfilmentOrderId` is the id of its parcel. */
export const auditPrescription = post<
  unknown,
  {fulfilmentOrderId: Id<'order' | 'parcel'>; auditResult: boolean; shopId: number | undefined}
>('/api/order/auditPrescription')

export interface OfflineAudit {
  prescriptionOMSCode: string
  prescriptionCode: string
  hospitalName: string
  doctorName: string
  doctorAccount?: string
  prescriptionStatusDict: 'WAIT_AUDIT'
  channel: OrderChannel | null | undefined
  prescriptionImage: OmsPaper['prescriptionImage']
  auditOperationTypeDict: 'PASS' | 'REFUSE'
}

export const auditOfflinePrescription = post<unknown, OfflineAudit>('/api/order/auditOfflinePrescription')

// After-sales
export const agreeReverse = post<unknown, {reverseApplyOrderId: Id<'after-sale'>; isRefundShipAmt: boolean}>(
  '/api/order/agreeReverse',
)
export const rejectReverse = post<unknown, GivenReason & {reverseApplyOrderId: Id<'after-sale'>}>(
  '/api/order/rejectReverse',
)
export const confirmReceiveGoods = post<unknown, {reverseApplyOrderId: Id<'after-sale'>}>(
  '/api/order/confirmReceiveGoods',
)
export const refuseReceiveGoods = post<unknown, GivenReason & {reverseApplyOrderId: Id<'after-sale'>}>(
  '/api/order/refuseReceiveGoods',
)
