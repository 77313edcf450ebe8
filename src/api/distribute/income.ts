import {get, post} from '../endpoint'

/** A failure, such as a lost network, is no reason to send somebody to apply: `distributorInfo` says who has. */
export const getApiDistributeIncomeDetail = get('/api/distribute/income/detail')

export const getApiDistributeAssetsAccountDetail = get('/api/distribute/assets-account/detail')
export const getApiDistributePointsAccountDetail = get('/api/distribute/points-account/detail')
export const postApiDistributePointsAccountTrans = post('/api/distribute/points-account/trans')
export const getApiDistributeOrderPage = get('/api/distribute/order/page')
export const getApiDistributeProfitPageWithSummary = get('/api/distribute/profit/page-with-summary')
export const getApiDistributeRankCustomer = get('/api/distribute/rank/customer')
export const getApiDistributeRankProfit = get('/api/distribute/rank/profit')
