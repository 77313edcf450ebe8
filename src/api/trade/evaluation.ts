import {post} from '../endpoint'
import type {PagedResult} from '../types'

type Page = {pageNo: number; pageSize: number}

/** Order lines that wait to be evaluated. */
export const postApiTradeOrderCommentQueryPage = post<PagedResult<unknown> | null, Page>(
  '/api/trade/order/comment/query/page',
  {payloadIn: 'query'},
)
export const postApiTradeOrderCommentQueryPageV2 = postApiTradeOrderCommentQueryPage
/** Order lines that were evaluated. */
export const postApiTradeOrderCommentLinePage = post<PagedResult<unknown> | null, Page>(
  '/api/trade/order/comment/line/page',
  {payloadIn: 'query'},
)
export const postApiTradeOrderDetailForComment = post('/api/trade/order/detail/for-comment')
export const postApiTradeOrderCommentQuery = post('/api/trade/order/comment/query', {payloadIn: 'query'})
export const postApiTradeOrderComment = post('/api/trade/order/comment')
