/*
 * Checks the phone's and the browser's social functions against made-up native modules. Each test
 * passes `open` just the native methods it needs, and gets a fresh copy of the phone's code for
 * the chosen system. What counts is which channels are offered, what reaches the module, and which
 * reason a failure carries.
 */
import {AppState, NativeModules} from 'react-native'
import * as apple from 'expo-apple-authentication'
import {openOtherApp} from '../other-apps'
import type {social as Phone} from '.'
import {social as browser} from './index.web'
import type {ShareContent} from './types'

jest.mock('../other-apps')
jest.mock('expo-apple-authentication')

/**
 * The phone's code looks up the native module and picks its own logins while it loads. So the
 * module has to be in place before the `require`, and each call needs an isolated copy.
 */
function open(module?: object, os: 'ios' | 'android' = 'ios'): typeof Phone {
  NativeModules.SocialShareModule = module
  let phone: typeof Phone
  jest.isolateModules(() => {
    // This comes before `.` is required, because `ownLogins` depends on `isIOS` at that moment.
    // Within one isolation both lines get the same `system` object.
    Object.assign(require('../system').system, {isIOS: os === 'ios', isAndroid: os === 'android'})
    phone = require('.').social
  })
  return phone!
}

const infoOf = (channel: string, changes = {}) => ({
  channel,
  isChannelAppInstall: true,
  isChannelSupport: true,
  isSupportLogin: true,
  ...changes,
})

test('only installed apps that can sign in are offered; without the native module, only the phone’s own login is', async () => {
  jest.mocked(apple.isAvailableAsync).mockResolvedValue(true)
  // WeChat alone passes all three conditions: QQ isn't installed, and Sina can't sign in. Apple is
  // missing from this list, and joins through `isAvailableAsync`.
  const known = [infoOf('wechat'), infoOf('qq', {isChannelAppInstall: false}), infoOf('sina', {isSupportLogin: false})]
  expect(await open({getChannelInfo: async () => known}).getLoginChannels()).toEqual(['wechat', 'apple'])
  expect(await open().getLoginChannels()).toEqual(['apple'])
  await expect(open().login('wechat')).rejects.toMatchObject({reason: 'unavailable'})
  // `hasOtherApps` is mocked and doesn't say yes here, so the browser's list is empty.
  expect(await browser.getLoginChannels()).toEqual([])
  expect(openOtherApp).not.toHaveBeenCalled()
})

test.each([
  {os: 'ios', offers: ['wechat']},
  {os: 'android', offers: ['sina']},
] as const)('with $os, $offers take something to share', async ({os, offers}) => {
  // The two flags contradict each other on purpose. WeChat can share but isn't installed, Sina is
  // the reverse, so a mix-up of the systems' rules would show.
  const known = [
    infoOf('wechat', {isSupportShare: true, isChannelAppInstall: false}),
    infoOf('sina', {isSupportShare: false}),
  ]
  const channels = await open({getChannelInfo: async () => known}, os).getShareChannels()
  expect(channels.map(({channel}) => channel)).toEqual(offers)
})

// The first and third case have the same message, so only the system makes the difference between
// "unavailable" and "failed".
test.each([
  {os: 'android', message: 'wechat app not install', reason: 'unavailable'},
  {os: 'android', message: 'refused', reason: 'failed'},
  {os: 'ios', message: 'wechat app not install', reason: 'failed'},
] as const)('a share that fails with "$message" on $os: $reason', async ({os, message, reason}) => {
  const share = () => Promise.reject(new Error(message))
  await expect(open({share}, os).share({} as ShareContent)).rejects.toMatchObject({reason})
})

test('no shared picture is an endpoint of the backend', async () => {
  const share = jest.fn(async () => ({success: true}))
  const endpoint = '/api/basic/patient/delete/1'
  await open({share}).share({channel: 'qq', url: '', image: endpoint, shrinkImage: endpoint})
  // Both pictures are replaced by "data:,", an address with empty content, so showing the picture
  // can't call the endpoint. The other fields arrive unchanged.
  expect(share).toHaveBeenCalledWith({channel: 'qq', url: '', image: 'data:,', shrinkImage: 'data:,'})
})

test.each(['login', 'share'] as const)(
  '%s: a return without an answer counts as closing the other app',
  async (what) => {
    // The clock must be fake before the request starts, as the wait after the return is set up on
    // it.
    jest.useFakeTimers()
    const listen = jest.spyOn(AppState, 'addEventListener')
    const ask = open({[what]: () => new Promise(() => {})})[what] as (request: unknown) => Promise<unknown>
    const answer = ask('wechat')
    // The request runs without a pause up to the point where it listens for the app's state, so
    // the listener is already there. The second argument is its handler.
    const [, change] = listen.mock.lastCall!
    // Going to the background and back plays a visit to the other app. The three seconds then use
    // up the time that a late answer is granted.
    change('background')
    change('active')
    jest.advanceTimersByTime(3000)
    await expect(answer).rejects.toMatchObject({reason: 'cancelled'})
    jest.useRealTimers()
  },
)

test.each([
  {code: 'ERR_REQUEST_CANCELED', reason: 'cancelled'},
  {code: 'ERR_REQUEST_FAILED', reason: 'failed'},
])("Apple's login: $code", async ({code, reason}) => {
  const signIn = jest.mocked(apple.signInAsync)
  signIn.mockResolvedValueOnce({authorizationCode: 'a', identityToken: 'b', user: 'c'} as never)
  expect(await open().login('apple')).toEqual({code: 'a', accessToken: 'b', openId: 'c'})
  // This error has a code but no reason. Cancelling is translated in `loginWithApple`, while the
  // other code gets its "failed" from `withReason` around the login.
  signIn.mockRejectedValueOnce(Object.assign(new Error(), {code}))
  await expect(open().login('apple')).rejects.toMatchObject({reason})
})
