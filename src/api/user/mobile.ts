import {get, post} from '../endpoint'

export interface CallingCode {
  countryCode: string
  /** The text "(null)" means that there is no code. */
  phoneCode: number | string
  countryName: string
  countryPinyin?: string
}

/** `receiver` is the mobile number. */
interface WithCaptcha {
  receiver: string
  captcha: string
}

interface SmsNotice {
  noticeType: 'SMS'
  noticeToken: ''
}

/** The JSON text of a list of `CallingCode`. */
export const getApiUserWebMobileGetMobileprefixlist = get<string | null>('/api/user/web/mobile/get-mobileprefixlist')
export const postApiUserWebMobileReset = post<
  unknown,
  WithCaptcha & {verifyCode: string; verifyToken: string; mobilePrefix: number | string}
>('/api/user/web/mobile/reset', {refusal: 'trade.order.operationFailed', needsData: true})
/** Checks the old number. The answer's `verifyToken` allows the change to a new one. */
export const postApiUserWebMobileResetCheckSmsCode = post<
  {passed?: boolean; verifyToken?: string} | null,
  WithCaptcha & SmsNotice & {verifyCode: string; needVerifyToken: true}
>('/api/user/web/mobile/reset/check-sms-code')
export const postApiUserWebMobileResetSendSms = post<
  unknown,
  WithCaptcha & SmsNotice & {token: string; mobilePrefix?: number | string}
>('/api/basic/user-sms/bbc/reset-phone-send-sms', {refusal: 'trade.order.operationFailed'})
