import type {PagedResult} from '@/api/types'
import {post} from '../endpoint'
import type {OrderOrParcel} from './orders'

/** A line that can be refunded in part. */
export interface RefundLine {
  id: number
  itemName?: string | null
  skuOMSCode?: string | null
  skuPlatformCode?: string | null
  material?: {bizBarcode?: string | null} | null
  originPrice?: {value?: number | null} | null
  /** How many were sold. */
  dealQty?: number | null
  imageUrl?: string | null
  // What goods to be checked are called
  thingName?: string | null
  upc?: string | null
  posCode?: string | null
  price?: number | null
}

/** Here and when goods are refunded, only orders that a rider brings are named by their own id. */
export const getPartRefund = post<
  {fulfilmentOrderLineBOList?: RefundLine[] | null; allotOrderLineBOList?: RefundLine[] | null} | null,
  OrderOrParcel
>('/api/order/getPartRefund')

export type PartRefund = OrderOrParcel & {
  partRefundLineTOList: ({refundNum: number} & ({fulfillmentLineId: number} | {allotOrderLineId: number}))[]
  /** A `REFUND_TYPES`. */
  applyType: string
  isRefundShipAmt: boolean
}

export const partRefund = post<unknown, PartRefund>('/api/order/partRefund')

/** One piece that is handed over. Pieces with one `posCode` are the same goods. */
export interface Thing extends Omit<RefundLine, 'id'> {
  id?: number
  /** Each piece has a trace code, which is told. */
  hasTraceCode?: boolean | null
  /** Its codes follow no rule. */
  whiteList?: boolean | null
  /** Carried along for the backend. */
  yfyl?: unknown
}

/** What else the backend has sent goes back as it came. */
export interface ReviewInfo {
  allotOrderId?: number | null
  thingsToCharge?: Thing[] | null
}

export const getPartReviewInfo = post<ReviewInfo | null, {fulfilmentOrderCode: number}>('/api/order/get/reviewInfo')

export interface Lot {
  id: number
  /** The number of the batch, and how many pieces of it there are. */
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

/** What was filled in for one piece. */
export interface CheckedPiece {
  /** Its batch. Empty until one is chosen. */
  lotIdModel: Partial<Lot>
  traceCode: string
  /** The backend has refused the code, since it was sold before. */
  isRepeatOrderTraceCode?: boolean
}

/** A piece as it was checked. */
export interface ReviewedThing extends Omit<Thing, 'material' | 'originPrice'>, Partial<CheckedPiece> {
  bizBarcode?: string | null | undefined
  unitPrice?: number | null | undefined
  allotOrderId?: number | null | undefined
  /** In place of a code: 0 or 9, for goods whose codes follow no rule. */
  actualHasTraceCode?: 0 | 9
  /** All pieces of the same goods, as they were filled in. */
  detailInfo?: CheckedPiece[]
}

/** `errorMsg`: a line for each code that was sold before, which it begins with. */
export const getPartReview = post<
  {isSuccess?: boolean | null; errorMsg?: string | null} | null,
  Omit<ReviewInfo, 'thingsToCharge'> & {thingsToCharge: ReviewedThing[]}
>('/api/order/review')
