/*
 * Tests the swipe row at two levels: the pure choice of a resting place in `getEnd`, and the
 * rendered row with its events. The rendered tests run on fake timers and drive the row by focus,
 * presses or direct calls of its responder handlers. Those calls need a hand-made touch history,
 * because `PanResponder` computes the movement from it.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {getEnd} from './use-swipe'
import {SwipeAction} from '.'

const widths = {leftWidth: 64, rightWidth: 128}

// Left is positive and opens at 64, right is negative and opens at -128. Speed adds 200 points for
// each unit: -20 with speed -1 aims at -220, and -128 is the nearest end. From an open place, only
// that place and 0 are possible.
test.each([
  {from: 0, pulled: -70, speed: 0, end: -128, why: 'it opens once more than half of the buttons show'},
  {from: 0, pulled: -50, speed: 0, end: 0, why: 'it closes again if less than half of them show'},
  {from: 0, pulled: -20, speed: -1, end: -128, why: 'a flick opens it'},
  {from: 0, pulled: 40, speed: 0, end: 64, why: 'it opens to the other side too'},
  {from: -128, pulled: 30, speed: 0.5, end: 0, why: 'a flick closes it'},
  {from: -128, pulled: 300, speed: 2, end: 0, why: 'it closes before it opens to the other side'},
])('a row pulled by $pulled from $from rests at $end: $why', ({from, pulled, speed, end}) => {
  expect(getEnd(from, pulled, speed, widths)).toBe(end)
})

beforeEach(() => void jest.useFakeTimers())

/** The buttons come after a moment. */
const wait = () => act(() => jest.advanceTimersByTime(1000))

test('a row opens when a button gets the focus, and closes after its press or with `close`', () => {
  const onPress = jest.fn()
  const events: string[] = []
  const row = (close: boolean) => (
    <SwipeAction
      autoClose
      right={[{text: '删除', onPress}]}
      {...{close}}
      onOpen={() => events.push('open')}
      onClose={() => events.push('close')}
    />
  )
  // `close` on a row that is already closed must not report anything, so the first event is
  // "open".
  render(row(true))
  wait()
  const button = screen.getByRole('button', {name: '删除'})
  fireEvent(button, 'focus')
  fireEvent.press(button)
  expect(onPress).toHaveBeenCalledTimes(1)
  // `close` has to become false first, since the row reacts only when it changes to true.
  screen.rerender(row(false))
  fireEvent(button, 'focus')
  screen.rerender(row(true))
  expect(events).toEqual(['open', 'close', 'open', 'close'])
})

test('a new row that is pulled at once has its buttons until it is back in its place', () => {
  render(<SwipeAction right={[{text: '删除'}]} />)
  const {props} = screen.root.find((view) => view.props.onResponderGrant)
  const finger = {touchHistory: {touchBank: [], numberActiveTouches: 0, mostRecentTimeStamp: 0}}
  // The grant alone marks the row as moved, which brings the buttons before the usual wait is
  // over.
  act(() => props.onResponderGrant(finger))
  screen.getByText('删除')
  act(() => props.onResponderRelease(finger))
  screen.getByText('删除')
})

test('a quick swipe opens the row even if a busy phone reports it as a single movement', () => {
  const onOpen = jest.fn()
  render(<SwipeAction right={[{text: '删除'}]} onOpen={onOpen} />)
  const {props} = screen.root.find((view) => view.props.onResponderGrant)
  // The large time makes the speed almost 0, so the distance alone has to open the row.
  const mostRecentTimeStamp = 1_000_000
  const touch = {
    touchActive: true,
    currentTimeStamp: mostRecentTimeStamp,
    previousPageX: 300,
    currentPageX: 200,
    previousPageY: 0,
    currentPageY: 0,
  }
  const moved = {
    touchHistory: {touchBank: [touch], numberActiveTouches: 1, indexOfSingleActiveTouch: 0, mostRecentTimeStamp},
  }
  // The capture handler comes first because it computes the movement, here -100. The next handler
  // accepts it and keeps -92, the part beyond the slack of 8. The grant resets the movement to 0,
  // so the release depends on that kept part, which is limited to -64 and opens the row.
  act(() => {
    props.onMoveShouldSetResponderCapture(moved)
    expect(props.onMoveShouldSetResponder(moved)).toBe(true)
    props.onResponderGrant(moved)
    props.onResponderRelease(moved)
  })
  expect(onOpen).toHaveBeenCalledTimes(1)
})

test('the buttons of a disabled row can’t be reached', () => {
  render(<SwipeAction disabled right={[{text: '删除'}]} />)
  // Without this wait, the buttons would be absent merely because it is too early for them.
  wait()
  expect(screen.queryByText('删除')).toBeNull()
})
