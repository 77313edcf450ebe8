import {path, post} from '../endpoint'

export const postApiTradeReverseBuyPage = post<
  {reverseTradeOrderPaging?: {count?: number} | null} | null,
  {pageNo: number; pageSize: number; reverseTradeOrderCode?: string}
>('/api/trade/reverse/buy/page')
export const postApiTradeReverseBuyDetailById = ({id, isArchived}: {id: number | string; isArchived: boolean}) =>
  post(path`/api/trade/reverse/buy/detail/${id}?isArchived=${isArchived}`)
export const postApiTradeReverseBuySelectItem = post('/api/trade/reverse/buy/select-item')
export const postApiTradeReverseBuyerRender = post('/api/trade/reverse/buyer/render')
export const postApiTradeReverseBuyerApply = post('/api/trade/reverse/buyer/apply')
export const postApiTradeReverseBuyerReturn = post('/api/trade/reverse/buyer/return')
export const postApiTradeReverseBuyerRevoke = post('/api/trade/reverse/buyer/revoke')
export const postApiTradeReverseBuyerReceive = post('/api/trade/reverse/buyer/receive')
export const postApiTradeReverseTestStopReverse = post('/api/trade/reverse/test/stop-reverse')
