/*
 * Checks the one-click login of both platforms: the phone's with and without a native module, and
 * the browser's with a mocked `openOtherApp`.
 */
import type * as ReactNative from 'react-native'
import {PlatformError} from '../error'
import {openOtherApp} from '../other-apps'
import {oneClickLogin as phone} from '.'
import {oneClickLogin as browser} from './index.web'
import {GOT_TOKEN} from './types'

jest.mock('../other-apps')

test('a phone without the service says so', async () => {
  expect([phone.isInstalled(), await phone.isAvailable()]).toEqual([false, false])
  expect(await phone.init({time: 15000, appKey: '', isProduction: false})).not.toEqual({code: 8000})
  phone.openPage(false)
  phone.closePage()
})

test('an iPhone sends events only while its module has a listener', () => {
  // The phone's file looks its module up while it loads, so it has to load afresh once the fake
  // module is in place.
  jest.isolateModules(() => {
    const {DeviceEventEmitter, NativeModules} = jest.requireActual<typeof ReactNative>('react-native')
    let listeners = 0
    NativeModules.OneClickLoginModule = {
      addListener: () => listeners++,
      removeListeners: (count: number) => (listeners -= count),
    }
    const send = (code: number) => listeners && DeviceEventEmitter.emit('LoginEvent', {code})
    const {oneClickLogin} = jest.requireActual<{oneClickLogin: typeof phone}>('.')
    const listener = jest.fn()
    const stop = oneClickLogin.listen(listener)
    send(GOT_TOKEN)
    stop()
    expect(listener).toHaveBeenCalledWith({code: GOT_TOKEN})
    // `stop` must reach `removeListeners`, which takes the count from 1 back to 0.
    expect(listeners).toBe(0)
  })
})

test.each([
  ['the token is the number that the carrier confirms', async () => '19900005678', ['19900005678', 1]],
  ['a person who closes the page gets no token', () => Promise.reject(new PlatformError('cancelled')), [1]],
])('in the browser %s', async (_, outcome, events) => {
  jest.mocked(openOtherApp).mockClear().mockResolvedValue({outcome: outcome()})
  const heard: (number | string)[] = []
  const stop = browser.listen(({code, content}) => {
    heard.push(code === GOT_TOKEN ? content! : code)
    // The token's code 6000 closes the page, which sends code 1 at once. That one must not close
    // it again.
    if (code > 1) browser.closePage()
  })
  browser.openPage(false)
  browser.openPage(false) // This is a double press.
  // Lets the pending promises settle, so that the events have come before the checks.
  await new Promise(setImmediate)
  expect(openOtherApp).toHaveBeenCalledTimes(1)
  stop()
  // `isOpen` outlives a case, so a page left open would block the next one.
  browser.closePage()
  expect(heard).toEqual(events)
})
