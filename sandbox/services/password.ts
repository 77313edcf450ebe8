/*
 * Changes a password that the user knows, or replaces a forgotten one in three steps. First a code
 * is sent to a registered number, then the code is exchanged for a verifyToken, and finally the
 * token comes back with the new password.
 */
import {findByMobile} from '../accounts'
import {checkCode, sendCode} from '../codes'
import type {CopiedLetters} from '../codes'
import {PASSWORD} from '../sample/accounts'
import {fail} from '../service'
import type {Call, Service} from '../service'
import {MINUTE} from '../time'

interface Change {
  oldPassword: string | null
  newPassword: string
}

interface Reset {
  mobile?: string
  smsCode?: string
  verifyToken?: string
  password?: string
  confirm?: string
}

const accountWith = ({data}: Call<unknown>, mobile?: string) =>
  findByMobile(data, mobile) ?? fail('uc.user.not.found', '该手机号还没有注册')

export const password: Service = {
  'PUT /api/user/web/password/change-password'({account, body: {oldPassword, newPassword}}: Call<Change>) {
    // An account without a password skips this comparison, so its first password can be set with
    // null as the old one.
    if (account.password && oldPassword !== account.password) {
      fail('uc.password.wrong', `原密码错误（示例账号的密码是 ${PASSWORD}）`)
    }
    account.password = newPassword
    return true
  },

  'POST /api/basic/user-sms/bbc/forget-send-sms-code'(call: Call<CopiedLetters & {mobile: string}>) {
    // The result isn't needed: the call refuses unregistered numbers before a code is sent.
    accountWith(call, call.body.mobile)
    return sendCode(call.session, call.body.mobile, call.body)
  },
  'POST /api/user/web/password/reset-sms-code-verify'({session, now, body: {mobile = '', smsCode}}: Call<Reset>) {
    checkCode(session, mobile, smsCode)
    return {mobile, verifyToken: `${mobile}-${now}`}
  },
  'POST /api/user/web/password/reset-by-sms-verify-token'(call: Call<Reset>) {
    const {mobile, verifyToken = '', password: chosen, confirm} = call.body
    const [provenMobile, provenAt] = verifyToken.split('-')
    // The age limit is strict: exactly ten minutes still pass, a millisecond more doesn't.
    if (provenMobile !== mobile || call.now - Number(provenAt) > 10 * MINUTE) {
      fail('uc.password.expired', '验证已过期，请重新获取短信验证码')
    }
    // The test for an empty password comes first, since two missing values would count as equal.
    if (!chosen || chosen !== confirm) fail('uc.password.mismatch', '两次输入的密码不一致')
    const user = accountWith(call, mobile)
    user.password = chosen
    // Failed attempts from before the reset no longer count.
    user.wrongPasswords = 0
    return true
  },
}
