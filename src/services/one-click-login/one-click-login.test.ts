import {NOT_SUPPORT_PHONE_LOGIN, PHONE_TOKEN_FAIL, PHONE_TOKEN_SUCESS, uroraPhoneLogin} from '.'
import {oneClickLogin} from '@/platform/one-click-login'
import type {LoginEvent} from '@/platform/one-click-login/types'

const listeners = new Set<(event: LoginEvent) => void>()
const emit = (event: LoginEvent) => listeners.forEach((listener) => listener(event))

jest.spyOn(oneClickLogin, 'listen').mockImplementation((listener) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
})
const closePage = jest.spyOn(oneClickLogin, 'closePage').mockImplementation(() => emit({code: 1}))
const isAvailable = jest.spyOn(oneClickLogin, 'isAvailable').mockResolvedValue(true)

test.each([
  {event: 6000, code: PHONE_TOKEN_SUCESS},
  {event: 6001, code: PHONE_TOKEN_FAIL},
])('event $event reaches the latest caller as $code, and the page closes', async ({event, code}) => {
  const [first, latest] = [jest.fn(), jest.fn()]
  await uroraPhoneLogin('', '', first)
  await uroraPhoneLogin('', '', latest)
  emit({code: event, content: 'token', operator: 'CM'})
  expect(latest.mock.calls).toEqual([[{code, content: 'token', operator: 'CM'}]])
  expect(first).not.toHaveBeenCalled()
  expect(closePage).toHaveBeenCalled()
  expect(listeners.size).toBe(0)
})

test('a phone without the service says so', async () => {
  isAvailable.mockResolvedValueOnce(false)
  const onResult = jest.fn()
  await uroraPhoneLogin('', '', onResult)
  expect(onResult).toHaveBeenCalledWith({code: NOT_SUPPORT_PHONE_LOGIN})
})
