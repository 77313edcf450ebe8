import {fail, type Call, type Service} from '../service'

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
  'POST /api/user/web/login/logout': ({session}) => {
    session.signedIn = false
  },
}
