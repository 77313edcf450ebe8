import {get, post} from '../endpoint'

export const getApiDistributeDistributorSubordinates = get('/api/distribute/distributor/subordinates')
export const getApiDistributeCustomerPage = get('/api/distribute/customer/page')
export const postDistributeRemarkService = post('/api/distribute/customer/remark')
