/*
 * Changes a password by means of the old one, or resets it by text message. The reset takes three
 * requests in order: send the code, trade it for a `verifyToken`, then send that token with the
 * new password.
 */
import {post, put} from '../endpoint'

/**
 * `oldPassword` may be null but can't be left out.
 */
export const putApiUserWebPasswordChangePassword = put<unknown, {oldPassword: string | null; newPassword: string}>(
  '/api/user/web/password/change-password',
  {refusal: 'trade.order.operationFailed'},
)
/**
 * The type demands both `receiver` and `mobile`, beside the token from
 * `postApiUserWebPasswordResetSmsCodeVerify`.
 */
export const postApiUserWebPasswordResetBySmsVerifyToken = post<
  unknown,
  {password: string; confirm: string; receiver: string; mobile: string; verifyToken: string}
>('/api/user/web/password/reset-by-sms-verify-token', {refusal: 'trade.order.operationFailed'})
/** The answer's `verifyToken` allows a new password for this number. */
export const postApiUserWebPasswordResetSmsCodeVerify = post<
  {mobile: string; verifyToken: string},
  {mobile: string; smsCode: string; mobilePrefix: number | string; token: string}
>('/api/user/web/password/reset-sms-code-verify')
export const postApiUserWebPasswordSendSms = post<
  unknown,
  {mobile: string; captcha: string; mobilePrefix: number | string; token: string}
>('/api/basic/user-sms/bbc/forget-send-sms-code', {refusal: 'trade.order.operationFailed'})
