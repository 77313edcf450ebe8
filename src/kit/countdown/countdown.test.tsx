/*
 * Tests the clock, the countdown to a deadline and the button for codes under a fake clock, so
 * that each expected text is exact. Helpers move the time forward and read what is shown. The
 * texts are read from the `children` prop, which ties the helpers to how the components build
 * their content.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {write} from './time-left'
import {Countdown} from '.'

beforeEach(() => jest.useFakeTimers({now: new Date(2026, 5, 14, 9, 5, 3)}))
afterEach(() => jest.useRealTimers())

/**
 * The async form also lets promises settle between timers, which the button needs after its
 * `onPress`.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const shown = () => screen.getByTestId('countdown-text').props.children
/**
 * The children are the number and the text after it, so 3 and "秒后重发" join to "3秒后重发". While the
 * button shows, there is no such element and the result is undefined.
 */
const count = () => screen.queryByTestId('countdown-verify')?.props.children.join('')
const press = () => fireEvent.press(screen.getByRole('button'))

test.each([
  ['second', '01 01:01:01'],
  ['minute', '01 01:01'],
  ['hour', '01 01'],
  ['day', '01'],
] as const)('with an accuracy of one %s, the time left is "%s"', (accuracy, text) => {
  expect(write({days: 1, hours: 1, minutes: 1, seconds: 1}, accuracy)).toBe(text)
})

test('the countdown stops at the deadline, and calls onFinish once', async () => {
  const onFinish = jest.fn()
  // 100 days check that the days may grow past two digits. The next render moves the deadline,
  // which must restart the countdown.
  render(<Countdown isCountDown deadline={Date.now() + 100 * 86400_000 + 2000} />)
  expect(shown()).toBe('100 00:00:02')
  screen.rerender(<Countdown isCountDown deadline={Date.now() + 2000} onFinish={onFinish} />)
  await pass(1000)
  expect([shown(), onFinish.mock.calls.length]).toEqual(['00 00:00:01', 0])
  await pass(5000)
  expect([shown(), onFinish.mock.calls.length]).toEqual(['00 00:00:00', 1])
})

test('without a deadline, the time of day is shown', async () => {
  render(<Countdown isCountDown deadline={null} />)
  await pass(2000)
  expect(shown()).toBe('09:05:05')
})

test('after sending a code, the button counts down until the next one may be sent', async () => {
  const onFinish = jest.fn()
  render(<Countdown isVerify timer="3" timerText="秒后重发" onPress={() => true} onFinish={onFinish} />)
  press()
  const seen = []
  for (let second = 0; second < 4; second++) {
    // The first round passes 0 ms: the answer to the press settles, but no second is lost, so the
    // full 3 is seen.
    await pass(second && 1000)
    seen.push(count())
  }
  expect(seen).toEqual(['3秒后重发', '2秒后重发', '1秒后重发', undefined])
  await pass(5000)
  expect(onFinish).toHaveBeenCalledTimes(1)
})

test.each([
  {answer: () => Promise.resolve(true), counts: '60'},
  {answer: () => Promise.resolve(false), counts: undefined},
  {answer: () => Promise.reject(new Error('offline')), counts: undefined},
])('a double press sends one code, and the countdown then shows: $counts', async ({answer, counts}) => {
  // The answer comes after 500 ms, which leaves time for a second press and a look at the busy
  // button.
  const onPress = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 500)).then(answer))
  render(<Countdown isVerify onPress={onPress} />)
  press()
  press()
  await pass(0)
  expect(screen.getByRole('button')).toBeBusy()
  await pass(500)
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(count()).toBe(counts)
  expect(screen.queryAllByRole('button', {busy: true})).toEqual([])
})
