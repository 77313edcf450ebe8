/** @jest-environment node */
import {mobiles, PASSWORD, SMS_CODE} from '../sample/accounts'
import {askForCode, visitor} from '../visitor'

/**
 * Refusals arrive as ordinary replies with success set to false, so the tests compare them instead
 * of catching errors.
 */
const REFUSED = {success: false}
const WHO_AM_I = 'GET /api/user/web/current-user'
const CUSTOMER = '19900007777'

const sendCode = (ask: ReturnType<typeof visitor>, mobile: string) =>
  askForCode(ask, '/api/basic/user-sms/bbc/login-send-sms-code', {mobile})

test('a code works only once, within ten minutes, and for its own number', async () => {
  const ask = visitor()
  const logIn = (mobile: string, smsCode = SMS_CODE) =>
    ask('POST /api/user/web/login/login-by-sms-code', {mobile, smsCode, prefix: 86})
  await sendCode(ask, CUSTOMER)
  // The code was sent to the customer's number, so the shopper's number can't use it.
  expect(await logIn(mobiles.shopper)).toMatchObject(REFUSED)
  // A wrong code is answered with a message that names the right one, and it doesn't use up the
  // code, as the next login shows.
  expect(await logIn(CUSTOMER, '000000')).toMatchObject({message: expect.stringContaining(SMS_CODE)})
  expect(await logIn(CUSTOMER)).toMatchObject({success: true})
  expect(await ask(WHO_AM_I)).toMatchObject({data: {mobile: CUSTOMER}})
  // The successful login has used up the code, so the same one fails now.
  expect(await logIn(CUSTOMER)).toMatchObject(REFUSED)

  await sendCode(ask, CUSTOMER)
  // One second more than the ten minutes for which a code is valid.
  await ask('POST /sandbox/clock', {seconds: 601})
  expect(await logIn(CUSTOMER)).toMatchObject(REFUSED)
})

test('after three wrong passwords, a login takes the letters of a picture too', async () => {
  const ask = visitor()
  const logIn = (body: object) => ask('POST /api/user/web/login/buyer/identify', {identify: 'xiaoman', ...body})
  const needsPicture = async () =>
    (await ask(`GET /api/user/web/login/login-captcha-challenge?identify=${mobiles.shopper}`)).data
  // The question comes before each attempt: with 0, 1 and 2 wrong passwords no picture is needed,
  // and after the third it is.
  for (const password of ['a', 'b', 'c']) {
    expect(await needsPicture()).toBe(false)
    expect(await logIn({password})).toMatchObject({message: expect.stringContaining(PASSWORD)})
  }
  expect(await needsPicture()).toBe(true)
  // Even the right password is refused without the letters.
  expect(await logIn({password: PASSWORD})).toMatchObject(REFUSED)
  // The letters may be typed in lower case. This login also resets the count, so the next one
  // needs no picture.
  expect(await logIn({password: PASSWORD, token: 'ABCDE-1', captcha: 'abcde'})).toMatchObject({success: true})
  expect(await needsPicture()).toBe(false)
})

test('staff can order for a customer who has told them the code, until they sign out', async () => {
  const ask = visitor()
  const verify = async () => {
    await sendCode(ask, CUSTOMER)
    return ask('POST /api/user/web/check-by-sms-code', {mobile: CUSTOMER, smsCode: SMS_CODE, prefix: 86})
  }
  await ask('POST /sandbox/sign-in')
  // An ordinary shopper is signed in here, and the right code doesn't help without a staff
  // account.
  expect(await verify()).toMatchObject(REFUSED)

  await ask('POST /sandbox/sign-in', {mobile: mobiles.employee})
  const {data: id} = await verify()
  const forCustomer = {'Sale-Channel': 'REPLACE', 'User-Id-Replace': `${id}`}
  const countCart = () => ask('POST /api/trade/cart/count', {}, forCustomer)
  // The 0 is the size of the customer's empty cart. It shows that the request was accepted,
  // whereas a refusal would have no such count.
  expect(await countCart()).toMatchObject({data: 0})
  // This request lacks the two headers, so it is about the employee and not the customer.
  expect(await ask(WHO_AM_I)).toMatchObject({data: {mobile: mobiles.employee}})

  const signInAgain = () => ask('POST /api/user/web/login/login-by-local-number', {token: mobiles.employee})
  // This ends the login without signing out, like a login that expires, so the customer stays
  // linked to the employee.
  await ask('DELETE /sandbox/sign-in')
  await signInAgain()
  expect(await countCart()).toMatchObject({data: 0})
  await ask('DELETE /sandbox/sign-in')
  // Nobody is signed in at this moment, and yet signing out must unlink the customers.
  await ask('POST /api/user/web/login/logout')
  await signInAgain()
  expect(await countCart()).toMatchObject(REFUSED)
})
