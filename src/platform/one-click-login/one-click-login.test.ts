import {setAsker} from '../ask-person'
import type {Reply} from '../ask-person'
import {oneClickLogin as phone} from '.'
import {oneClickLogin as browser} from './index.web'

test('a phone without the service says so', async () => {
  expect(await phone.isAvailable()).toBe(false)
  expect(await phone.init({time: 15000, appKey: '', isProduction: false})).not.toEqual({code: 8000})
  phone.openPage(false)
  phone.closePage()
})

const login = (mobile: string) => ({choice: 'login', fields: {mobile}})

test.each<[string, Reply | null, number[]]>([
  ['consent and a number give a token', login('13800000000'), [6000, 1]],
  ['a wrong number gives none', login('110'), [6001, 1]],
  ['another way of logging in closes the page', {choice: 'other', fields: {}}, [1]],
  ['so does closing it', null, [1]],
])('in the browser %s', async (_, reply, codes) => {
  setAsker(async () => reply)
  const heard: number[] = []
  const stop = browser.listen(({code}) => {
    heard.push(code)
    if (code > 1) browser.closePage()
  })
  browser.openPage(false)
  await new Promise(process.nextTick)
  stop()
  browser.closePage()
  expect(heard).toEqual(codes)
})
