/*
 * Tests the logins by social account and by the phone's own number, with the platform's services
 * replaced by mocks and the backend by a sandbox. The page hands its listener to the mocked
 * one-click login, and `useNumber` calls that listener as the carrier would. The setup before each
 * test makes all services available, and single tests take some away or let them refuse.
 */
import {screen} from '@testing-library/react-native'
import * as appInfo from '@/platform/app-info'
import {PlatformError} from '@/platform/error'
import {oneClickLogin} from '@/platform/one-click-login'
import {GOT_TOKEN} from '@/platform/one-click-login/types'
import type {LoginEvent} from '@/platform/one-click-login/types'
import {social} from '@/platform/social'
import {storage} from '@/platform/storage'
import {copyLetters, proveNumber} from '@/testing/captcha'
import {change, fill, mobiles, openPage, pass, press, settle} from '@/testing/open-page'
import {authorisations} from '../../../../../sandbox/apps/social'

const AGREE = '我已阅读并同意'
const ONE_CLICK = '本机号码一键登录'

/**
 * The listener that the page registered last. It is unset until a page has begun to listen.
 */
let carrier: (event: LoginEvent) => void
/**
 * Made once for the whole file, so its count has to be cleared before each test.
 */
const openCarrier = jest.spyOn(oneClickLogin, 'openPage')

beforeEach(() => {
  // `later` stands for a channel that this app doesn't know. It has to be left out without
  // breaking the others.
  jest.spyOn(social, 'getLoginChannels').mockResolvedValue(['qq', 'wechat', 'alipay', 'later'])
  jest.spyOn(social, 'login').mockImplementation(async (channel) => authorisations[channel])
  jest.spyOn(oneClickLogin, 'isInstalled').mockReturnValue(true)
  jest.spyOn(oneClickLogin, 'isAvailable').mockResolvedValue(true)
  jest.spyOn(oneClickLogin, 'listen').mockImplementation((listener) => {
    carrier = listener
    return () => {}
  })
  openCarrier.mockClear()
})

/**
 * Works only after the one-click login was opened, because `carrier` is set by its `listen`. The
 * sandbox accepts a mobile number as the token.
 */
const useNumber = async (content: string) => {
  await change(() => carrier({code: GOT_TOKEN, content}))
  await settle()
}

test('the one-click login opens by itself, and only such a login counts as a use of the number', async () => {
  const {stack} = await openPage('Login')
  expect(openCarrier).toHaveBeenCalledTimes(1)
  await useNumber(mobiles.shopper)
  expect(stack()).toEqual(['Main'])
  // This login opened by itself, so it is counted. The one below was asked for by a press and
  // leaves no count.
  expect(JSON.parse((await storage.get('mobile'))!)).toMatchObject([{count: 1}])

  await openPage('Login')
  await press(AGREE)
  await press(ONE_CLICK)
  await useNumber(mobiles.shopper)
  expect(await storage.get('mobile')).toBeNull()
})

test('a double press on the language changes it once, keeps the number, and doesn’t open the one-click login again', async () => {
  await openPage('Login')
  await fill('手机号', mobiles.shopper)
  await press('English')
  // After the first press the same switch offers Chinese. A second press right after it must not
  // change the language back.
  await press('中文')
  expect(screen.getByPlaceholderText('Phone number')).toHaveDisplayValue(mobiles.shopper)
  // Finds each text with a Chinese character. Only the switch may still have one, as it names the
  // other language in that language.
  expect(screen.queryAllByText(/\p{Script=Han}/u).map(({props}) => props.children)).toEqual(['中文'])
  expect(openCarrier).toHaveBeenCalledTimes(1)
})

test('a look at the other form keeps what was typed, and doesn’t open the one-click login again', async () => {
  await openPage('Login')
  await fill('手机号', mobiles.shopper)
  await press('账号登录')
  await fill('密码', 'sandbox')
  // Both directions are checked: the number after coming back here, and the password after opening
  // its tab once more.
  await press('快捷登录')
  expect(screen.getByPlaceholderText('手机号')).toHaveDisplayValue(mobiles.shopper)
  expect(openCarrier).toHaveBeenCalledTimes(1)
  await press('账号登录')
  expect(screen.getByPlaceholderText('密码')).toHaveDisplayValue('sandbox')
})

// The installed version is 1.0.0 in both cases, so one row stands for no version named and the
// other for the version in use.
test.each(['', '1.0.0'])(
  'the other ways to sign in are missing if the operator names the version "%s"',
  async (appVersion) => {
    const installed = jest.spyOn(appInfo, 'getAppVersionName').mockReturnValue('1.0.0')
    await openPage('Login', undefined, {before: (sandbox) => sandbox.setData({appConfig: {appVersion}})})
    expect(screen.queryByText('其他登录方式')).toBeNull()
    expect(openCarrier).not.toHaveBeenCalled()
    // Taken back by hand, because the setup before each test doesn't cover this spy.
    installed.mockRestore()
  },
)

