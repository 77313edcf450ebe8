/*
 * Drives `useRefetchAt` with fake timers, whose clock moves along with `Date.now()`, and counts
 * the requests it repeats.
 */
import {act, renderHook} from '@testing-library/react-native'
import {useRefetchAt} from './use-refetch-at'

const SECOND = 1000

// With pauses of 2, 4, 14 and 40 seconds, the requests fall at about seconds 1, 3, 7, 21 and 61.
// After the fifth, the pause is endless.
test.each([
  {why: 'a moment in the past', next: (now: number, first: number) => [first - SECOND]},
  {why: 'a new moment in the past each time', next: (now: number) => [now - SECOND]},
])('the requests stop after a while for $why', ({next}) => {
  jest.useFakeTimers()
  const first = Date.now()
  const refetch = jest.fn()
  const {rerender} = renderHook(() => useRefetchAt(next(Date.now(), first), {isError: false, refetch}))
  for (let second = 0; second < 600; second++) {
    act(() => jest.advanceTimersByTime(SECOND))
    rerender({})
  }
  expect(refetch).toHaveBeenCalledTimes(5)
})

test('a sale that should be over does not hold up the request for the next one', () => {
  jest.useFakeTimers()
  const now = Date.now()
  const refetch = jest.fn()
  renderHook(() => useRefetchAt([now - SECOND, now + 600 * SECOND, null], {isError: false, refetch}))
  act(() => jest.advanceTimersByTime(599 * SECOND))
  const asked = refetch.mock.calls.length
  act(() => jest.advanceTimersByTime(2 * SECOND))
  // Second 600 starts the attempts afresh. The next repeat would be due at 602, after the end of
  // the test.
  expect(refetch).toHaveBeenCalledTimes(asked + 1)
})
