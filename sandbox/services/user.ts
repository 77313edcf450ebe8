import {fail, type Call, type Service} from '../service'

const answeredWebLogins = new WeakMap<Call<unknown>['user'], Set<string>>()

/**
 * A computer at the mall's web site shows a code that leads a phone to "/authorized-qrcode?uid=…", and waits for the
 * shopper's answer. There is no computer here, so any `uid` will do; like a real one it takes a single answer.
 */
function answerWebLogin({user, body: {uid}}: Call<{uid?: string}>) {
  const answered = answeredWebLogins.get(user) ?? new Set()
  if (!uid || answered.has(uid)) fail('uc.qrcode.expired', '二维码已失效，请刷新后重新扫码')
  answeredWebLogins.set(user, answered.add(uid))
}

export const user: Service = {
  'GET /api/user/web/current-user': ({user}) => user.profile,
  /** Whether this account must also copy a picture's letters. */
  'GET /api/user/web/login/login-captcha-challenge': () => false,
  'POST /api/user/web/login/buyer/identify': ({session, body}: Call<{identify?: string; password?: string}>) => {
    const {profile, password} = session.data.user
    const known = body.identify === profile.mobile || body.identify === profile.username
    if (!known || body.password !== password) fail('uc.login.failed', '账号或密码错误')
    session.signedIn = true
  },
  /** There is no carrier here: the browser's stand-in gives the number itself as its proof. */
  'POST /api/user/web/login/login-by-local-number': ({session, body}: Call<{token?: string}>) => {
    if (body.token !== session.data.user.profile.mobile) fail('uc.login.failed', '本机号码验证失败，请使用其他方式登录')
    session.signedIn = true
  },
  'POST /api/privacy/agreeAgreement': ({user}) => (user.profile.hasAgreeAgreement = true),
  'GET /api/user/web/qrcode/resolve/:uid': ({user, params}) => ({uid: params.uid, userId: user.profile.id}),
  'POST /api/user/web/qrcode/authorize': answerWebLogin,
  'POST /api/user/web/qrcode/cancel-authorize': answerWebLogin,
  'POST /api/user/web/login/logout': ({session}) => {
    session.signedIn = false
  },
}
