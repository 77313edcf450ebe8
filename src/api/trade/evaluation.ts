import {post} from '../endpoint'
import type {CommentRecord} from '../item/comment'
import type {PagedResult} from '../types'

type Page = {pageNo: number; pageSize: number}

/** A pack as an order line has it. */
export interface BoughtSku {
  shopItemId?: number
  shopId?: number
  name?: string | null
  image?: string | null
  shopItem?: {itemName?: string | null; mainImage?: string | null} | null
  salePrc?: number | null
  prc?: {value?: number | null} | null
  /** "WEIGH" is sold by weight, in `marketingUnit`. */
  businessType?: string | null
  marketingUnit?: string | null
}

/** Of an order, with what its buyer has said. */
export interface EvaluatedLine {
  id: number
  sku?: BoughtSku | null
  tradeQty?: number | null
  comment: CommentRecord
}

/** Order lines that wait to be evaluated. */
export const postApiTradeOrderCommentQueryPage = post<PagedResult<unknown> | null, Page>(
  '/api/trade/order/comment/query/page',
  {payloadIn: 'query'},
)
export const postApiTradeOrderCommentQueryPageV2 = postApiTradeOrderCommentQueryPage
/** Order lines that were evaluated. */
export const postApiTradeOrderCommentLinePage = post<PagedResult<EvaluatedLine> | null, Page>(
  '/api/trade/order/comment/line/page',
  {payloadIn: 'query'},
)
export const postApiTradeOrderDetailForComment = post('/api/trade/order/detail/for-comment')
export const postApiTradeOrderCommentQuery = post('/api/trade/order/comment/query', {payloadIn: 'query'})
export const postApiTradeOrderComment = post('/api/trade/order/comment')
