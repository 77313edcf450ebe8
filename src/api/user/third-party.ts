import {get, post} from '../endpoint'

export type SocialAccount = 'qq' | 'wechat' | 'weibo' | 'alipay' | 'apple_app'

/** The place from where somebody signs in. `location` is the JSON text of `{latitude, longitude}`. */
export interface LoginExtra {
  channelType: string
  location: string
}

/**
 * Signs in the user to whom the account belongs. If the mall doesn't know the account, the request fails with
 * "uc.account.need.bind.mobile". The backend then remembers the account until a mobile number is given for it.
 */
type ForLogin<Proof> = Proof & {isApp: true}
type ForBinding<Proof> = Proof & {bind: true}

interface AppleProof {
  authorizationCode: string
  identityToken: string
  appleUserId: string
}

export const postApiUserWebThirdPartAppAlipayAppLogin = post<
  void,
  ForLogin<{code: string; extra: LoginExtra; appName: 'uc'}>
>('/api/user/web/third-part/app/alipay-app/login')
export const postApiUserWebThirdPartAppAppleLogin = post<
  void,
  ForLogin<AppleProof & {appName: 'uc'}> | ForBinding<AppleProof>
>('/api/user/web/third-part/app/apple/login')
export const postApiUserWebThirdPartAppQqLogin = post<
  void,
  ForLogin<{accessToken: string; openId: string}> | ForBinding<{accessToken: string; openId: string}>
>('/api/user/web/third-part/app/qq/login')
export const postApiUserWebThirdPartAppWeChatLogin = post<
  void,
  ForLogin<{code: string; extra: LoginExtra; appName: 'uc'}> | ForBinding<{code: string}>
>('/api/user/web/third-part/app/we-chat/login')
/** Only ties an account to the user. */
export const bindWeibo = post<void, ForBinding<{accessToken: string}>>('/api/user/web/third-part/app/wei-bo/login')
export const signInWithWeibo = post<void, ForLogin<{accessToken: string}>>(
  '/api/user/web/third-part/app/weibo-app/login',
)
/** Signs in a user for whom a partner's gateway vouches. */
export const postApiUserWebThirdPartAppVemkVorlinLogin = post<void, {token?: string; appName: 'uc'}>(
  '/api/user/web/third-part/app/vemk-vorlin/login',
)
/** Ties the account that has just tried to sign in to this mobile number, and signs the user in. */
export const postApiUserWebThirdPartBindMobileBySmsCode = post<
  void,
  {
    isApp: true
    mobile: string
    prefix: number | string
    smsCode: string
    /** The record is empty, because the backend has remembered the account. */
    thirdAccountParam: {}
    extra: Pick<LoginExtra, 'channelType'>
  }
>('/api/user/web/third-part/bind/mobile-by-sms-code')
export const postApiUserWebThirdPartBindMobileSendSmsCode = post<
  unknown,
  {mobile: string; captcha: string; token: string; prefix: number | string}
>('/api/user/web/third-part/bind/mobile-send-sms-code', {refusal: 'trade.order.operationFailed'})
export const getApiUserWebThirdPartListBound = get<SocialAccount[] | null>('/api/user/web/third-part/list-bound')
export const postApiUserWebThirdPartUnbind = post<void, {thirdAccountType: SocialAccount}>(
  '/api/user/web/third-part/unbind',
)
