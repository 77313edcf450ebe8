import type {Id, PagedResult} from '@/api/types'
import {post} from '../endpoint'
import type {OrderOrParcel} from './orders'

export interface RefundLine {
  id: Id<'line'>
  itemName?: string | null
  skuOMSCode?: string | null
  skuPlatformCode?: string | null
  material?: {bizBarcode?: string | null} | null
  originPrice?: {value?: number | null} | null
  dealQty?: number | null
  imageUrl?: string | null
  // Goods that are to be checked have their names and codes in these fields.
  thingName?: string | null
  upc?: string | null
  posCode?: string | null
  price?: number | null
}

/**
 * Orders that a rider brings are named by their own id, and all others by that of their parcel. This also holds for
 * `partRefund`.
 */
export const getPartRefund = post<
  {fulfilmentOrderLineBOList?: RefundLine[] | null; allotOrderLineBOList?: RefundLine[] | null} | null,
  OrderOrParcel
>('/api/order/getPartRefund')

export type PartRefund = OrderOrParcel & {
  partRefundLineTOList: ({refundNum: number} & ({fulfillmentLineId: Id<'line'>} | {allotOrderLineId: Id<'line'>}))[]
  /** A `REFUND_TYPES`. */
  applyType: string
  isRefundShipAmt: boolean
}

export const partRefund = post<unknown, PartRefund>('/api/order/partRefund')

/** A piece of goods that staff check before they hand it over. Pieces with the same `posCode` are the same goods. */
export interface Thing extends Omit<RefundLine, 'id'> {
  id?: number
  /** True if the piece has a trace code, which staff must enter. */
  hasTraceCode?: boolean | null
  /** True if the trace codes of these goods follow no rule. */
  whiteList?: boolean | null
  /** The backend needs this field back. The app doesn't read it. */
  yfyl?: unknown
}

/** The backend sends more fields than these. They must all go back as they came. */
export interface ReviewInfo {
  allotOrderId?: Id<'parcel'> | null
  thingsToCharge?: Thing[] | null
}

export const getPartReviewInfo = post<ReviewInfo | null, {fulfilmentOrderCode: Id<'order' | 'parcel'>}>(
  '/api/order/get/reviewInfo',
)

export interface Lot {
  id: number
  /** The number of the batch. `lotCount` is how many pieces of the batch there are. */
  lotId: string
  lotCount?: number | null
}

const findLots = post<
  PagedResult<Lot> | Lot[] | null,
  {requestSource: 'MOBILE'; pageNo: number; pageSize: number} & Pick<Thing, 'posCode'> &
    Pick<ReviewInfo, 'allotOrderId'>
>('/api/order/get/lotNo')

export const postApiGetLotNo = (query: Omit<Parameters<typeof findLots>[0], 'requestSource'>) =>
  findLots({requestSource: 'MOBILE', ...query})

export interface CheckedPiece {
  lotIdModel: Partial<Lot>
  traceCode: string
  isRepeatOrderTraceCode?: boolean
}

export interface ReviewedThing extends Omit<Thing, 'material' | 'originPrice'>, Partial<CheckedPiece> {
  bizBarcode?: string | null | undefined
  unitPrice?: number | null | undefined
  allotOrderId?: Id<'parcel'> | null | undefined
  /**
   * Stands in place of the trace code if the goods' codes follow no rule and staff have entered zeros (0), nines or
   * nothing (9).
   */
  actualHasTraceCode?: 0 | 9
  detailInfo?: CheckedPiece[]
}

/** `errorMsg` has a line for each trace code that was sold before. The line begins with the code. */
export const getPartReview = post<
  {isSuccess?: boolean | null; errorMsg?: string | null} | null,
  Omit<ReviewInfo, 'thingsToCharge'> & {thingsToCharge: ReviewedThing[]}
>('/api/order/review')
