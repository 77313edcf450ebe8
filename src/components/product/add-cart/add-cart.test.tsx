/*
 * Draws the cart button alone, with the cart's endpoint mocked, and checks when it shows, what it
 * sends and what follows each answer. Fake timers drive all waiting, so the limits in milliseconds
 * can be tested from both sides. `send` plays the backend, and `say` records the messages.
 */
import type {ComponentProps} from 'react'
import {act, fireEvent, render, screen, within} from '@testing-library/react-native'
import {RequestError} from '@/api/request'
import {postApiTradeCartBatchAddV1} from '@/api/trade/cart'
import {Portal} from '@/kit/portal'
import {Toast} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {AddCart} from '.'

jest.mock('@/api/trade/cart')
jest.mock('@/api/user/account')
jest.mock('@/services/common-data', () => ({getCommonData: () => ({}), refresh: jest.fn(), shopperIdOf: () => 1}))
jest.mock('@/services/login', () => ({isSignedIn: () => true}))
jest.mock('@/services/shopping-mode')
jest.mock('@/components/common/icon', () => ({Icon: () => null}))

const send = jest.mocked(postApiTradeCartBatchAddV1)
const say = jest.spyOn(Toast, 'info')

const draw = (props?: Partial<ComponentProps<typeof AddCart>>) =>
  render(
    <>
      <AddCart item={{id: 7, salePrc: 9.9, merchantId: 31}} {...props} />
      <Portal.Host />
    </>,
  )

// Clearing forgets the recorded calls but keeps implementations, so each test that presses the
// button sets its own answer.
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

test.each([
  [null, true],
  ['STRAIGHT_DOWN', true],
  ['NEW_KIND', true],
  ['SECKILL', false],
  ['COUPON', false],
])('an item in the campaign %s can be added from its card: %s', (playType, isShown) => {
  draw({playType})
  expect(screen.queryByRole('button') !== null).toBe(isShown)
})

// A null answer makes the app count the cart again. The mocked cart has no lines, so the count is
// 0 and the message is a failure.
test.each([
  [2, '加入购物车成功', true],
  [0, '加入购物车失败', false],
  [null, '加入购物车失败', false],
  [new RequestError('request.offline', '网络连接失败'), undefined, false],
])('after the answer %s, the message is %s', async (answer, text, isAdded) => {
  const onAdded = jest.fn()
  draw({onAdded})
  send.mockImplementation(async () => {
    if (answer instanceof Error) throw answer
    return answer
  })
  // Two quick presses must send one request. The item has no `defaultSkuId`, so its `id` 7 goes
  // out as the SKU.
  const button = screen.getByRole('button')
  fireEvent.press(button)
  fireEvent.press(button)
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(send.mock.calls.map(([lines]) => lines)).toEqual([
    [{shopSkuId: 7, skuQty: 1, snapshotPrc: 9.9, merchantId: 31}],
  ])
  expect(say.mock.calls.map(([message]) => message)).toEqual(text ? [text] : [])
  expect(jest.mocked(refresh).mock.calls).toEqual(isAdded ? [['cartCount']] : [])
  expect(onAdded).not.toHaveBeenCalled()
  // `onAdded` is due 2100 ms after the success: not yet at 2000, but by 2200.
  await act(() => jest.advanceTimersByTimeAsync(200))
  expect(onAdded).toHaveBeenCalledTimes(isAdded ? 1 : 0)
})

test('only the button shows that the backend is slow, and only then', async () => {
  draw()
  send.mockImplementation(() => new Promise((answer) => setTimeout(answer, 1000, 1)))
  const isTurning = async (afterMs: number) => {
    await act(() => jest.advanceTimersByTimeAsync(afterMs))
    return !!within(screen.getByRole('button')).queryByTestId('loading-icon')
  }
  fireEvent.press(screen.getByRole('button'))
  // The checks run in turn, at 200, 400 and 1200 ms. The answer comes at 1000.
  expect([await isTurning(200), await isTurning(200), await isTurning(800)]).toEqual([false, true, false])
  expect(screen.queryByTestId('loading-overlay')).toBeNull()
})
