import {get, post} from '../endpoint'
import type {LoginExtra} from './third-party'

interface InApp {
  isApp: true
}

interface PhoneLogin extends InApp {
  mobile: string
  captcha: string
  smsCode: string
  prefix: number | string
}

interface PasswordLogin extends InApp {
  /** A mobile number, a user name or an e-mail address. */
  identify: string
  password: string
  captcha?: string
  token: string
}

/** A picture with five letters to copy. The requests that send these letters also send its `token`. */
export const getApiUserWebGetCaptcha = get<{token: string; imageUrl: string}>('/api/user/web/get-captcha')
export const postApiUserWebLoginBuyerIdentify = post<void, PasswordLogin>('/api/user/web/login/buyer/identify')
/** `token` proves that the phone has this number. It comes from the carrier. */
export const postApiUserWebLoginLoginByLocalNumber = post<void, {token: string; extra: {channelType: string}}>(
  '/api/user/web/login/login-by-local-number',
)
export const postApiUserWebLoginLoginBySmsCode = post<void, PhoneLogin & {extra: LoginExtra}>(
  '/api/user/web/login/login-by-sms-code',
)
/** Checks a customer's code when staff order for them. Nobody is signed in, and the answer is the customer's id. */
export const postApiUserWebCheckBySmsCode = post<number, PhoneLogin>('/api/user/web/check-by-sms-code')
/** Tells whether a login to this account needs a captcha. */
export const getApiUserWebLoginLoginCaptchaChallenge = get<boolean, {identify: string}>(
  '/api/user/web/login/login-captcha-challenge',
)
export const postApiUserWebLoginLogout = post('/api/user/web/login/logout')
export const postApiUserWebLoginLoginSendSmsCode = post<
  unknown,
  Pick<PhoneLogin, 'mobile' | 'captcha' | 'prefix'> & {token: string}
>('/api/basic/user-sms/bbc/login-send-sms-code', {refusal: 'trade.order.operationFailed'})
