/*
 * Runs the countdown on fake timers and reads the text it draws. `onEnd` is shared by all tests,
 * so its calls are cleared after each one.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {RestTimeCountdown} from '.'

jest.useFakeTimers()
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

const onEnd = jest.fn()
afterEach(() => onEnd.mockClear())

const draw = (restTime: number, props = {}) => (
  <RestTimeCountdown restTime={restTime} onEnd={onEnd} {...props}>
    {({d, h, m, s}) => <Text>{`${d} ${h}:${m}:${s}`}</Text>}
  </RestTimeCountdown>
)

// 999 ms hold no whole second, so the time is over at once, but an empty `overText` is not shown
// and the zeros stay. Negative times count as 0.
test.each([
  [90_061_999, {}, '01 01:01:01'],
  [100 * 86_400_000, {}, '100 00:00:00'],
  [5000, {leftPadLength: 3}, '000 000:000:005'],
  [999, {overText: ''}, '00 00:00:00'],
  [-5000, {overText: '已结束'}, '已结束'],
])('%d ms with %j are shown as %s', (restTime, props, text) => {
  render(draw(restTime, props))
  expect(screen.getByText(text)).toBeTruthy()
})

test('onEnd is called once, even if the owner renders again with a new time', () => {
  const {rerender} = render(draw(3000))
  wait(2000)
  expect(screen.getByText('00 00:00:01')).toBeTruthy()
  // 900 ms are 0 whole seconds. The end must still be reported, and the later -100 counts as the
  // same 0, so it starts nothing new.
  rerender(draw(900))
  wait(1000)
  expect(onEnd).toHaveBeenCalledTimes(1)
  rerender(draw(-100))
  wait(5000)
  expect(onEnd).toHaveBeenCalledTimes(1)
})

test('onEnd is not called if there was no time from the start, or for a stopped countdown', () => {
  render(draw(0))
  render(draw(3000, {stop: true}))
  wait(9000)
  expect(screen.getByText('00 00:00:03')).toBeTruthy()
  expect(onEnd).not.toHaveBeenCalled()
})

test('after a phone has slept, the countdown shows the right time, or ends if it has run out', () => {
  render(draw(600_000))
  // Moving the clock fires no timers. Of 600 seconds, 299 and then 1 pass, which leaves 300, or 5
  // minutes. The next jump of 400 seconds goes beyond the end.
  jest.setSystemTime(Date.now() + 299_000) // No timer runs in the background.
  wait(1000)
  expect(screen.getByText('00 00:05:00')).toBeTruthy()
  jest.setSystemTime(Date.now() + 400_000)
  wait(1000)
  expect(onEnd).toHaveBeenCalledTimes(1)
})
