/*
 * Drives the login page against a sandbox backend, and checks what was sent, what is on the screen
 * and which pages are on the stack. A test opens the page with `openLogin`, may put trouble on an
 * endpoint, and then fills in and presses what a person would. Elements are found by their visible
 * texts, so a change of wording breaks tests. Waiting times are run through with `pass`.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import {fireEvent, screen} from '@testing-library/react-native'
import {sendEvent} from '@/platform/event-sender'
import {getCommonData} from '@/services/common-data'
import {getEnvAsync} from '@/services/environment'
import {NavigationService} from '@/services/navigation'
import {copyLetters, proveNumber} from '@/testing/captcha'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

// Replaced by a mock whose calls can be read: the test about secrets searches them.
jest.mock('@/platform/event-sender', () => ({sendEvent: jest.fn()}))

const [AGREE, SEND, LOG_IN] = ['我已阅读并同意', '获取验证码', '登录']
/**
 * No user of the sandbox has this number at first, so a login with it creates an account.
 */
const NEW = '19900007777'

const openLogin = ({before, ...options}: Options = {}) =>
  openPage('Login', undefined, {
    ...options,
    async before(sandbox) {
      await sandbox.setData({appConfig: {appVersion: ''}}) // This keeps the one-click login from opening.
      // The test's own preparation runs second, so it can overwrite what was set above.
      await before?.(sandbox)
    },
  })

/**
 * Needs no press on a tab, because the login by code is shown first. Tests that repeat a failed
 * login press only the button, as the fields and the tick are still there.
 */
async function logInBySms(mobile: string) {
  await press(AGREE)
  await fill('手机号', `+86 ${mobile}`) // Phones fill in numbers with this prefix.
  await proveNumber()
  await press(LOG_IN)
}

/**
 * `getByText` also throws if the text is found twice, so this proves that a message is shown
 * exactly once.
 */
const isShown = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen()

test('a new number gets an account with the consent, and leads back to the page that asked for the login', async () => {
  // The page to return to is stored as JSON, with the name of the route and its parameters.
  const stored = {authorized_from: '{"routeName":"AuthorizedQrcode","params":{"uid":"7"}}'}
  const {sandbox, sent, shown, stack} = await openLogin({stored})
  await logInBySms(NEW)
  expect(shown()).toMatchObject({name: 'AuthorizedQrcode', params: {uid: '7'}})
  expect(stack()).not.toContain('Auth')
  // The number was typed as `+86 19900007777`. It is sent without the prefix, which goes along as
  // the number 86.
  expect(sent('*/login-by-sms-code')).toMatchObject([
    {body: {mobile: NEW, smsCode: '123456', prefix: 86, isApp: true, extra: {channelType: 'APP'}}},
  ])
  const {users} = await sandbox.getData()
  // The tick on the form has to be enough for the consent to be recorded in the new profile.
  expect(Object.values(users).find(({profile}) => profile.mobile === NEW)?.profile.hasAgreeAgreement).toBe(true)
})

test('Enter in the last field signs in, with a code as with a password', async () => {
  const {sent} = await openLogin()
  const pressEnter = (field: string) =>
    change(() => void fireEvent(screen.getByPlaceholderText(field), 'submitEditing'))
  await press(AGREE)
  await fill('手机号', NEW)
  await proveNumber()
  await fill('短信验证码', '654321')
  await pressEnter('短信验证码')
  expect(sent('*/login-by-sms-code')).toHaveLength(1)

  // The agreement isn't ticked again: both tabs share the tick, and without it the password form
  // would send nothing.
  await press('账号登录')
  await fill('账号/用户名/邮箱', 'xiaoman')
  await fill('密码', 'wrong')
  await pressEnter('密码')
  expect(sent('*/buyer/identify')).toHaveLength(1)
})

test('a new user isn’t asked for the consent again, even if their data arrive late', async () => {
  const {sandbox, stack} = await openLogin()
  // Only the first request for the user is slow. Its answer arrives with the `pass(8000)` below,
  // and only then can the check for the dialog mean anything.
  await sandbox.trouble('*/current-user', {does: 'slow', ms: 8000, times: 1})
  await logInBySms(NEW)
  await pass(8000)
  expect(screen.queryByText('协议更新提示')).toBeNull()
  expect(stack()).toEqual(['Main'])
})

