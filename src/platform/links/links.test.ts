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
  expect(open).toHaveBeenCalledTimes(1)
})

test('if the browser blocks a new window, the person is asked, and it opens with that press', async () => {
  const open = jest.fn(() => null)
  Object.assign(window, {open, URL})
  const onReturn = jest.fn()
  links.onReturn(onReturn)
  const ask = jest.fn().mockResolvedValue(null)
  setAsker(ask)
  await links.open('https://mall.example@other.example/请重新登录')
  expect(ask.mock.calls[0][0].text).toBe('other.example')
  expect([open, onReturn].map(({mock}) => mock.calls.length)).toEqual([1, 1])
  setAsker(async () => ({choice: 'open', fields: {}}))
  await links.open('https://mall.example/app')
  expect(open).toHaveBeenCalledTimes(3)
})

test('a look at another tab of the browser is no return from the other app', async () => {
  let close = (_: unknown) => {}
  const outcome = new Promise((resolve) => (close = resolve))
  jest.mocked(hasOtherApps).mockReturnValue(true)
  jest.mocked(openOtherApp).mockResolvedValue({outcome})
  const onReturn = jest.fn()
  links.onReturn(onReturn)
  await links.open('weixin://')
  document.dispatchEvent(new Event('visibilitychange'))
  expect(onReturn).not.toHaveBeenCalled()
  close(null)
  await new Promise(process.nextTick)
  expect(onReturn).toHaveBeenCalledTimes(1)
  document.dispatchEvent(new Event('visibilitychange'))
  expect(onReturn).toHaveBeenCalledTimes(2)
})

test("a customer's number doesn't get into the log of a phone that can't call", async () => {
  const tel = 'tel:19900001234'
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error(`Could not open URL '${tel}'`))
  const error = await phoneLinks.open(tel).catch((failure: unknown) => failure)
  expect(error).toMatchObject({reason: 'unavailable'})
  expect(inspect(error)).not.toMatch('19900001234')
})
