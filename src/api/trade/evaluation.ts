import {post} from '../endpoint'
import type {CommentRecord} from '../item/comment'
import type {PagedResult} from '../types'
import type {BoughtSku, SellingShop, TradeOrder} from './order'

type Page = {pageNo: number; pageSize: number}
type OrderPage = Page & {isArchived?: boolean; fuzzyValue?: string}

export interface EvaluatedLine {
  id: number
  sku?: BoughtSku | null
  tradeQty?: number | null
  comment?: CommentRecord | null
}

/** An evaluation, or an addition to an earlier one. */
export interface CommentCreateRequest {
  /** The evaluation that gets this addition, or -1 for a new evaluation. */
  topId: number
  /** An addition has -1 here. */
  parentId?: number
  content: string
  /** The id of the order line. */
  targetId: number
  targetType: string
  images: {files: {url: string}[]}
  /** Stars from 1 to 5. An addition has none. */
  rateDict?: number
  commentator: {id?: number}
  commentatorTypeDict: string
  /** The id of the shop SKU. By this id, the item's page finds the evaluation. */
  assistTargetId?: number
}

/** Orders that wait to be evaluated. */
export const postApiTradeOrderCommentQueryPage = post<PagedResult<TradeOrder> | null, OrderPage>(
  '/api/trade/order/comment/query/page',
  {payloadIn: 'query'},
)
export const postApiTradeOrderCommentQueryPageV2 = postApiTradeOrderCommentQueryPage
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
  {msg?: string | null} | null,
  {commentCreateRequestList: CommentCreateRequest[]}
>('/api/trade/order/comment', {refusal: 'trade.afterSales.sfdoortodoor.submitFailed', needsData: 'success'})