test('nothing is sent before the agreements are agreed to', async () => {
  const {sent} = await openLogin()
  await fill('手机号', NEW)
  await proveNumber()
  // Asking for a code already needs the consent, so the reminder is there before the login button
  // is pressed.
  isShown('请勾选用户协议和隐私协议')
  await press(LOG_IN)
  // The pattern matches both the request for a code and the login with one.
  expect(sent('*sms*')).toEqual([])
})

test('a guest can change the language, and reads in it what is missing', async () => {
  await openLogin()
  await press('English')
  await press('Log in')
  // The fields are empty too, but the reminder of the consent is what the person reads.
  isShown('First tick the box to agree to the terms')
})

test('a double press sends one code, only its number waits for the next one, and wrong letters load another picture', async () => {
  const {sandbox, sent} = await openLogin()
  await press(AGREE)
  await fill('手机号', NEW)
  await fill('图形验证码', 'wrong')
  await press(SEND)
  // One picture was loaded with the page, the second after the wrong letters were refused.
  expect(sent('*/get-captcha')).toHaveLength(2)
  expect(screen.getByPlaceholderText('图形验证码')).toHaveDisplayValue('')

  await copyLetters()
  await sandbox.trouble('*/login-send-sms-code', {does: 'slow', ms: 500})
  await press(SEND)
  await press(SEND)
  await pass(500)
  // The refused try was the first request, so only one of the two quick presses sent another.
  expect(sent('*/login-send-sms-code')).toHaveLength(2)
  isShown('60s后重新发送')
  await pass(10_000)
  await fill('手机号', mobiles.shopper)
  await sandbox.endTrouble()
  // An answer of null counts as sent, unlike the `false` in the next test.
  await sandbox.trouble('*/login-send-sms-code', {does: 'answer', data: null})
  await press(SEND)
  isShown('60s后重新发送')
  await fill('手机号', NEW)
  // Each number has its own countdown: 10 of the 60 seconds have passed for this one, while the
  // other number has just begun at 60.
  isShown('50s后重新发送')
  await pass(50_000)
  // After another 50 seconds the label reads 0, and the button comes back only with the next
  // second.
  isShown('0s后重新发送')
  await pass(1000)
  isShown(SEND)
})

// A refusal may come with a reason, which is shown, or as a bare `false`, for which a general
// message stands in.
test.each([
  {answer: {error: '图形验证码不正确'}, reason: '图形验证码不正确'},
  {answer: false, reason: '操作失败请重试！'},
])('a code that the backend refuses by $answer isn’t reported as sent', async ({answer, reason}) => {
  const {sandbox, sent} = await openLogin()
  await press(AGREE)
  await fill('手机号', NEW)
  await copyLetters()
  await sandbox.trouble('*/login-send-sms-code', {does: 'answer', data: answer})
  await sandbox.trouble('*/get-captcha', {does: 'fail', message: '图片加载失败'})
  await press(SEND)
  isShown(reason)
  expect(screen.queryByText('图片加载失败')).toBeNull() // It would hide the reason.
  isShown(SEND)
  // The second request proves that another picture was asked for. Otherwise the missing message
  // about it would prove nothing.
  expect(sent('*/get-captcha')).toHaveLength(2)
})

test('the last country is still chosen, and the list of countries is loaded only once', async () => {
  const {sent} = await openLogin({stored: {countryCode: '{"key":"CL","value":56}'}})
  await press('选择国家或地区 +56')
  await press('关闭')
  await press('账号登录')
  await press('快捷登录')
  await press('选择国家或地区 +56')
  // The list was opened twice, with a change of tabs in between, yet it was requested once.
  expect(sent('*/get-mobileprefixlist')).toHaveLength(1)
})

test('after three wrong passwords a picture has to be copied too', async () => {
  const {sent, stack} = await openLogin()
  await press('账号登录')
  await fill('账号/用户名/邮箱', 'xiaoman')
  await fill('密码', 'wrong')
  await press(LOG_IN)
  isShown('请点击同意《用户协议》')
  await press(AGREE)
  // Four presses make three requests: at the fourth the backend asks for a picture, and the form
  // shows the field for it instead of sending.
  for (let tries = 0; tries < 4; tries++) await press(LOG_IN)
  expect(sent('*/buyer/identify')).toHaveLength(3)

  await fill('密码', 'sandbox123')
  await copyLetters()
  await press(LOG_IN)
  expect(stack()).toEqual(['Main'])
})

