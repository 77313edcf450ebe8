/*
 * Checks when toasts close, which of them can be seen and whether the page below takes presses.
 * The tests move a fake clock by hand. The list of open toasts outlives a test, so each one runs
 * on until its own toasts are gone.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Portal} from '@/kit/portal'
import {Toast} from '.'

jest.useFakeTimers()

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const shown = () => screen.queryAllByTestId('toast-message').map((text) => text.props.children)

beforeEach(() => {
  render(<Portal.Host>{null}</Portal.Host>)
})

test('each toast closes after its own time, and then calls onClose', () => {
  const onClose = jest.fn()
  act(() => void Toast.info('两秒', 2, onClose))
  act(() => void Toast.success('三秒'))
  act(() => void Toast.loading('一直', 0))
  pass(1999)
  expect(onClose).not.toHaveBeenCalled()
  pass(1)
  expect(onClose).toHaveBeenCalledTimes(1)
  pass(150)
  expect(shown()).toEqual(['三秒', '一直'])
  // The clock is now at 3150: the second toast closed at 3000 and took 150, half of its animation
  // time, to disappear.
  pass(1000)
  expect(shown()).toEqual(['一直'])
  act(Toast.hide)
  pass(150)
  expect(shown()).toEqual([])
})

test('a new toast hides the older one until it closes', () => {
  act(() => void Toast.success('加入购物车成功'))
  act(() => void Toast.info('最多可买三件', 1))
  const [older, newest] = screen.getAllByTestId('toast-box')
  expect(older).toHaveStyle({opacity: 0})
  expect(newest).not.toHaveStyle({opacity: 0})
  pass(1150)
  expect(older).not.toHaveStyle({opacity: 0})
  pass(2000)
})

test('hide doesn’t close a toast that opens right after it', () => {
  act(() => void Toast.info('旧的'))
  // Both calls share one act, so nothing renders between them. The function hide closes only the
  // toasts that are in the list when it is called.
  act(() => {
    Toast.hide()
    Toast.info('新的')
  })
  pass(150)
  expect(shown()).toEqual(['新的'])
  pass(3150)
})

test.each([
  {mask: false, catcher: 0, why: 'lets presses through to the page'},
  {mask: true, catcher: 1, why: 'with a mask blocks presses on the page'},
])('a toast $why', ({mask, catcher}) => {
  act(() => void Toast.info('提示', 1, undefined, mask))
  expect(screen.queryAllByTestId('overlay-mask')).toHaveLength(catcher)
  pass(1150)
})