test('without the carriers’ service, its login isn’t offered', async () => {
  jest.mocked(oneClickLogin.isInstalled).mockReturnValue(false)
  await openPage('Login')
  expect(screen.getByText('微信')).toBeOnTheScreen()
  expect(screen.queryByLabelText(ONE_CLICK)).toBeNull()
  // Without social channels nothing is left to offer, so the heading has to go too.
  jest.mocked(social.getLoginChannels).mockResolvedValue([])
  await openPage('Login')
  expect(screen.queryByText('其他登录方式')).toBeNull()
})

test('a known social account signs in, but this and the one-click login only after the consent', async () => {
  const {stack} = await openPage('Login')
  await press('微信')
  await press(ONE_CLICK)
  // One reminder for each of the two presses.
  expect(screen.getAllByText('请勾选用户协议和隐私协议')).toHaveLength(2)
  expect(social.login).not.toHaveBeenCalled()
  expect(openCarrier).toHaveBeenCalledTimes(1) // It has opened by itself.
  await press(AGREE)
  await press('微信')
  expect(stack()).toEqual(['Main'])
})

test('a new social account needs a mobile number, and leads back to the page that asked for the login', async () => {
  const {sent, shown, sandbox} = await openPage('Login', undefined, {
    also: ['BindAccount'],
    stored: {authorized_from: '{"routeName":"AuthorizedQrcode","params":{"uid":"7"}}'},
  })
  await press(AGREE)
  await press('QQ')
  // An existing user has this number, so the social account is added to that user instead of a new
  // one, as the last line checks.
  await fill('手机号', mobiles.employee)
  await press('确认')
  // The number alone isn't enough: without a code the page asks for one.
  expect(screen.getByText('请输入短信验证码')).toBeOnTheScreen()
  await copyLetters()
  await press('获取验证码')
  await fill('短信验证码', '000000')
  await press('确认')
  expect(screen.getByText(/短信验证码错误/)).toBeOnTheScreen()

  // Counted just before the try that succeeds, so that the comparison below shows exactly one
  // reload caused by it.
  const reloads = sent('*/distributor/detail').length
  await fill('短信验证码', '123456')
  await press('确认')
  expect(shown()).toMatchObject({name: 'AuthorizedQrcode', params: {uid: '7'}})
  expect(sent('*/distributor/detail')).toHaveLength(reloads + 1)
  expect((await sandbox.getData()).users[90002]!.socialAccounts).toEqual(['qq'])
})

test('a new user who comes from another app agrees only once', async () => {
  const {sandbox, stack} = await openPage('Login', undefined, {also: ['BindAccount']})
  await press(AGREE)
  await press('QQ')
  // Nobody has this number yet, so confirming it creates the user whose profile is read below.
  await fill('手机号', '19900007777')
  await proveNumber()
  await press('确认')
  expect(stack()).toEqual(['Main'])
  const {users} = await sandbox.getData()
  const {profile} = Object.values(users).find(({profile}) => profile.mobile === '19900007777')!
  expect(profile.hasAgreeAgreement).toBe(true)
})

test('a user from another app who hasn’t accepted the latest agreements is asked before the login ends', async () => {
  const {stack} = await openPage('Login', undefined, {
    also: ['BindAccount'],
    // The tick on the login page doesn't replace this user's missing consent, so the question
    // still has to come.
    before: (sandbox) => sandbox.setData({users: {90001: {profile: {hasAgreeAgreement: false}}}}),
  })
  await press(AGREE)
  await press('QQ')
  await fill('手机号', mobiles.shopper)
  await proveNumber()
  await press('确认')
  expect(screen.getByText('协议更新提示')).toBeOnTheScreen()
  await pass(10_000)
  await press('同意')
  expect(stack()).toEqual(['Main'])
})

// The apps report a cancelled login in different ways: one answers normally with a failed result,
// the other rejects with an error.
test.each([
  ['支付宝', async () => ({result_code: 'FAILED'})],
  ['QQ', () => Promise.reject(new PlatformError('cancelled'))],
])('a login that was cancelled in %s shows no message, and another one works', async (name, refuse) => {
  const {sent, shown} = await openPage('Login')
  await press(AGREE)
  // Only the next call is refused. The later press on the other account gets the mock from the
  // setup again.
  jest.mocked(social.login).mockImplementationOnce(refuse as never)
  await press(name)
  // A cancelled login must not reach the backend, so the list of requests is empty.
  expect([shown().name, sent('*/third-part/*')]).toEqual(['Login', []])
  await press('微信')
  expect(shown().name).toBe('Home')
})
