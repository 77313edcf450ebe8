import {get, path, post, put} from '../endpoint'

export const getChildrenProtectVisit = post('/api/basic/childrenProtect/visitData')

export const getApiDistributeApplyQueryLatestRecord = get('/api/distribute/apply/query-latest-record')
export const getApiDistributeLevelDetailById = ({id}: {id: number}) => get(path`/api/distribute/level/detail/${id}`)

export const getApiDistributePointsAccountDetail = get('/api/distribute/points-account/detail')
export const postApiDistributePointsAccountTrans = post('/api/distribute/points-account/trans')

export const postApiDistributeMockOrderPay = post('/api/distribute/mock/order/pay')
export const putApiDistributeMockOrderConfirm = put('/api/distribute/mock/order/confirm')
export const putApiDistributeMockOrderFinish = put('/api/distribute/mock/order/finish')
export const postApiDistributeMockOrderReverse = post('/api/distribute/mock/order/reverse')
export const putApiDistributeMockOrderReverseCancel = put('/api/distribute/mock/order/reverse-cancel')
export const putApiDistributeMockOrderReverseFinish = put('/api/distribute/mock/order/reverse-finish')
export const getApiDistributeTestCalculatePoints = get('/api/distribute/test/calculatePoints')
export const getApiDistributeTestGrant = get('/api/distribute/test/grant')
export const getApiDistributeTestPointRule = get('/api/distribute/test/pointRule')

export const postApiDistributeShopItemCommissionByShopSkuId = ({shopSkuId}: {shopSkuId: number}) =>
  post(path`/api/distribute/shopItem/commission/${shopSkuId}`)
export const postApiDistributeItemPageItem = post('/api/distribute/item/page-item')

export const getApiDistributeWithdrawAddressDetailById = ({id}: {id: number}) =>
  get(path`/api/distribute/withdraw-address/detail/${id}`)
export const putApiDistributeWithdrawAddressDeleteAll = put('/api/distribute/withdraw-address/delete/all')
export const getDistributeBankListService = post('/api/distribute/withdraw-address/bank/query')
export const doSignService = post('/api/distribute/withdraw-address/sign')
