import {get, post} from '../endpoint'

export const postApiUserWebMobileBind = post('/api/user/web/mobile/bind')
export const postApiUserWebMobileBindSendSmsCode = post('/api/user/web/mobile/bind/send-sms-code')
export const getApiUserWebMobileGetMobileprefixlist = get('/api/user/web/mobile/get-mobileprefixlist')
export const postApiUserWebMobileReset = post('/api/user/web/mobile/reset')
export const postApiUserWebMobileResetCheckSmsCode = post('/api/user/web/mobile/reset/check-sms-code')
export const postApiUserWebMobileResetSendSmsNoCaptcha = post('/api/user/web/mobile/reset/send-sms-no-captcha')
export const postApiUserWebMobileUnbind = post('/api/user/web/mobile/unbind')
export const postApiUserWebMobileUnbindSendSmsCode = post('/api/user/web/mobile/unbind/send-sms-code')
export const postApiUserWebMobileVerifyCheckSmsCode = post('/api/user/web/mobile/verify/check-sms-code')
export const postApiUserWebMobileVerifySendSms = post('/api/user/web/mobile/verify/send-sms')
export const postApiUserWebMobileResetSendSms = post('/api/basic/user-sms/bbc/reset-phone-send-sms')
