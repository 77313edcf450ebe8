/*
 * Binds six paths under `/api/trade/cbe` to `post`, without type arguments or options, so nothing
 * here describes what they take or answer.
 */
import {post} from '../endpoint'

export const postApiTradeCbeInit = post('/api/trade/cbe/init')
export const postApiTradeCbeQuery = post('/api/trade/cbe/query')
export const postApiTradeCbeCallbackOrder = post('/api/trade/cbe/callback/order')
export const postApiTradeCbeCallbackPay = post('/api/trade/cbe/callback/pay')
export const postApiTradeCbeCallbackLogistic = post('/api/trade/cbe/callback/logistic')
export const postApiTradeCbeCallbackClear = post('/api/trade/cbe/callback/clear')
