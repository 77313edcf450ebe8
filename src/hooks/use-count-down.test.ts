/*
 * Checks both hooks with a fake clock. Jest's fake timers also move Date.now, with which the
 * countdown calculates, so each wait advances the ticks and the time left together. The hooks
 * first get null, to show that nothing runs before there is a time or a delay.
 */
import {act, renderHook} from '@testing-library/react-native'
import {useCountDown} from './use-count-down'
import {useInterval} from './use-interval'

jest.useFakeTimers()
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('a countdown in seconds can pause and ends once, and a new time starts the next one', () => {
  const onEnd = jest.fn()
  const {result, rerender} = renderHook((time: number | null) => useCountDown(time, {unit: 's', onEnd}), {
    initialProps: null as number | null,
  })
  wait(5000)
  expect(onEnd).not.toHaveBeenCalled()

  rerender(3690)
  expect(result.current.leftTimeFormat).toEqual({h: '01', m: '01', s: '30'})
  wait(1000)
  expect(result.current.leftTimeFormat.s).toBe('29')
  act(result.current.pause)
  wait(9000)
  expect(result.current.leftTimeFormat.s).toBe('29')
  act(result.current.run)
  wait(1000)
  // The end stays fixed during a pause, so 9 s paused and 1 s running take 29 down to 19.
  expect(result.current.leftTimeFormat.s).toBe('19')

  wait(4000_000)
  expect(result.current.leftTime).toBe(0)
  expect(onEnd).toHaveBeenCalledTimes(1)
  rerender(2)
  wait(5000)
  expect(onEnd).toHaveBeenCalledTimes(2)
})

test.each([0, -3000])('a countdown that begins at %s ms ends at once, and only once', (left) => {
  const onEnd = jest.fn()
  const {result, rerender} = renderHook((time: number | null) => useCountDown(time, {onEnd}), {
    initialProps: null as number | null,
  })
  rerender(left)
  expect(result.current.leftTimeFormat).toEqual({h: '00', m: '00', s: '00'})
  wait(5000)
  // The first tick calls onEnd and clears the timer, so the later seconds add nothing.
  expect(onEnd).toHaveBeenCalledTimes(1)
})

test('an interval calls the latest function, and stops after the given number of calls', () => {
  const calls: string[] = []
  const {rerender} = renderHook(
    ({name, delay}: {name: string; delay: number | null}) => useInterval(() => calls.push(name), delay, 3),
    {initialProps: {name: 'a', delay: null as number | null}},
  )
  wait(5000)
  rerender({name: 'b', delay: 1000})
  wait(1000)
  rerender({name: 'c', delay: 1000})
  wait(9000)
  // A new name leaves the timer running, so the call for b counts towards the three.
  expect(calls).toEqual(['b', 'c', 'c'])
})
