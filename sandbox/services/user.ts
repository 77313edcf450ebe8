import type {User} from '../records/users'
import {fail, type Call, type Service} from '../service'

/**
 * The mall's web site on a computer shows a code that leads a phone to "/authorized-qrcode?uid=…", and waits for the
 * shopper's answer. The sandbox has no computer, so it accepts any `uid`. Like a real one, each takes only one answer.
 */
function checkWebLogin(account: User, uid = '') {
  if (!uid || account.answeredWebLogins.includes(uid)) fail('uc.qrcode.expired', '二维码已失效，请刷新后重新扫码')
}

function answerWebLogin({account, body: {uid = ''}}: Call<{uid?: string}>) {
  checkWebLogin(account, uid)
  account.answeredWebLogins.push(uid)
}

export const user: Service = {
  'GET /api/user/web/current-user': ({account}) => ({...account.profile, passwordExist: !!account.password}),
  'POST /api/privacy/agreeAgreement': ({account}) => (account.profile.hasAgreeAgreement = true),
  'GET /api/user/web/qrcode/resolve/:uid': ({account, params: {uid}}) => {
    checkWebLogin(account, uid)
    return {uid, userId: account.profile.id}
  },
  'POST /api/user/web/qrcode/authorize': answerWebLogin,
  'POST /api/user/web/qrcode/cancel-authorize': answerWebLogin,
}
