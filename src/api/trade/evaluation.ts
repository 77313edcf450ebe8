import {post} from '../endpoint'
import type {CommentRecord} from '../item/comment'
import type {PagedResult} from '../types'
import type {BoughtSku, SellingShop, TradeOrder} from './order'

type Page = {pageNo: number; pageSize: number}
type OrderPage = Page & {isArchived?: boolean; fuzzyValue?: string}

/** Of an order, with what its buyer has said. */
export interface EvaluatedLine {
  id: number
  sku?: BoughtSku | null
  tradeQty?: number | null
  comment?: CommentRecord | null
}

/** An evaluation, or what a buyer adds to one. */
export interface CommentCreateRequest {
  /** The evaluation to which it is added; -1 for a new one. */
  topId: number
  /** Of an addition: -1. */
  parentId?: number
  content: string
  /** The order line. */
  targetId: number
  targetType: string
  images: {files: {url: string}[]}
  /** Stars, 1 to 5. An addition has none. */
  rateDict?: number
  commentator: {id?: number}
  commentatorTypeDict: string
  /** The shop SKU: its item's page finds the evaluation by it. */
  assistTargetId?: number
}

/** Orders that wait to be evaluated. */
export const postApiTradeOrderCommentQueryPage = post<PagedResult<TradeOrder> | null, OrderPage>(
  '/api/trade/order/comment/query/page',
  {payloadIn: 'query'},
)
export const postApiTradeOrderCommentQueryPageV2 = postApiTradeOrderCommentQueryPage
/** Order lines that were evaluated. */
export const postApiTradeOrderCommentLinePage = post<PagedResult<EvaluatedLine> | null, Page>(
  '/api/trade/order/comment/line/page',
  {payloadIn: 'query'},
)
export const postApiTradeOrderDetailForComment = post<
  {tradeOrderLineList?: {id: number; shopSku?: BoughtSku | null; shop?: SellingShop | null}[] | null} | null,
  {tradeOrderId: number}
>('/api/trade/order/detail/for-comment')
export const postApiTradeOrderCommentQuery = post<
  {comment?: (Pick<CommentRecord, 'reviewComments'> & {targetId: number}) | null; sku?: BoughtSku | null} | null,
  {commentId: number}
>('/api/trade/order/comment/query', {payloadIn: 'query'})
export const postApiTradeOrderComment = post<
  {success?: boolean | null; msg?: string | null} | null,
  {commentCreateRequestList: CommentCreateRequest[]}
>('/api/trade/order/comment')
