/** @jest-environment node */
import type {Contract} from '../records/trade'
import {mobiles, SMS_CODE} from '../sample/accounts'
import {askForCode, visitor} from '../visitor'

const WHO_AM_I = 'GET /api/user/web/current-user'
const REFUSED = {success: false}
const NEW = '19900007777'

async function signedIn() {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  return ask
}

test('a phone number can be changed after codes have confirmed the old and the new one', async () => {
  const ask = await signedIn()
  const send = (receiver: string, mobilePrefix?: number) =>
    askForCode(ask, '/api/basic/user-sms/bbc/reset-phone-send-sms', {receiver, mobilePrefix})
  const check = (verifyCode: string) =>
    ask('POST /api/user/web/mobile/reset/check-sms-code', {receiver: mobiles.shopper, verifyCode})
  const change = (verifyToken: string) =>
    ask('POST /api/user/web/mobile/reset', {receiver: NEW, verifyCode: SMS_CODE, verifyToken, mobilePrefix: 86})

  // A request without a calling code is meant for the old number, so the number of another account
  // is refused.
  expect(await send(mobiles.employee)).toMatchObject(REFUSED)
  // No code has been sent to the shopper's number yet, so even the right code is refused.
  expect(await check(SMS_CODE)).toMatchObject(REFUSED)
  expect(await send(mobiles.shopper)).toMatchObject({data: true})
  expect(await check('000000')).toMatchObject(REFUSED)
  const {verifyToken} = (await check(SMS_CODE)).data

  // The calling code marks this request as one for the new number. The employee's number already
  // belongs to an account, so it is refused.
  expect(await send(mobiles.employee, 86)).toMatchObject(REFUSED)
  await send(NEW, 86)
  // The token is compared before the code, so this failed try leaves the code for the new number
  // usable in the next step.
  expect(await change('guessed')).toMatchObject(REFUSED)
  expect(await change(verifyToken)).toMatchObject({data: true})
  expect(await ask(WHO_AM_I)).toMatchObject({data: {id: 90001, mobile: NEW}})
  // The token went away with the first change. Repeating the same request therefore fails.
  expect(await change(verifyToken)).toMatchObject(REFUSED)
})

test('after its account was deleted, a number gets a new and empty one', async () => {
  const ask = await signedIn()
  const {id, dues}: Contract = (await ask('GET /sandbox/data')).contracts[700199]
  const payment = {contractId: id, paymentOrderId: dues[0].id, payChannel: 'MOCKPAY'}
  // The payment is started before the deletion, so that its success has to cope with an account
  // that has been emptied in the meantime.
  await ask('POST /api/trade/order/pay/first-pay', payment) // It succeeds only after the account is gone.
  const destroy = () => ask('PUT /api/user/web/user-destroy', {mobile: mobiles.shopper, smsCode: SMS_CODE})
  // The number is the account's own, but no code for the deletion has been sent yet.
  expect(await destroy()).toMatchObject(REFUSED)
  await askForCode(ask, '/api/basic/user-sms/bbc/destroy-send-sms-code', {mobile: mobiles.shopper})
  expect(await destroy()).toMatchObject({success: true})
  await ask('POST /sandbox/clock', {seconds: 30 * 60}) // The unpaid orders of the account expire.
  expect(await ask(WHO_AM_I)).toMatchObject({status: 401})

  await ask('POST /sandbox/sign-in', {mobile: mobiles.shopper})
  expect(await ask(WHO_AM_I)).toMatchObject({data: {passwordExist: false, nickname: '用户1234'}})
  // The old id stays with the emptied account, which has no number any more. Signing in with the
  // number thus finds nobody and creates somebody new.
  expect((await ask(WHO_AM_I)).data.id).not.toBe(90001)
  expect(await ask('POST /api/trade/cart/count')).toMatchObject({data: 0})
})
