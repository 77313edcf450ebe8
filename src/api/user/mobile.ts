import {get, post} from '../endpoint'

/** Of a country or region. */
export interface CallingCode {
  /** Its key, such as "CN". */
  countryCode: string
  /** The text "(null)" stands for none. */
  phoneCode: number | string
  countryName: string
  countryPinyin?: string
}

/** A number, and the letters of the picture beside it. */
interface Numbered {
  receiver: string
  captcha: string
}

/** The only kind of message, which has no token of its own. */
interface Notice {
  noticeType: 'SMS'
  noticeToken: ''
}

/** JSON: a list of `CallingCode`. */
export const getApiUserWebMobileGetMobileprefixlist = get<string | null>('/api/user/web/mobile/get-mobileprefixlist')
export const postApiUserWebMobileReset = post<
  unknown,
  Numbered & {verifyCode: string; verifyToken: string; mobilePrefix: number | string}
>('/api/user/web/mobile/reset')
/** Checks the old number. The new one then needs the token. */
export const postApiUserWebMobileResetCheckSmsCode = post<
  {passed?: boolean; verifyToken?: string} | null,
  Numbered & Notice & {verifyCode: string; needVerifyToken: true}
>('/api/user/web/mobile/reset/check-sms-code')
export const postApiUserWebMobileResetSendSms = post<
  unknown,
  Numbered & Notice & {token: string; mobilePrefix?: number | string}
>('/api/basic/user-sms/bbc/reset-phone-send-sms')
