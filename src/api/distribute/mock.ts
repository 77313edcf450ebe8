/*
 * Declares requests to the mock and test addresses of the distribution service. Importing them
 * sends nothing, since each constant is a function that sends when called. No types are given, so
 * a call takes no payload and its answer is `unknown`.
 */
import {get, post, put} from '../endpoint'

export const postApiDistributeMockOrderPay = post('/api/distribute/mock/order/pay')
export const putApiDistributeMockOrderConfirm = put('/api/distribute/mock/order/confirm')
export const putApiDistributeMockOrderFinish = put('/api/distribute/mock/order/finish')
export const postApiDistributeMockOrderReverse = post('/api/distribute/mock/order/reverse')
export const putApiDistributeMockOrderReverseCancel = put('/api/distribute/mock/order/reverse-cancel')
export const putApiDistributeMockOrderReverseFinish = put('/api/distribute/mock/order/reverse-finish')
export const getApiDistributeTestCalculatePoints = get('/api/distribute/test/calculatePoints')
export const getApiDistributeTestGrant = get('/api/distribute/test/grant')
export const getApiDistributeTestPointRule = get('/api/distribute/test/pointRule')
