import {get, post, put} from '../endpoint'

export const getApiUserWebCheckPwdExpired = get('/api/user/web/check-pwd-expired', {payloadIn: 'body'})
export const putApiUserWebPasswordChangePassword = put('/api/user/web/password/change-password')
export const postApiUserWebPasswordResetByEmail = post('/api/user/web/password/reset-by-email')
export const postApiUserWebPasswordResetBySms = post('/api/user/web/password/reset-by-sms')
export const postApiUserWebPasswordResetBySmsVerifyToken = post('/api/user/web/password/reset-by-sms-verify-token')
export const postApiUserWebPasswordResetByVerifyToken = post('/api/user/web/password/reset-by-verify-token')
export const postApiUserWebPasswordResetEmailCodeVerify = post('/api/user/web/password/reset-email-code-verify')
export const postApiUserWebPasswordResetPassword = post('/api/user/web/password/reset-password')
export const postApiUserWebPasswordResetSmsCodeVerify = post('/api/user/web/password/reset-sms-code-verify')
export const postApiUserWebPasswordSendEmail = post('/api/user/web/password/send-email')
export const postApiUserWebPasswordSendSms = post('/api/basic/user-sms/bbc/forget-send-sms-code')
