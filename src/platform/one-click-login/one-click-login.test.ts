import {setAsker} from '../ask-person'
import type {Reply} from '../ask-person'
import {getServedEnvironment} from '../environment-name'
import {oneClickLogin as phone} from '.'
import {oneClickLogin as browser} from './index.web'
import {GOT_TOKEN} from './types'

jest.mock('../environment-name')

test('a phone without the service says so', async () => {
  expect(await phone.isAvailable()).toBe(false)
  expect(await phone.init({time: 15000, appKey: '', isProduction: false})).not.toEqual({code: 8000})
  phone.openPage(false)
  phone.closePage()
})

test.each([
  ['sandbox', true],
  ['staging', false],
  ['', false],
])('served by "%s", the browser offers it: %s', async (name, isOffered) => {
  jest.mocked(getServedEnvironment).mockReturnValue({name, url: 'http://localhost'})
  expect(await browser.isAvailable()).toBe(isOffered)
})

test.each<[string, Reply | null, (number | string)[]]>([
  ['the chosen number is the token', {choice: '19900005678', fields: {}}, ['19900005678', 1]],
  ['another way of logging in closes the page', {choice: 'other', fields: {}}, [1]],
  ['so does closing it', null, [1]],
])('in the browser %s', async (_, reply, events) => {
  setAsker(async () => reply)
  const heard: (number | string)[] = []
  const stop = browser.listen(({code, content}) => {
    heard.push(code === GOT_TOKEN ? content! : code)
    if (code > 1) browser.closePage()
  })
  browser.openPage(false)
  await new Promise(process.nextTick)
  stop()
  browser.closePage()
  expect(heard).toEqual(events)
})
