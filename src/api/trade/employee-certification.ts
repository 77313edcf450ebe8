import {post} from '../endpoint'

/** Certifies the user by the phone number. */
export const getApiEmployeeCertification = post('/api/trade/order/query/Lindmoore/IAM/Auth')

export const getApiQueryEmployeeCertification = post('/api/trade/order/query/Lindmoore/employee', {payloadIn: 'query'})
