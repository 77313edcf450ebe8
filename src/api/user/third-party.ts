import {get, post} from '../endpoint'

/** Of an account elsewhere, as the backend calls it. */
export type SocialAccount = 'qq' | 'wechat' | 'weibo' | 'alipay' | 'apple_app'

/** From where somebody signs in. `location` is the JSON text of {latitude, longitude}. */
export interface LoginExtra {
  channelType: string
  location: string
}

/**
 * `isApp` signs in whom the account belongs to. If the mall doesn't know it, the answer is the failure
 * "uc.account.need.bind.mobile", and the backend keeps it for the number that comes next.
 */
type ForLogin<Proof> = Proof & {isApp: true}
/** Ties the account to the user who is signed in. */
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
/** For binding. Logins go to the next one. */
export const postApiUserWebThirdPartAppWeiBoLogin = post<void, ForBinding<{accessToken: string}>>(
  '/api/user/web/third-part/app/wei-bo/login',
)
export const postApiUserWebThirdPartAppWeiboAppLogin = post<void, ForLogin<{accessToken: string}>>(
  '/api/user/web/third-part/app/weibo-app/login',
)
/** Signs in whom a partner's gateway vouches for. */
export const postApiUserWebThirdPartAppVemkVorlinLogin = post<void, {token?: string; appName: 'uc'}>(
  '/api/user/web/third-part/app/vemk-vorlin/login',
)
/** Ties the account that has just tried to sign in to this number, and signs it in. */
export const postApiUserWebThirdPartBindMobileBySmsCode = post<
  void,
  {
    isApp: true
    mobile: string
    prefix: number | string
    smsCode: string
    /** Empty: the backend has kept the account. */
    thirdAccountParam: {}
    extra: Pick<LoginExtra, 'channelType'>
  }
>('/api/user/web/third-part/bind/mobile-by-sms-code')
export const postApiUserWebThirdPartBindMobileSendSmsCode = post<
  unknown,
  {mobile: string; captcha: string; token: string; prefix: number | string}
>('/api/user/web/third-part/bind/mobile-send-sms-code')
export const getApiUserWebThirdPartListBound = get<SocialAccount[] | null>('/api/user/web/third-part/list-bound')
export const postApiUserWebThirdPartUnbind = post<void, {thirdAccountType: SocialAccount}>(
  '/api/user/web/third-part/unbind',
)
