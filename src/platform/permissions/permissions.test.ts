/*
 * Tests the browser's questions about permissions with a fake asker. The steps build on each
 * other, because a granted permission is stored.
 */
import {setAsker} from '../ask-person'
import {permissions} from './index.web'

test('the browser asks until the person allows it', async () => {
  const ask = jest.fn()
  setAsker(ask)
  for (const reply of [null, {choice: 'deny', fields: {}}]) {
    ask.mockResolvedValue(reply)
    expect(await permissions.request('camera')).toBe(false)
  }
  ask.mockResolvedValue({choice: 'allow', fields: {}})
  expect(await Promise.all([permissions.request('camera'), permissions.request('camera')])).toEqual([true, true])
  expect(await permissions.request('camera')).toBe(true)
  // Two refusals asked once each, and the two simultaneous requests shared one question. The
  // request after them found the stored permission and asked nobody.
  expect(ask).toHaveBeenCalledTimes(3)
  expect(await permissions.isGranted('camera')).toBe(true)
  expect(await permissions.isGranted('location')).toBe(false)
})
