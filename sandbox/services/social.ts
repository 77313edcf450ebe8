/*
 * Signs users in through social accounts and binds these accounts to phone numbers. A login with a
 * known account sets `session.userId`; an unknown one is noted in `session.unboundAccount` and
 * refused, so that the app asks for a phone number. Binding by text message then picks up that
 * note, adds the account to the user with the number and signs them in. Users hold just the kinds
 * of their accounts, in `socialAccounts`, and a kind is meant to have one owner at a time.
 */
import type {SocialAccount} from '@/api/user/third-party'
import {findOrMakeUser, isMobile, signIn} from '../accounts'
import {authorisations} from '../apps/social'
import {checkCode, sendCode} from '../codes'
import type {CopiedLetters} from '../codes'
import {fail} from '../service'
import type {Call, Endpoint, Service} from '../service'

type Proof = {[field: string]: string | undefined}

const {qq, wechat, alipay, sina, apple} = authorisations
/**
 * Apple's login sends the same three facts under other names, and `enterWith` compares field by
 * field.
 */
const appleProof = {authorizationCode: apple.code, identityToken: apple.accessToken, appleUserId: apple.openId}

const enterWith =
  (kind: SocialAccount, proof: Proof): Endpoint =>
  (call: Call<Proof & {bind?: boolean}>) => {
    const {body, data, session} = call // Reading `account` or `user` here would ask guests to sign in.
    // Each field of the proof must match exactly. Further fields in the body, such as `bind`,
    // don't matter.
    if (Object.entries(proof).some(([key, value]) => body[key] !== value))
      fail('uc.third.refused', '授权已失效，请重试')
    // Looks for the kind alone, which is enough because the proof above admits a single account of
    // each kind.
    const owner = Object.values(data.users).find(({socialAccounts}) => socialAccounts.includes(kind))
    if (body.bind) {
      // `call.account` is read only when binding, which needs a signed-in user. Binding an account
      // again to its own user passes and adds no second entry.
      if (owner && owner !== call.account) fail('uc.third.bound', '该账号已绑定其他用户')
      if (!owner) call.account.socialAccounts.push(kind)
    } else if (owner) session.userId = owner.profile.id
    else {
      // Must come before `fail`, which ends the handler: the later binding by phone number relies
      // on this note.
      session.unboundAccount = kind
      fail('uc.account.need.bind.mobile', '请先绑定手机号')
    }
  }

export const social: Service = {
  'POST /api/user/web/third-part/app/qq/login': enterWith('qq', qq),
  'POST /api/user/web/third-part/app/we-chat/login': enterWith('wechat', wechat),
  'POST /api/user/web/third-part/app/alipay-app/login': enterWith('alipay', {code: alipay.auth_code}),
  'POST /api/user/web/third-part/app/weibo-app/login': enterWith('weibo', sina),
  'POST /api/user/web/third-part/app/wei-bo/login': enterWith('weibo', sina),
  'POST /api/user/web/third-part/app/apple/login': enterWith('apple_app', appleProof),
  /** The sandbox has no partner. The token is simply the phone number of the person who signs in. */
  'POST /api/user/web/third-part/app/vemk-vorlin/login': ({session, body}: Call<{token?: string}>) => {
    if (!isMobile(body.token)) fail('uc.gateway.refused', '授权登录失败，请从合作方重新进入')
    signIn(session, body.token)
  },

  'POST /api/user/web/third-part/bind/mobile-send-sms-code': ({
    session,
    body,
  }: Call<CopiedLetters & {mobile: string}>) => sendCode(session, body.mobile, body),
  'POST /api/user/web/third-part/bind/mobile-by-sms-code': ({
    session,
    body,
  }: Call<{mobile: string; smsCode?: string}>) => {
    // Without a refused login earlier in the session there is nothing to bind.
    const kind = session.unboundAccount ?? fail('uc.third.expired', '请返回登录页，重新选择要绑定的账号')
    // Comes before `findOrMakeUser`, so that a wrong code neither makes a user nor binds anything.
    checkCode(session, body.mobile, body.smsCode)
    findOrMakeUser(session, body.mobile).socialAccounts.push(kind)
    signIn(session, body.mobile)
    // Cleared last: after a wrong code the note is still there for another try, while a second
    // binding after success fails as expired.
    session.unboundAccount = undefined
  },
  'GET /api/user/web/third-part/list-bound': ({account}) => account.socialAccounts,
  'POST /api/user/web/third-part/unbind': ({account, body}: Call<{thirdAccountType: SocialAccount}>) => {
    account.socialAccounts = account.socialAccounts.filter((kind) => kind !== body.thirdAccountType)
  },
}
