import {post} from '../endpoint'

export const postApiTradeReverseBuyerReceive = post('/api/trade/reverse/buyer/receive')
export const postApiTradeReverseTestStopReverse = post('/api/trade/reverse/test/stop-reverse')

export const postApiTradeCartCacheClear = post('/api/trade/cart/cache/clear')
export const postApiTradeCartUserShopCreate = post('/api/trade/cart/user-shop/create')

export const postApiTradeCbeInit = post('/api/trade/cbe/init')
export const postApiTradeCbeQuery = post('/api/trade/cbe/query')
export const postApiTradeCbeCallbackOrder = post('/api/trade/cbe/callback/order')
export const postApiTradeCbeCallbackPay = post('/api/trade/cbe/callback/pay')
export const postApiTradeCbeCallbackLogistic = post('/api/trade/cbe/callback/logistic')
export const postApiTradeCbeCallbackClear = post('/api/trade/cbe/callback/clear')

export const postApiTradeMarketGroupGroupPersonDetailSearch = post('/api/trade/market/group/group-person-detail/search')

export const postApiChronicDisease = post('/api/trade/medicalInsurance/getChronicDisease')
export const postApiThirdOrderId = post('/api/trade/medicalInsurance/submit')
export const postApiTokenHIPPDaLian = post('/api/trade/medicalInsurance/getToken')
export const postApiMedicalPushInfo = post('/api/trade/medical/pushInfo')
export const postApiYybPrepare = post('/api/trade/order/yyb/prepare')

export const postApiTradeOrderStatusCount = post('/api/trade/order/status/count')

export const postApiTradeFulfillmentPackagesToPostpone = post('/api/trade/fulfillment/packages/to-postpone')
export const postApiTradeFulfillmentPackagesPostponeSearch = post('/api/trade/fulfillment/packages/postpone/search')
export const postApiTradeFulfillmentPackageLogisticsSearch = post('/api/trade/fulfillment/package-logistics/search')
export const postApiTradeFulfillmentArriveTimeCheck = post('/api/trade/fulfillment/arrive-time/check')
export const postApiTradeFulfillmentArriveTimeQuery = post('/api/trade/fulfillment/arrive-time/query')

export const postApiTradeOrderPayContractQuery = post('/api/trade/order/pay/contract/query', {payloadIn: 'query'})
export const postApiTradePayAuthority = post('/api/trade/pay/authority')
export const postApiTradePayResult = post('/api/trade/pay/result')
export const postApiTradePayToPay = post('/api/trade/pay/toPay')
