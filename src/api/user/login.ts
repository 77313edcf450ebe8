import {get, post} from '../endpoint'

export const postApiUserWebCheckCaptcha = post('/api/user/web/check-captcha')
export const getApiUserWebGetCaptcha = get('/api/user/web/get-captcha')
export const getApiUserWebGetTenantCaptcha = get('/api/user/web/get-tenant-captcha')
export const postApiUserWebGuestGuestEncryped = post('/api/user/web/guest/guest-encryped')
export const getApiUserWebGuestLoginByEncryped = get('/api/user/web/guest/login-by-encryped')
export const getApiUserWebGuestSignCaptchaChallenge = get('/api/user/web/guest/sign-captcha-challenge')
export const postApiUserWebGuestSignUpByGuest = post('/api/user/web/guest/sign-up-by-guest')
export const postApiUserWebLoginBuyerIdentify = post<void, {identify: string; password: string}>(
  '/api/user/web/login/buyer/identify',
)
export const postApiUserWebLoginEmail = post('/api/user/web/login/email')
export const postApiUserWebLoginIdentify = post('/api/user/web/login/identify')
export const postApiUserWebLoginIdentifyVerify = post('/api/user/web/login/identify-verify')
export const postApiUserWebLoginLoginByEmailCode = post('/api/user/web/login/login-by-email-code')
export const postApiUserWebLoginLoginByEmailCodeAfterVerify = post(
  '/api/user/web/login/login-by-email-code-after-verify',
)
export const postApiUserWebLoginLoginByLocalNumber = post('/api/user/web/login/login-by-local-number')
export const postApiUserWebLoginLoginBySmsCode = post('/api/user/web/login/login-by-sms-code')
export const getApiUserWebLoginLoginCaptchaChallenge = get('/api/user/web/login/login-captcha-challenge')
export const postApiUserWebLoginLoginSendEmailCode = post('/api/user/web/login/login-send-email-code')
export const postApiUserWebLoginLogout = post('/api/user/web/login/logout')
export const postApiUserWebLoginMobile = post('/api/user/web/login/mobile')
export const getApiUserWebLoginRedirectUrl = get('/api/user/web/login/redirect-url')
export const postApiUserWebLoginUsername = post('/api/user/web/login/username')
export const getApiUserWebSamlSsoCallback = get('/api/user/web/saml/sso/callback')
export const postApiUserWebSamlSsoCallback = post('/api/user/web/saml/sso/callback', {payloadIn: 'query'})
export const getApiUserWebSamlSsoLogin = get('/api/user/web/saml/sso/login')
export const postApiUserWebToken = post('/api/user/web/token')
export const getApiUserWebPellmarLogin = get('/api/user/web/pellmar/login')
export const getApiUserWebPellmarLogout = get('/api/user/web/pellmar/logout')
export const postApiUserWebLoginLoginSendSmsCode = post('/api/basic/user-sms/bbc/login-send-sms-code')
