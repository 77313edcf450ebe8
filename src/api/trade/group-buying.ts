import {get, post} from '../endpoint'

export const postApiGroupParam = post('/api/group/buy/param', {ignoreMerchantId: true})
export const postApiGroupSunCode = get('/api/group/buy/sun-code', {ignoreMerchantId: true})
export const postApiTradeMarketGroupGroupOrderSearch = post('/api/trade/market/group/group-order/search')
export const postApiTradeMarketGroupGroupDetailSearch = post('/api/trade/market/group/group-detail/search')
export const postApiTradeMarketGroupGroupIsSucceed = post('/api/trade/market/group/group/is-succeed')
export const postApiTradeMarketGroupProcessingGroupSearch = post('/api/trade/market/group/processing-group/search')
export const postApiTradeMarketGroupGroupPersonDetailSearch = post('/api/trade/market/group/group-person-detail/search')
