import {get, post, put} from '../endpoint'

export const getApiUserWebCheckPwdExpired = get('/api/user/web/check-pwd-expired', {payloadIn: 'body'})
export const putApiUserWebPasswordChangePassword = put<unknown, {oldPassword: string | null; newPassword: string}>(
  '/api/user/web/password/change-password',
)
export const postApiUserWebPasswordResetByEmail = post('/api/user/web/password/reset-by-email')
export const postApiUserWebPasswordResetBySms = post('/api/user/web/password/reset-by-sms')
export const postApiUserWebPasswordResetBySmsVerifyToken = post<
  boolean | null,
  {password: string; confirm: string; receiver: string; mobile: string; verifyToken: string}
>('/api/user/web/password/reset-by-sms-verify-token')
export const postApiUserWebPasswordResetByVerifyToken = post('/api/user/web/password/reset-by-verify-token')
export const postApiUserWebPasswordResetEmailCodeVerify = post('/api/user/web/password/reset-email-code-verify')
export const postApiUserWebPasswordResetPassword = post('/api/user/web/password/reset-password')
/** The token allows a new password for the number. */
export const postApiUserWebPasswordResetSmsCodeVerify = post<
  {mobile: string; verifyToken: string},
  {mobile: string; smsCode: string; mobilePrefix: number | string; token: string}
>('/api/user/web/password/reset-sms-code-verify')
export const postApiUserWebPasswordSendEmail = post('/api/user/web/password/send-email')
export const postApiUserWebPasswordSendSms = post<
  unknown,
  {mobile: string; captcha: string; mobilePrefix: number | string; token: string}
>('/api/basic/user-sms/bbc/forget-send-sms-code')
