/*
 * Moves a fake view of 300 by 200 past the screen and counts the reports, with fake timers in
 * place of waiting.
 */
import type {ViewInstance} from 'react-native'
import {tracker} from '.'

jest.useFakeTimers()

test('a view is reported each time that it comes into sight, and not when it is only registered again', () => {
  let top = 5000
  const view = {
    measureInWindow: (report: (x: number, y: number, width: number, height: number) => void) =>
      report(0, top, 300, 200),
  } as ViewInstance
  const onSeen = jest.fn()
  let end = tracker.watch(view, onSeen)
  const scrollTo = (position: number) => {
    top = position
    // Long enough for two checks.
    jest.advanceTimersByTime(1000)
    return onSeen.mock.calls.length
  }

  expect(scrollTo(-150)).toBe(0) // A quarter of the view is in sight.
  expect(scrollTo(-50)).toBe(1)
  end()
  // A new function for the same view, still in sight: the count must stay at 1.
  end = tracker.watch(view, () => onSeen())
  expect(scrollTo(0)).toBe(1)
  expect(scrollTo(5000)).toBe(1)
  expect(scrollTo(0)).toBe(2)
  end()
  // Nothing is watched any more, so coming back isn't counted.
  scrollTo(5000)
  expect(scrollTo(0)).toBe(2)
})
