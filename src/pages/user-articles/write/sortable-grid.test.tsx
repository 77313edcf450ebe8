/*
 * Drives the grid with hand-made responder events and a fake clock. Four cells are rendered, of
 * which the first three can move, and a finger calls the handlers on the root element in the order
 * in which React Native would. Whether a drag counts depends on how far the clock runs between the
 * grant and the next move.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {cornerOf, SIDE} from './places'
import {SortableGrid} from './sortable-grid'

const onMove = jest.fn()
const onDrag = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  onMove.mockClear()
  const cells = ['a', 'b', 'c', 'add'].map((name) => <Text key={name}>{name}</Text>)
  render(<SortableGrid cells={cells} movable={3} onMove={onMove} onDrag={onDrag} />)
})
afterEach(() => jest.useRealTimers())

/** Sends the events of a single finger that begins on the picture at this place. */
function createFinger(place: number) {
  const {x, y} = cornerOf(place)
  const start = {x: x + SIDE / 2, y: y + SIDE / 2}
  let [last, time] = [start, 0]
  return (event: string, columns = 0) => {
    const now = {x: start.x + columns * cornerOf(1).x, y: start.y}
    time += 20
    const touch = {
      touchActive: true,
      startPageX: start.x,
      startPageY: start.y,
      startTimeStamp: 0,
      previousPageX: last.x,
      previousPageY: last.y,
      previousTimeStamp: time - 20,
      currentPageX: now.x,
      currentPageY: now.y,
      currentTimeStamp: time,
    }
    last = now
    const touchHistory = {
      touchBank: [touch],
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
    }
    const handler = screen.root.props[`on${event}`]
    let answer: unknown
    act(() => {
      answer = handler({nativeEvent: {touches: [{}]}, touchHistory})
    })
    return answer
  }
}

test.each([
  {held: 200, moves: [[0, 2]], why: 'goes where it is put'},
  {held: 50, moves: [], why: 'stays when the finger leaves before it was lifted'},
])('a picture $why', ({held, moves}) => {
  const finger = createFinger(0)
  finger('StartShouldSetResponderCapture')
  // PanResponder works out the distance in this capture event. Without it, the question that
  // follows would still see a distance of zero.
  finger('MoveShouldSetResponderCapture', 0.1)
  expect(finger('MoveShouldSetResponder', 0.1)).toBe(true)
  finger('ResponderGrant', 0.1)
  act(() => jest.advanceTimersByTime(held))
  // The grant sets the distance back to zero, so a finger that goes from 0.1 to 2.1 columns has
  // moved by two, from place 0 to place 2.
  finger('ResponderMove', 2.1)
  finger('ResponderRelease', 2.1)
  expect(onMove.mock.calls).toEqual(moves)
  expect(onDrag).toHaveBeenLastCalledWith(false)
})

test('the button that adds pictures can’t be dragged', () => {
  const finger = createFinger(3)
  finger('StartShouldSetResponderCapture')
  finger('MoveShouldSetResponderCapture', 0.1)
  // Place 3 isn't below the limit of 3, however far the finger goes.
  expect(finger('MoveShouldSetResponder', 0.1)).toBe(false)
})
