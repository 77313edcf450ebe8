import {get, post} from '../endpoint'
import type {LoginExtra} from './third-party'

/** What every way of signing in sends. */
interface InApp {
  isApp: true
}

/** Three things by which a person proves that a number is theirs. */
interface PhoneLogin extends InApp {
  mobile: string
  /** The letters of the picture. */
  captcha: string
  smsCode: string
  /** The country's calling code. */
  prefix: number | string
}

interface PasswordLogin extends InApp {
  /** A mobile number, a user name or an e-mail address. */
  identify: string
  password: string
  /** The letters of the picture, if the account needs them. */
  captcha?: string
  /** Of the picture, or empty. */
  token: string
}

/** A picture with five letters to copy. Whoever sends them names its `token`. */
export const getApiUserWebGetCaptcha = get<{token: string; imageUrl: string}>('/api/user/web/get-captcha')
export const postApiUserWebLoginBuyerIdentify = post<void, PasswordLogin>('/api/user/web/login/buyer/identify')
/** `token` is the carrier's proof of the phone's own number. */
export const postApiUserWebLoginLoginByLocalNumber = post<void, {token: string; extra: {channelType: string}}>(
  '/api/user/web/login/login-by-local-number',
)
export const postApiUserWebLoginLoginBySmsCode = post<void, PhoneLogin & {extra: LoginExtra}>(
  '/api/user/web/login/login-by-sms-code',
)
/** For staff who order for a customer: signs nobody in, and answers the customer's id. */
export const postApiUserWebCheckBySmsCode = post<number, PhoneLogin>('/api/user/web/check-by-sms-code')
/** Whether an account must also copy a picture's letters. */
export const getApiUserWebLoginLoginCaptchaChallenge = get<boolean, {identify: string}>(
  '/api/user/web/login/login-captcha-challenge',
)
export const postApiUserWebLoginLogout = post('/api/user/web/login/logout')
/** Answers something true once the code is on its way. */
export const postApiUserWebLoginLoginSendSmsCode = post<
  unknown,
  Pick<PhoneLogin, 'mobile' | 'captcha' | 'prefix'> & {token: string}
>('/api/basic/user-sms/bbc/login-send-sms-code')
