import type {PagedResult} from '@/api/types'
import {post} from '../endpoint'

/** A store whose orders a member of staff handles. */
export interface ManagedStore {
  id: number
  name?: string
  fullAddress?: string | null
}

/** Answers an empty list, or nothing, to whoever manages no store. */
export const queryUserStore = post<ManagedStore[] | null, {name?: string}>('/api/mobile/common/queryUserStore', {
  ignoreMerchantId: true,
  ignoreJudgeSuccess: true,
})

/** By the key of a tab. -1, perhaps as a text: the store doesn't work that way, and has no such tab. */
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

/** Where an order was placed: in this mall, or on somebody else's platform. */
interface OrderChannel {
  id?: number
  channelCode?: string | null
  channelName?: string | null
}

export interface OmsOrderLine {
  id: number
  itemImage?: string | null
  itemName?: string | null
  /** `thingCode` names the goods of an express order, `skuOMSCode` those of any other. */
  material?: {bizBarcode?: string | null; thingCode?: string | null} | null
  skuOMSCode?: string | null
  originPrice?: Amount | null
  dealQty?: number | null
  // Of an after-sale
  itemPlatformCode?: string | null
  itemPosCode?: string | null
  applyRefundAmt?: Amount | null
  applyReturnQty?: number | null
}

/** An order as the store handles it. Anything may be missing. */
interface SaleOrder {
  channel?: OrderChannel | null
  fulfilmentOrderCode?: string | null
  platformOrderCode?: string | null
  buyerName?: string | null
  buyerPhone?: string | null
  /** Leads to the buyer without telling their number. */
  buyerEncryptPhone?: string | null
  /** The address up to the district, and the rest of it. */
  buyerDistrictList?: string | null
  buyerDetailAddress?: string | null
  remark?: string | null
  createdTradeOrderTime?: number | null
  appointmentTime?: number | null
}

/**
 * A row of the desk. Of an order that a courier brings, `id` is that of its parcel, and `fulfilmentOrder` the order; of
 * an after-sale and of a prescription from elsewhere it is their own.
 */
export interface OmsOrder extends SaleOrder {
  id: number
  /** Of the day. */
  serialNumber?: number | string | null
  /** What can be done now: plain codes. */
  operationList?: string[] | null
  /** Its goods were checked: from then on it is neither cancelled nor refunded in part. */
  isReviewed?: boolean | null
  shop?: {id?: number} | null
  fulfilmentOrderLineBOList?: OmsOrderLine[] | null
  /** Pictures. A prescription from elsewhere has one, as a text. */
  prescriptionImage?: string[] | string | null

  // By courier
  allotOrderCode?: string | null
  allotOrderLineBOList?: OmsOrderLine[] | null
  expressOrderCode?: string | null
  carrierName?: string | null
  fulfilmentOrder?: {id?: number} | null

  // An after-sale, and the order that it belongs to
  code?: string | null
  platformReverseOrderCode?: string | null
  applyType?: string | null
  applyReason?: string | null
  reverseSKUImage?: string[] | null
  initiateSaleOrder?: SaleOrder | null
  relationPlatformOrder?: string | null
  createdAt?: number | null
  reverseApplyLines?: OmsOrderLine[] | null

  // A prescription from elsewhere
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
  /** A number of the order, or of its platform, or of the day. */
  queryParams?: string | undefined
  storeId: number | undefined
  /** "PICK_UP", "FLASH", "EXPRESS" or "OFFLINE". */
  orderType: string
  /** Empty where an order type has no tabs. */
  tabType: string
  // One order alone
  fulfilmentOrderCode?: string
  allotOrderCode?: string
  prescriptionOMSCode?: string
}

const searchOrders = post<PagedResult<OmsOrder> | null, OmsOrderQuery & {requestSource: 'MOBILE'}>('/api/order/search')

export const postApiOrderSearch = (query: OmsOrderQuery) => searchOrders({requestSource: 'MOBILE', ...query})

/** From then on a line needs no trace codes. */
export const goodsRuleChange = post<unknown, {id: number}>('/api/order/rule/change')

export interface Reason {
  id: number
  reason: string
  reasonCode?: string | null
}

export interface ReasonQuery {
  channelId: number | undefined
  reasonConfigTypeDict: 'CANCEL_FULFILMENT' | 'REJECT_REVERSE'
  /** When staff refuse: before the goods come back, or once they have looked at them. */
  reverseReasonConfigTypeDict?: 'REJECT_AUDIT' | 'REJECT_QC'
}

/** For what staff can cancel an order, or refuse an after-sale. */
export const getReasonList = post<{data?: Reason[] | null} | null, ReasonQuery>('/api/order/getReasonList')

interface GivenReason {
  reasonConfigDetailId: number
  reasonContent: string
}

/** An order by its own id, or by that of its parcel. */
export type OrderOrParcel = {fulfilmentOrderId: number} | {allotOrderId: number}

export const cancelOrder = post<unknown, GivenReason & OrderOrParcel & {reasonCode: string | null | undefined}>(
  '/api/order/cancel',
)
export const verifyPickupCode = post<unknown, {fulfilmentOrderId: number; pickupCode: string}>(
  '/api/order/verifyPickupCode',
)

// Prescriptions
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
