/*
 * Tests the phone's side of the payment with a fake native module. The bridge looks its module up
 * once, while it loads. So `open` sets the module first and then loads a fresh copy of the bridge.
 */
import {AppState, NativeModules} from 'react-native'
import type {payBridge as Phone} from '.'

function open(module?: object): typeof Phone {
  NativeModules.PayBridgeModule = module
  let phone: typeof Phone
  jest.isolateModules(() => {
    phone = require('.').payBridge
  })
  return phone!
}

test('a refused payment rejects', async () => {
  const refusal = {code: '10004', message: 'cancelled'}
  await expect(open({Pay: () => Promise.reject(refusal)}).pay('1', {})).rejects.toBe(refusal)
})

test('a payment ends when the person returns from a wallet that answers nothing', async () => {
  jest.useFakeTimers()
  const listen = jest.spyOn(AppState, 'addEventListener')
  const payment = open({Pay: () => new Promise(() => {})}).pay('2', {})
  const [, change] = listen.mock.lastCall!
  // The native promise never settles, so only leaving the app and coming back can end this
  // payment.
  change('background')
  change('active')
  jest.advanceTimersByTime(3000)
  await expect(payment).resolves.toBeUndefined()
  jest.useRealTimers()
})
