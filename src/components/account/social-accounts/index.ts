/*
 * Describes how to sign in with each social account and how to link it to a user. Both ways first
 * get a proof from the other app through `prove`, then send it to the backend; if the app rejects,
 * no request is made. The same endpoint often serves both purposes, and `bind: true` marks a
 * request that links.
 */
import {
  postApiUserWebThirdPartAppAlipayAppLogin as sendAlipay,
  postApiUserWebThirdPartAppAppleLogin as sendApple,
  postApiUserWebThirdPartAppQqLogin as sendQq,
  postApiUserWebThirdPartAppWeChatLogin as sendWeChat,
  bindWeibo,
  signInWithWeibo,
} from '@/api/user/third-party'
import type {SocialAccount} from '@/api/user/third-party'
import {getLoginExtra} from '@/components/account/login-extra'
import type {IconType} from '@/components/common/icon'
import type {MessageId} from '@/locales/zh-cn'
import {PlatformError} from '@/platform/error'
import {social} from '@/platform/social'
import type {SocialChannel} from '@/platform/social/types'

interface Kind {
  /**
   * The backend's name for the account, which can differ from the platform's channel: `sina` is
   * `weibo` here, and `apple` is `apple_app`.
   */
  type: SocialAccount
  icon: IconType
  name: MessageId
  /** Failures show no message: in most cases the person has cancelled. */
  signIn: () => Promise<void>
  /** Links the account to the user who is signed in. Some kinds of account can't be linked. */
  bind?: () => Promise<void>
}

/**
 * Passed only by the `signIn` functions. The `bind` functions leave it out, so their requests keep
 * the default handling of failures.
 */
const quiet = {quiet: true}

/** The other app asks for the person's consent, and returns what the backend checks. */
const prove = {
  async qq() {
    const {accessToken, openId} = await social.login('qq')
    return {accessToken, openId}
  },
  async wechat() {
    const {code} = await social.login('wechat')
    return {code}
  },
  async alipay() {
    const {result_code, auth_code: code} = await social.login('alipay')
    // Alipay can resolve without consent, so the status has to be checked here. A status other
    // than SUCCESS, or a success without a code, ends as a cancellation before the backend is
    // asked.
    if (result_code !== 'SUCCESS' || !code) throw new PlatformError('cancelled')
    return {code}
  },
  async sina() {
    const {accessToken} = await social.login('sina')
    return {accessToken}
  },
  async apple() {
    const {code, accessToken, openId} = await social.login('apple')
    // The platform returns the same field names for Apple as for other channels, but the backend
    // expects Apple's terms: `accessToken` goes out as `identityToken`.
    return {authorizationCode: code, identityToken: accessToken, appleUserId: openId}
  },
}

/**
 * The `Record` type demands an entry for each channel, so a new `SocialChannel` doesn't compile
 * until it is described here.
 */
export const socialAccounts: Record<SocialChannel, Kind> = {
  qq: {
    type: 'qq',
    icon: 'qq',
    name: 'user.bindAccountManage.qq',
    signIn: async () => sendQq({...(await prove.qq()), isApp: true}, quiet),
    bind: async () => sendQq({...(await prove.qq()), bind: true}),
  },
  wechat: {
    type: 'wechat',
    icon: 'wechat',
    name: 'user.bindAccountManage.wechat',
    // The properties are evaluated in order, so `getLoginExtra` reads the position after the
    // person has come back from the other app.
    signIn: async () =>
      sendWeChat({...(await prove.wechat()), extra: getLoginExtra(), appName: 'uc', isApp: true}, quiet),
    bind: async () => sendWeChat({...(await prove.wechat()), bind: true}),
  },
  alipay: {
    type: 'alipay',
    icon: 'alipay',
    name: 'trade.pay.Alipay',
    // There is no `bind` for Alipay, so callers must check that it exists before they offer to
    // link an account.
    signIn: async () =>
      sendAlipay({...(await prove.alipay()), extra: getLoginExtra(), appName: 'uc', isApp: true}, quiet),
  },
  sina: {
    type: 'weibo',
    icon: 'weibo',
    name: 'user.bindAccountManage.weibo',
    signIn: async () => signInWithWeibo({...(await prove.sina()), isApp: true}, quiet),
    bind: async () => bindWeibo({...(await prove.sina()), bind: true}),
  },
  apple: {
    type: 'apple_app',
    icon: 'apple',
    name: 'user.bindAccountManage.apple',
    signIn: async () => sendApple({...(await prove.apple()), appName: 'uc', isApp: true}, quiet),
    bind: async () => sendApple({...(await prove.apple()), bind: true}),
  },
}
