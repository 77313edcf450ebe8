import {isMobile, signIn} from '../accounts'
import {PASSWORD} from '../sample/accounts'
import {fail, type Call, type Service} from '../service'

function signInByPassword({data, session, body}: Call<{identify?: string; password?: string}>) {
  const known = Object.values(data.users).find(({profile}) =>
    [profile.mobile, profile.username].includes(body.identify),
  )
  if (!known?.password || known.password !== body.password) {
    fail('uc.login.failed', `账号或密码错误（示例账号的密码是 ${PASSWORD}）`)
  }
  session.userId = known.profile.id
}

/**
 * A computer at the mall's web site shows a code that leads a phone to "/authorized-qrcode?uid=…", and waits for the
 * shopper's answer. There is no computer here, so any `uid` will do; like a real one it takes a single answer.
 */
function answerWebLogin({account, body: {uid}}: Call<{uid?: string}>) {
  if (!uid || account.answeredWebLogins.includes(uid)) fail('uc.qrcode.expired', '二维码已失效，请刷新后重新扫码')
  account.answeredWebLogins.push(uid)
}

export const user: Service = {
  'GET /api/user/web/current-user': ({account}) => ({...account.profile, passwordExist: !!account.password}),
  /** Whether this account must also copy a picture's letters. */
  'GET /api/user/web/login/login-captcha-challenge': () => false,
  'POST /api/user/web/login/buyer/identify': signInByPassword,
  /** There is no carrier here: the browser's stand-in gives the number itself as its proof. */
  'POST /api/user/web/login/login-by-local-number': ({session, body}: Call<{token?: string}>) => {
    if (!isMobile(body.token)) fail('uc.login.failed', '本机号码验证失败，请使用其他方式登录')
    signIn(session, body.token)
  },
  'POST /api/privacy/agreeAgreement': ({account}) => (account.profile.hasAgreeAgreement = true),
  'GET /api/user/web/qrcode/resolve/:uid': ({account, params}) => ({uid: params.uid, userId: account.profile.id}),
  'POST /api/user/web/qrcode/authorize': answerWebLogin,
  'POST /api/user/web/qrcode/cancel-authorize': answerWebLogin,
  'POST /api/user/web/login/logout': ({session}) => {
    session.userId = undefined
  },
}
