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

test.each([
  ['the token is the number that the carrier confirms', async () => '19900005678', ['19900005678', 1]],
  ['a person who closes the page gets no token', () => Promise.reject(new PlatformError('cancelled')), [1]],
])('in the browser %s', async (_, outcome, events) => {
  jest.mocked(openOtherApp).mockClear().mockResolvedValue({outcome: outcome()})
  const heard: (number | string)[] = []
  const stop = browser.listen(({code, content}) => {
    heard.push(code === GOT_TOKEN ? content! : code)
    if (code > 1) browser.closePage()
  })
  browser.openPage(false)
  browser.openPage(false) // This is a double press.
  await new Promise(setImmediate)
  expect(openOtherApp).toHaveBeenCalledTimes(1)
  stop()
  browser.closePage()
  expect(heard).toEqual(events)
})