// The number loses its prefix and blanks, the name only the blank at its end, and the e-mail
// address stays whole although it contains a mobile number.
test.each([
  ['+86 199 0000 1234', mobiles.shopper],
  ['xiaoman ', 'xiaoman'],
  ['19900001234@songguo.example', '19900001234@songguo.example'],
])('the account %j, as browsers fill it in, is sent as %s', async (filledIn, identify) => {
  const {sent} = await openLogin()
  await press('账号登录')
  await press(AGREE)
  await fill('账号/用户名/邮箱', filledIn)
  await fill('密码', 'sandbox123')
  await press(LOG_IN)
  expect(sent('*/buyer/identify')).toMatchObject([{body: {identify}}])
})

describe('a user whose consent is out of date', () => {
  // The record of the user who logs in with `mobiles.shopper` in the tests below.
  const outdated: Options = {
    before: (sandbox) => sandbox.setData({users: {90001: {profile: {hasAgreeAgreement: false}}}}),
  }

  test('is asked for the consent, again after reading a document, and goes on after giving it', async () => {
    const {stack} = await openLogin(outdated)
    await logInBySms(mobiles.shopper)
    isShown('协议更新提示')
    await press('《隐私政策》')
    // The document lies over the login page, which stays on the stack, so that going back leads to
    // the question again.
    expect(stack()).toEqual(['Main', 'Auth', 'Article'])
    await change(NavigationService.goBack)
    await pass(10_000)
    await press('同意')
    expect(stack()).toEqual(['Main'])
  })

  test('goes on after the consent even if the backend doesn’t tell it with the user', async () => {
    const {sandbox, stack} = await openLogin(outdated)
    await logInBySms(mobiles.shopper)
    const {profile} = (await sandbox.getData()).users[90001]!
    // This trouble has no `times`, so the user is still reported without the consent after giving
    // it. The login must go by the consent itself, or the question would never end.
    await sandbox.trouble('*/current-user', {does: 'answer', data: {...profile, id: 90001, hasAgreeAgreement: false}})
    await pass(10_000)
    await press('同意')
    expect(stack()).toEqual(['Main'])
  })

  test('can use the page again when the consent could not be recorded', async () => {
    const {sandbox} = await openLogin(outdated)
    await logInBySms(mobiles.shopper)
    await pass(10_000)
    await sandbox.trouble('*/agreeAgreement', {does: 'fail'})
    await press('同意')
    await press('账号登录')
    // This link belongs to the password form, so seeing it shows that the tabs react again.
    isShown('忘记密码')
  })
})

test.each(['lose-answer', 'do-and-fail'] as const)('a login can be sent again after %s', async (does) => {
  const {sandbox, stack} = await openLogin()
  await sandbox.trouble('*/login-by-sms-code', {does, times: 1})
  await logInBySms(mobiles.shopper)
  // The second try fails one step later, when the user is read. Only the third press gets through.
  await sandbox.trouble('*/current-user', {does: 'offline', times: 1})
  await press(LOG_IN)
  expect(stack()).toEqual(['Main', 'Auth'])
  await press(LOG_IN)
  expect(stack()).toEqual(['Main'])
})

test('whoever leaves the login page before the answer stays on their page, and reads whose account they are in', async () => {
  // The login page lies over `Search`, so closing it leads there.
  const {sandbox, shown} = await openLogin({over: ['Search']})
  await sandbox.trouble('*/login-by-sms-code', {does: 'slow', ms: 30_000})
  await logInBySms(mobiles.shopper)
  await press('关闭')
  expect(shown().name).toBe('Search')
  await pass(30_000)
  expect(shown().name).toBe('Search')
  // The message comes from a login that ended after its page was closed. The middle digits of the
  // number are hidden.
  isShown('您已登录 小满 199****1234')
})

