/*
 * Checks that the indicator turns and that the overlay holds back at first. Time is faked and
 * moves only through `advanceTimersByTime`.
 */
import {act, render, screen} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import {Portal} from '@/kit/portal'
import {Loading} from '.'

// The test runs as in the browser, because it can't see an animation that a phone's native thread plays.
jest.mock('@/kit/platform', () => ({hasNativeModules: false}))
jest.useFakeTimers()

const getTurn = () => StyleSheet.flatten(screen.getByTestId('loading-icon').props.style).transform

// The animation loop is shared by the whole module and stops when the last indicator goes, so only
// the second round proves that it starts again. `time` is in both objects to name the round that
// failed.
test('the indicator turns, even if an earlier one was removed', () => {
  for (const time of ['first', 'second']) {
    const {unmount} = render(<Loading />)
    act(() => jest.advanceTimersByTime(100))
    const before = getTurn()
    act(() => jest.advanceTimersByTime(500))
    expect({time, turn: getTurn()}).not.toEqual({time, turn: before})
    unmount()
  }
})

// The overlay must be unseen after 300 ms and seen after 600 ms, so its delay has to end in
// between.
test('the dark square comes only once an answer is slow', () => {
  const isSeen = () => StyleSheet.flatten(screen.getByTestId('overlay').props.style).opacity > 0
  render(
    <Portal.Host>
      <Loading toast visible />
    </Portal.Host>,
  )
  act(() => jest.advanceTimersByTime(300))
  expect(isSeen()).toBe(false)
  act(() => jest.advanceTimersByTime(300))
  expect(isSeen()).toBe(true)
})
