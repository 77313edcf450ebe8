/** @jest-environment node */
import {authorisations} from '../apps/social'
import {mobiles, SMS_CODE} from '../sample/accounts'
import {askForCode, visitor} from '../visitor'

const whoAmI = 'GET /api/user/web/current-user'
const loginBy = (app: string) => `POST /api/user/web/third-part/app/${app}/login`
const {qq, wechat} = authorisations

// The steps share one session and depend on their order, because each refusal has a different
// cause that the next step removes.
test('an unknown social account must name a phone number first, and signs in its user from then on', async () => {
  const ask = visitor()
  const proof = {mobile: '19900007777', smsCode: SMS_CODE, prefix: 86}
  const bind = () => ask('POST /api/user/web/third-part/bind/mobile-by-sms-code', proof)
  // No login has been tried yet, so the session has no social account to bind.
  expect(await bind()).toMatchObject({success: false, code: 'uc.third.expired'})
  expect(await ask(loginBy('qq'), {...qq, openId: 'somebody'})).toMatchObject({code: 'uc.third.refused'})
  // This refusal also notes the account in the session. The same `bind` then gets one step further
  // and fails on the code, which hasn't been sent.
  expect(await ask(loginBy('qq'), qq)).toMatchObject({success: false, code: 'uc.account.need.bind.mobile'})
  expect(await bind()).toMatchObject({success: false, code: 'uc.sms.expired'})
  await askForCode(ask, '/api/user/web/third-part/bind/mobile-send-sms-code', {mobile: '19900007777'})
  expect(await bind()).toMatchObject({success: true})

  await ask('POST /api/user/web/login/logout')
  expect(await ask(loginBy('qq'), qq)).toMatchObject({success: true})
  // The phone number shows that the login by QQ alone led to the user made by `bind`.
  expect(await ask(whoAmI)).toMatchObject({data: {mobile: '19900007777'}})
})

test('a social account belongs to one user until they unbind it', async () => {
  const ask = visitor()
  const bind = () => ask(loginBy('we-chat'), {...wechat, bind: true})
  // A guest has no account to bind to, so this fails before anything changes.
  expect(await bind()).toMatchObject({success: false})
  await ask('POST /sandbox/sign-in', {mobile: mobiles.employee})
  // WeChat still belongs to another user, so the employee is refused.
  expect(await bind()).toMatchObject({code: 'uc.third.bound'})

  // Without a phone number this signs in the default user, who holds the WeChat account and can
  // release it.
  await ask('POST /sandbox/sign-in')
  await ask('POST /api/user/web/third-part/unbind', {thirdAccountType: 'wechat'})
  await ask('POST /sandbox/sign-in', {mobile: mobiles.employee})
  await bind()
  expect(await ask('GET /api/user/web/third-part/list-bound')).toMatchObject({data: ['wechat']})
})