test('a login whose user cannot be read says so, and can be sent again', async () => {
  const {sandbox, shown, stack} = await openLogin()
  // Without `times` the trouble lasts until `endTrouble`, so a repeated request in between would
  // fail as well.
  await sandbox.trouble('*/current-user', {does: 'fail', message: '服务繁忙'})
  await logInBySms(mobiles.shopper)
  isShown('服务繁忙')
  expect(shown().name).toBe('Login')
  expect(screen.getByPlaceholderText('手机号')).toHaveDisplayValue(mobiles.shopper)
  await sandbox.endTrouble()
  await press(LOG_IN)
  expect(stack()).toEqual(['Main'])
})

test.each(['*/login-by-sms-code', '*/current-user', '*/member/web/profile/get'])(
  'a login during which %s answers 401 ends, and can be sent again',
  async (path) => {
    const {sandbox, stack} = await openLogin()
    await sandbox.trouble(path, {does: 'fail', status: 401, message: '登录已失效', times: 1})
    await logInBySms(mobiles.shopper)
    // A 401 doesn't stop the login at each of these endpoints. If the login page is already gone,
    // there is nothing to send again.
    if (stack().includes('Auth')) {
      isShown('登录已失效')
      await press(LOG_IN)
    }
    expect(stack()).toEqual(['Main'])
  },
)

test('a list in a dialog of the login page can be loaded again after the answer 401', async () => {
  const {sandbox} = await openLogin()
  await sandbox.trouble('*/get-mobileprefixlist', {does: 'fail', status: 401, times: 1})
  await press('选择国家或地区 +86')
  await press('重试')
  isShown('Z') // The letters lead to the countries.
})

test('a person who is signed in already leaves the login page', async () => {
  // `as` opens the app with this user signed in.
  const {stack} = await openLogin({as: mobiles.shopper})
  expect(stack()).toEqual(['Main'])
})

test('secrets are neither stored nor reported, and a logout removes all data of the user', async () => {
  // The recorded calls of everything that writes to storage or reports events, searched at the
  // end.
  const writes = [AsyncStorage.setItem, AsyncStorage.multiSet, sendEvent].map((write) => jest.mocked(write).mock)
  // Emptied in place, to drop what earlier tests have written.
  for (const write of writes) write.calls.length = 0
  // These console methods are silenced and recorded too, so that a secret in a log is also found.
  const said = (['log', 'info', 'warn', 'debug'] as const).map((way) => jest.spyOn(console, way).mockReturnValue().mock)
  const {sent} = await openLogin({
    also: ['UserCenter', 'UserSetting'],
    stored: {authorized_from: '{"routeName":"UserCenter"}', merchantId: '31'},
    // Tracking has to be on, or no events would be there to search.
    before: async () => Object.assign(await getEnvAsync(), {enableTrack: true}),
  })
  await press('账号登录')
  await press(AGREE)
  await fill('账号/用户名/邮箱', mobiles.employee)
  await fill('密码', 'sandbox123')
  await press(LOG_IN)
  isShown('青禾')
  expect(await AsyncStorage.getItem('employeeInternal')).toBe('ENABLED')

  await change(() => NavigationService.navigate('UserSetting'))
  await press('退出登录')
  await press('退出登录')
  expect(await AsyncStorage.getItem('employeeInternal')).toBeNull()
  // The merchant was stored before the login and isn't data of the user, so it outlives the
  // logout, unlike `employeeInternal`.
  expect(await AsyncStorage.getItem('merchantId')).toBe('31')
  await press('我的')
  await logInBySms(NEW)
  isShown('用户7777')
  // Another user is signed in by now, so traces of the first could only be left over from before
  // the logout.
  expect(JSON.stringify(getCommonData())).not.toMatch(/青禾|90002|60001|310000900022/)

  const traces = JSON.stringify([...writes, ...said].map(({calls}) => calls))
  // Shows that events were recorded at all. With an empty list the search for secrets would pass
  // without proving anything.
  expect(traces).toContain('Um_Event_PageView')
  // The letters and the token are read from the request itself, since they aren't fixed in the
  // test.
  const {captcha, token} = sent('*/login-send-sms-code')[0].body as Record<string, string>
  for (const secret of ['sandbox123', '123456', captcha, token]) expect(traces).not.toContain(secret)
})
