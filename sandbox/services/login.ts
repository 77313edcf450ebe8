/*
 * Signs users in by a code, a password or the phone's own number, and lets staff link customers
 * for whom they order. The checks call fail, which doesn't return, so the session changes only
 * once the proof has been accepted. The session holds who is signed in, while wrong passwords and
 * linked customers are kept with the user and outlast a login that expires.
 */
import {accountOf, findOrMakeUser, isMobile, isStaff, signIn} from '../accounts'
import {checkCaptcha, checkCode, newCaptcha, sendCode, type CopiedLetters} from '../codes'
import type {User} from '../records/users'
import {callingCodes} from '../sample/calling-codes'
import {mobiles, PASSWORD} from '../sample/accounts'
import {fail, type Call, type Service} from '../service'

const FREE_TRIES = 3

interface Proof {
  mobile?: string
  smsCode?: string
}

/**
 * Without an identifier nobody is found. Otherwise a user with no email would match, as undefined
 * equals undefined.
 */
const findUser = ({data}: Call<unknown>, identify?: string) =>
  Object.values(data.users).find(
    ({profile, email}) => !!identify && [profile.mobile, profile.username, email].includes(identify),
  )

/**
 * An unknown name needs no picture, since wrong passwords are counted per user: counts of 0 to 2
 * pass, 3 and more don't.
 */
const needsCaptcha = (user?: User) => !!user && user.wrongPasswords >= FREE_TRIES

function signInByPassword(call: Call<CopiedLetters & {identify?: string; password?: string}>) {
  const {session, body} = call
  const user = findUser(call, body.identify)
  // The letters are checked before the password, so a failed picture neither reveals whether the
  // password was right nor raises the count.
  if (needsCaptcha(user)) checkCaptcha(body)
  // A user who has set no password is refused here even if the request has none either.
  if (!user?.password || user.password !== body.password) {
    // The count has to rise before fail, which ends the request.
    if (user) user.wrongPasswords++
    fail('uc.login.failed', `账号或密码错误，示例：${mobiles.shopper} / ${PASSWORD}`)
  }
  user.wrongPasswords = 0
  session.userId = user.profile.id
}

function verifyCustomer({session, body: {mobile, smsCode}}: Call<Proof>) {
  if (!isStaff(session)) fail('employee.required', '仅限在职员工代客下单')
  // The code is checked before findOrMakeUser, so that a wrong one creates no account for the
  // number.
  checkCode(session, mobile, smsCode)
  const {id} = findOrMakeUser(session, mobile).profile
  const staff = accountOf(session)
  // Verifying a customer again keeps a single entry in the list.
  if (!staff.customerIds.includes(id)) staff.customerIds.push(id)
  return id
}

export const login: Service = {
  'GET /api/user/web/mobile/get-mobileprefixlist': () => JSON.stringify(callingCodes),
  'GET /api/user/web/get-captcha': newCaptcha,
  'POST /api/basic/user-sms/bbc/login-send-sms-code': ({session, body}: Call<Proof & CopiedLetters>) =>
    sendCode(session, body.mobile, body),
  'POST /api/user/web/login/login-by-sms-code': ({session, body: {mobile, smsCode}}: Call<Proof>) => {
    // This must come before signIn, which takes the number as proven.
    checkCode(session, mobile, smsCode)
    signIn(session, mobile)
  },
  'POST /api/user/web/check-by-sms-code': verifyCustomer,
  'GET /api/user/web/login/login-captcha-challenge': (call) => needsCaptcha(findUser(call, call.query.identify)),
  'POST /api/user/web/login/buyer/identify': signInByPassword,
  /** The sandbox has no phone carrier. The browser's stand-in sends the number itself as its proof. */
  'POST /api/user/web/login/login-by-local-number': ({session, body}: Call<{token?: string}>) => {
    if (!isMobile(body.token)) fail('uc.carrier.failed', '本机号码验证失败，请使用其他方式登录')
    signIn(session, body.token)
  },
  'POST /api/user/web/login/logout': ({session, data}) => {
    // An expired login doesn't tell who signs out, so this is for everybody on this phone.
    for (const user of Object.values(data.users)) user.customerIds = []
    session.userId = undefined
  },
}
