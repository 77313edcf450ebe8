/** @jest-environment jsdom */
import {URL} from 'node:url'
import {inspect} from 'node:util'
import {Linking} from 'react-native'
import {setAsker} from '../ask-person'
import {hasOtherApps, openOtherApp} from '../other-apps'
import {links as phoneLinks} from '.'
import {links} from './index.web'

jest.mock('../other-apps', () => ({hasOtherApps: jest.fn(() => false), openOtherApp: jest.fn()}))

test('the browser opens web pages, and nothing that would run inside the app', async () => {
  const opened = {opener: window}
  const open = jest.fn(() => opened)
  Object.assign(window, {open})
  await links.open('https://mall.example/app')
  expect(opened.opener).toBeNull()
  for (const url of ['weixin://', 'javascript:alert(1)', ' javascript:alert(1)', '']) {
    expect(await links.canOpen(url)).toBe(false)
    await expect(links.open(url)).rejects.toMatchObject({reason: 'unavailable'})
  }
  // The one call is that of the web page: the refused addresses throw before `window.open` is
  // reached.
  expect(open).toHaveBeenCalledTimes(1)
})

describe('if the browser blocks a new window', () => {
  // What stands before the "@" is a user name, so the host is other.example. The question must
  // show that one.
  const url = 'https://mall.example@other.example/请重新登录'
  const onReturn = jest.fn()
  const ask = jest.fn()
  const assign = jest.fn()
  // Without a choice the asker resolves to undefined, which counts as a refusal.
  const answer = (choice?: string) => ask.mockResolvedValueOnce(choice && {choice, fields: {}})

  beforeAll(() => {
    links.onReturn(onReturn)
    setAsker(ask)
    // In a wide window the app runs in a frame.
    Object.defineProperties(window, {
      frameElement: {value: {}, configurable: true},
      parent: {value: {location: {assign}}, configurable: true},
    })
    Object.assign(window, {URL})
    // The site replaces the app only after a timer of 500 ms, which `runAllTimers` ends at once.
    jest.useFakeTimers()
  })
  beforeEach(() => void jest.clearAllMocks())
  afterAll(() => {
    Object.defineProperty(window, 'frameElement', {value: null})
    // The next test waits for `process.nextTick`, which fake timers would hold back.
    jest.useRealTimers()
  })

  test.each([
    {person: 'refuses', opens: false, tries: 1},
    {person: 'agrees after the page has moved on', choice: 'open', isStillWanted: false, opens: false, tries: 1},
    {person: 'agrees', choice: 'open', opens: true, tries: 2},
  ])('and the person $person, it opens: $opens', async ({choice, isStillWanted = true, opens, tries}) => {
    // The first call is blocked and later ones succeed. So a second try happens only after a yes
    // that is still wanted, which makes two.
    const open = jest.fn().mockReturnValueOnce(null).mockReturnValue({})
    Object.assign(window, {open})
    answer(choice)
    expect(await links.openSite!(url, async () => isStillWanted)).toBe(opens)
    expect(ask.mock.calls[0][0].text).toBe('other.example')
    expect(open).toHaveBeenCalledTimes(tries)
    // A site that opened keeps the person away, so no return is reported. If nothing opened,
    // `comeBack` reports it at once.
    expect(onReturn).toHaveBeenCalledTimes(opens ? 0 : 1)
    jest.runAllTimers()
    expect(assign).not.toHaveBeenCalled()
  })

  test('a browser without windows shows the site in place of the app, once the page that opened it could close', async () => {
    Object.assign(window, {open: () => null})
    answer('open')
    await links.open(url)
    // The return is reported before the timer runs, so the page that opened the site can still
    // close.
    expect(onReturn).toHaveBeenCalledTimes(1)
    expect(assign).not.toHaveBeenCalled()
    jest.runAllTimers()
    expect(assign).toHaveBeenCalledWith(url)
  })

  test('a browser without windows leaves the app in its place if the app can show the site', async () => {
    Object.assign(window, {open: () => null})
    const showInApp = jest.fn()
    answer('open')
    // The result is false because no window opened. `openSite` ends there and sets no timer, so
    // the app stays.
    expect(await links.openSite!(url, undefined, showInApp)).toBe(false)
    expect(showInApp).toHaveBeenCalledTimes(1)
    jest.runAllTimers()
    expect(assign).not.toHaveBeenCalled()
  })
})

test('a look at another tab of the browser is no return from the other app', async () => {
  let close = (_: unknown) => {}
  const outcome = new Promise((resolve) => (close = resolve))
  jest.mocked(hasOtherApps).mockReturnValue(true)
  jest.mocked(openOtherApp).mockResolvedValue({outcome})
  const onReturn = jest.fn()
  links.onReturn(onReturn)
  await links.open('weixin://')
  // The page is visible, but `isAway` is set until the outcome settles, so the listener isn't
  // called.
  document.dispatchEvent(new Event('visibilitychange'))
  expect(onReturn).not.toHaveBeenCalled()
  close(null)
  // `comeBack` runs a few promise steps after the outcome settles. The tick comes after these.
  await new Promise(process.nextTick)
  expect(onReturn).toHaveBeenCalledTimes(1)
  // With `isAway` cleared, the same event counts as a return again.
  document.dispatchEvent(new Event('visibilitychange'))
  expect(onReturn).toHaveBeenCalledTimes(2)
})

test("a customer's number doesn't get into the log of a phone that can't call", async () => {
  const tel = 'tel:19900001234'
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error(`Could not open URL '${tel}'`))
  const error = await phoneLinks.open(tel).catch((failure: unknown) => failure)
  expect(error).toMatchObject({reason: 'unavailable'})
  // `inspect` also prints the stack and a cause, so the number may not hide there either.
  expect(inspect(error)).not.toMatch('19900001234')
})
