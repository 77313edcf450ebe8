import {post} from '../endpoint'

export const postApiTradeConsumptionPage = post('/api/trade/consumption/queryList')
export const postApiTradeConsumptionDetail = post('/api/trade/consumption/consumptionDetail')
export const postApiTradeConsumptionQueryChainInfo = post('/api/trade/consumption/queryChainInfo')
