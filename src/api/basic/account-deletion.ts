/*
 * Declares a POST request that takes a token, a mobile number and a captcha.
 */
import {post} from '../endpoint'

export const postApiBasicUserSendDestroySms = post<unknown, {token: string; mobile: string; captcha: string}>(
  '/api/basic/user-sms/bbc/destroy-send-sms-code',
  {refusal: 'trade.order.operationFailed'},
)
