/*
 * Lets people who are signed in edit their profile, change their phone number and delete their
 * account. A new number takes four requests in a fixed order: a code to the old number, its check,
 * a code to the new number, and the change itself. The check leaves a token in `oldNumberCheck` on
 * the account, and the change must bring the same token back. A deletion needs one code, which
 * goes to the account's own number. Codes belong to the session, while the token belongs to the
 * account.
 */
import {randomUUID} from 'node:crypto'
import type {CurrentUser} from '@/api/user/account'
import {defaultAvatarUrl} from '@/constants/pictures'
import {findByMobile} from '../accounts'
import {checkCode, sendCode} from '../codes'
import type {CopiedLetters} from '../codes'
import {newUser} from '../sample/users'
import {fail} from '../service'
import type {Call, Service} from '../service'
import {postedPicture} from '../uploads'

/**
 * Compares with `account` and not with `user`, so staff who order for a customer still act on
 * their own number here.
 */
const checkOwn = ({account}: Call<unknown>, mobile: string) => {
  if (mobile !== account.profile.mobile) fail('uc.mobile.wrong', '手机号与当前账号不一致')
}

const checkFree = ({data}: Call<unknown>, mobile: string) => {
  if (findByMobile(data, mobile)) fail('uc.mobile.taken', '该手机号已注册，请更换手机号')
}

interface NumberChange {
  receiver: string
  verifyCode: string
  verifyToken?: string
}

/**
 * Needs both proofs: the token for the old number and a code for the new one. Nothing is changed
 * until the token, the number and the code have passed.
 */
function changeNumber(call: Call<NumberChange>) {
  const {account, session, body} = call
  // The test for a missing token is needed. An account without a finished check has no
  // `oldNumberCheck`, and a request without a token would equal that.
  if (!body.verifyToken || body.verifyToken !== account.oldNumberCheck) {
    fail('uc.verify.expired', '验证已失效，请重新验证旧手机号')
  }
  // The number is tested again, because somebody else may have taken it since the code was sent.
  checkFree(call, body.receiver)
  checkCode(session, body.receiver, body.verifyCode)
  account.profile.mobile = body.receiver
  // Makes the token good for one change only.
  delete account.oldNumberCheck
  return true
}

export const account: Service = {
  'PUT /api/user/web/user-info'(call: Call<Partial<CurrentUser>>) {
    const {profile} = call.account
    // A field that the request leaves out keeps its present value.
    const {nickname = profile.nickname, avatar, userDetail = profile.userDetail} = call.body
    if (avatar) profile.avatar = postedPicture(call, avatar, [defaultAvatarUrl])
    Object.assign(profile, {nickname, userDetail})
    return true
  },

  /** The first code goes to the old number, the second to the new one. Only the second request has a calling code. */
  'POST /api/basic/user-sms/bbc/reset-phone-send-sms'(
    call: Call<CopiedLetters & {receiver: string; mobilePrefix?: number | string}>,
  ) {
    const {session, body} = call
    const check = body.mobilePrefix ? checkFree : checkOwn
    check(call, body.receiver)
    return sendCode(session, body.receiver, body)
  },
  'POST /api/user/web/mobile/reset/check-sms-code'(call: Call<NumberChange>) {
    const {account, session, body} = call
    checkOwn(call, body.receiver)
    checkCode(session, body.receiver, body.verifyCode)
    // A repeated check replaces the token, so only the latest one can be used for the change.
    account.oldNumberCheck = randomUUID()
    return {passed: true, verifyToken: account.oldNumberCheck}
  },
  'POST /api/user/web/mobile/reset': changeNumber,

  'POST /api/basic/user-sms/bbc/destroy-send-sms-code'(call: Call<CopiedLetters & {mobile: string}>) {
    checkOwn(call, call.body.mobile)
    return sendCode(call.session, call.body.mobile, call.body)
  },
  /** The orders of the account go on. So an empty account stays for them, to which no number belongs. */
  'PUT /api/user/web/user-destroy'(call: Call<{mobile: string; smsCode: string}>) {
    const {account, session, body, now} = call
    checkOwn(call, body.mobile)
    checkCode(session, body.mobile, body.smsCode)
    const {id} = account.profile
    // The fresh record takes the old id, so orders that name this id still find a user.
    session.data.users[id] = newUser(id, '', now)
    session.userId = undefined
  },
}
