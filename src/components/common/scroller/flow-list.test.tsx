/*
 * Checks which rows the list mounts, when it reports its end, and which rows take presses. The
 * position of the list is set through `listTop`, and scrolling and layout are sent as events. The
 * expected rows follow from 100 points per row and a screen of 500.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {ScrollView} from 'react-native'
import {Text} from '@/kit/text'
import {Scroller} from '.'
import {FlowList} from './flow-list'
import {Sight} from './sight'

const SCREEN = 500
let listTop = 0
// Stands in for measuring on a phone: the list is always found at `listTop`.
Sight.prototype.locate = (_view, tell) => tell(listTop)

const renderRow = jest.fn(({id}: {id: number}) => <Text>{id}</Text>)
const onEndReached = jest.fn()
const list = (length: number, isAwaited = false) => (
  <Scroller>
    <FlowList
      data={Array.from({length}, (_, id) => ({id}))}
      rowHeight={100}
      renderRow={renderRow}
      onEndReached={isAwaited ? undefined : onEndReached}
    />
  </Scroller>
)

const scroller = () => screen.UNSAFE_getByType(ScrollView)
const layout = (height: number, width = 375) => ({nativeEvent: {layout: {x: 0, y: 0, width, height}}})
const scrollTo = (y: number) => act(() => scroller().props.onScroll({nativeEvent: {contentOffset: {y}}}))
function drawn() {
  const rows = screen.queryAllByText(/\d/).map(({children}) => Number(children[0]))
  return [rows[0], rows.at(-1)]
}

/**
 * The calls made while mounting are cleared, so each test counts only what follows.
 */
function open(length: number) {
  listTop = 0
  render(list(length))
  fireEvent(scroller(), 'layout', layout(SCREEN))
  jest.clearAllMocks()
}

test('only rows near the screen are mounted, and new ones come several at a time without redrawing others', () => {
  open(200)
  scrollTo(5050)
  // These numbers fit a `reach` of 1000. Rows are mounted for 1.5 times that on both sides, from
  // 3550 to 7050, which gives 35 to 70. At 5550 the rows needed still end at 7050, but at 5650
  // they go beyond it.
  expect(drawn()).toEqual([35, 70])
  renderRow.mockClear()
  scrollTo(5550)
  expect(renderRow).not.toHaveBeenCalled()
  scrollTo(5650)
  expect(renderRow.mock.calls.map(([{id}]) => id)).toEqual([71, 72, 73, 74, 75, 76])

  listTop = 2000 // Something above the list has grown.
  fireEvent(scroller(), 'layout', layout(SCREEN))
  expect(drawn()).toEqual([21, 56])
  scrollTo(30_000)
  expect(screen.queryByText(/\d/)).toBeNull()
})

test('a row that is no longer mounted keeps its height, even after its page was covered', () => {
  open(200)
  fireEvent(screen.getByText('0'), 'layout', layout(600))
  fireEvent(screen.getByText('0'), 'layout', layout(0, 0))
  fireEvent(scroller(), 'layout', layout(0, 0))
  scrollTo(5050)
  // Row 0 still counts as 600 high after it is unmounted, so the rows here are five lower than
  // with 100. The sizes of 0 were ignored.
  expect(drawn()).toEqual([30, 65])
})

test('onEndReached is called once for each number of rows, and on each return to the end', () => {
  open(20)
  expect(onEndReached).toHaveBeenCalledTimes(0)
  for (const y of [1100, 1200]) scrollTo(y)
  expect(onEndReached).toHaveBeenCalledTimes(1)
  for (const y of [0, 1200]) scrollTo(y)
  expect(onEndReached).toHaveBeenCalledTimes(2)
  screen.rerender(list(21))
  expect(onEndReached).toHaveBeenCalledTimes(3)
  // Leaving the callback out forgets the last report, so the same 21 rows report their end again.
  screen.rerender(list(21, true))
  screen.rerender(list(21))
  expect(onEndReached).toHaveBeenCalledTimes(4)
  // With 40 rows the end lies at 4000, far below the bottom of the screen at 1700.
  screen.rerender(list(40))
  expect(onEndReached).toHaveBeenCalledTimes(4)
})

test('rows from the first changed item on take no press at first, and are drawn only once', () => {
  jest.useFakeTimers()
  const onPress = jest.fn()
  const drawRow = jest.fn((row: {id: number}[]) =>
    row.map(({id}) => (
      <Text key={id} onPress={() => onPress(id)}>
        {id}
      </Text>
    )),
  )
  const draw = (...rows: number[][]) => (
    <FlowList data={rows.map((row) => row.map((id) => ({id})))} rowHeight={100} renderRow={drawRow} />
  )
  const usable = () => {
    onPress.mockClear()
    for (const card of screen.getAllByText(/\d/)) fireEvent.press(card)
    return onPress.mock.calls.flat()
  }
  render(draw([1, 2], [3, 4], [5]))
  screen.rerender(draw([1, 2], [3, 4], [5, 6]))
  expect(usable()).toEqual([1, 2, 3, 4, 5, 6])
  // The ids in order were 1 to 6 and are now 1, 2, 3, 5, 6, so the first change is at the fourth
  // place. The second row ends there and is blocked as a whole, 3 included.
  screen.rerender(draw([1, 2], [3, 5], [6]))
  drawRow.mockClear()
  expect(usable()).toEqual([1, 2])
  act(() => jest.advanceTimersByTime(350))
  expect(usable()).toEqual([1, 2, 3, 5, 6])
  expect(drawRow).not.toHaveBeenCalled()
  jest.useRealTimers()
})
