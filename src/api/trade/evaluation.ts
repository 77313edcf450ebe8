import {post} from '../endpoint'

export const postApiTradeOrderCommentQueryPage = post('/api/trade/order/comment/query/page', {payloadIn: 'query'})
export const postApiTradeOrderCommentQueryPageV2 = postApiTradeOrderCommentQueryPage
export const postApiTradeOrderCommentLinePage = post('/api/trade/order/comment/line/page', {payloadIn: 'query'})
export const postApiTradeOrderDetailForComment = post('/api/trade/order/detail/for-comment')
export const postApiTradeOrderCommentQuery = post('/api/trade/order/comment/query', {payloadIn: 'query'})
export const postApiTradeOrderComment = post('/api/trade/order/comment')
