/** @jest-environment node */
import {mobiles, PASSWORD, SMS_CODE} from '../sample/accounts'
import {askForCode, visitor} from '../visitor'

test('changing a password takes the old one, if there is one', async () => {
  const change = 'PUT /api/user/web/password/change-password'
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  // While the account has a password, leaving out the old one is refused just like a wrong one.
  // The message names the sample password.
  for (const oldPassword of [null, 'wrong']) {
    expect(await ask(change, {oldPassword, newPassword: 'Better-1'})).toMatchObject({
      success: false,
      message: expect.stringContaining(PASSWORD),
    })
  }
  expect(await ask(change, {oldPassword: PASSWORD, newPassword: 'Better-1'})).toMatchObject({data: true})

  // This account has no password yet, so null passes as the old one. Afterwards the profile
  // reports that a password exists.
  await ask('POST /sandbox/sign-in', {mobile: '19900007777'})
  expect(await ask(change, {oldPassword: null, newPassword: 'First-1'})).toMatchObject({data: true})
  expect(await ask('GET /api/user/web/current-user')).toMatchObject({data: {passwordExist: true}})
})

test('resetting a password takes a recent code for the same number', async () => {
  const ask = visitor()
  const send = (mobile: string) =>
    askForCode(ask, '/api/basic/user-sms/bbc/forget-send-sms-code', {mobile, mobilePrefix: 86})
  // Nobody has registered this number here, so the request is refused before any code is sent.
  expect(await send('19900007777')).toMatchObject({code: 'uc.user.not.found'})
  await send(mobiles.shopper)
  const proof = {mobile: mobiles.shopper, smsCode: SMS_CODE, mobilePrefix: 86}
  const {data} = await ask('POST /api/user/web/password/reset-sms-code-verify', proof)

  const passwords = {password: 'Songguo!88', confirm: 'Songguo!88'}
  const reset = (changes = {}) =>
    ask('POST /api/user/web/password/reset-by-sms-verify-token', {...data, ...passwords, ...changes})
  // The token was made for the shopper's number, so it can't be combined with the employee's.
  expect(await reset({mobile: mobiles.employee})).toMatchObject({success: false})
  expect(await reset()).toMatchObject({success: true, data: true})
  // Signing in with the new password shows that it was really stored.
  const login = {identify: mobiles.shopper, password: passwords.password}
  expect(await ask('POST /api/user/web/login/buyer/identify', login)).toMatchObject({success: true})

  // One second more than the ten minutes for which a verification counts.
  await ask('POST /sandbox/clock', {seconds: 601})
  expect(await reset()).toMatchObject({code: 'uc.password.expired'})
})
