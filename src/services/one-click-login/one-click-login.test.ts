/*
 * Checks how `openOneClickLogin` turns the carrier's events into results, with a set of listeners
 * standing in for the native module's events. Opening the page adds a listener, `emit` plays an
 * event to those still registered, and the mocked `closePage` emits one more.
 */
import {PHONE_LOGIN_UNSUPPORTED, PHONE_TOKEN_FAIL, PHONE_TOKEN_SUCCESS, openOneClickLogin} from '.'
import {oneClickLogin} from '@/platform/one-click-login'
import type {LoginEvent} from '@/platform/one-click-login/types'

const listeners = new Set<(event: LoginEvent) => void>()
const emit = (event: LoginEvent) => listeners.forEach((listener) => listener(event))

jest.spyOn(oneClickLogin, 'listen').mockImplementation((listener) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
})
/**
 * This event arrives while the listener is still handling the token. The listener must unsubscribe
 * on it without reporting a second result.
 */
const closePage = jest.spyOn(oneClickLogin, 'closePage').mockImplementation(() => emit({code: 1}))
const isAvailable = jest.spyOn(oneClickLogin, 'isAvailable').mockResolvedValue(true)

test.each([
  {event: 6000, code: PHONE_TOKEN_SUCCESS},
  {event: 6001, code: PHONE_TOKEN_FAIL},
])('event $event reaches the latest caller as $code, and the page closes', async ({event, code}) => {
  const [first, latest] = [jest.fn(), jest.fn()]
  await openOneClickLogin('', '', first)
  // The second opening must remove the first listener. Both calls are awaited, because listening
  // starts only after `isAvailable` has answered.
  await openOneClickLogin('', '', latest)
  emit({code: event, content: 'token', operator: 'CM'})
  expect(latest.mock.calls).toEqual([[{code, content: 'token', operator: 'CM'}]])
  expect(first).not.toHaveBeenCalled()
  expect(closePage).toHaveBeenCalled()
  expect(listeners.size).toBe(0)
})

test('a phone without one-click login reports that it is unsupported', async () => {
  // Applies to one call only; later calls get `true` again.
  isAvailable.mockResolvedValueOnce(false)
  const onResult = jest.fn()
  await openOneClickLogin('', '', onResult)
  expect(onResult).toHaveBeenCalledWith({code: PHONE_LOGIN_UNSUPPORTED})
})
