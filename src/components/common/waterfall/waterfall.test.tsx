/*
 * Tests how `Waterfall` shares its cards between two columns, and that a scroll near the end asks
 * for more, both with its own `Scroller` and inside another.
 */
import {fireEvent, render, screen, within} from '@testing-library/react-native'
import {ScrollView} from 'react-native'
import {Scroller} from '@/components/common/scroller'
import {FlowList} from '@/components/common/scroller/flow-list'
import {Sight} from '@/components/common/scroller/sight'
import {Text} from '@/kit/text'
import {Waterfall} from '.'

// Reports the position 0 at once, in place of a measurement on the screen.
Sight.prototype.locate = (_view, tell) => tell(0)

const onEndReached = jest.fn()
const list = (length: number) => (
  <Waterfall
    data={Array.from({length}, (_, id) => ({id}))}
    renderItem={({item, getItemLayout}) => <Text onLayout={getItemLayout}>{item.id}</Text>}
    onEndReached={onEndReached}
  />
)

/**
 * The ids in each column, joined in order: cards 0, 2 and 4 on the left give '024'.
 */
const columns = () =>
  screen.UNSAFE_getAllByType(FlowList).map((column) =>
    within(column)
      .queryAllByText(/\d/)
      .map(({children}) => children[0])
      .join(''),
  )

test('cards alternate between the columns until their heights are known', () => {
  render(list(5))
  expect(columns()).toEqual(['024', '13'])
  // Cards without a known height count as 240, hence the alternation above. Now they count as 307,
  // 107 and 107, with the gap of 7. After card 0 the right column is shorter, and it still is
  // after card 1 (107 against 307), so card 2 goes there too.
  for (const [id, height] of [300, 100, 100].entries()) {
    fireEvent(screen.getByText(`${id}`), 'layout', {nativeEvent: {layout: {height}}})
  }
  // The layout events fill a `Map` and cause no render, so the new heights count from this render
  // on.
  screen.rerender(list(3))
  expect(columns()).toEqual(['0', '12'])
})

test.each([
  ['its own', list(60)],
  ['the page’s', <Scroller key="">{list(60)}</Scroller>],
])('the waterfall requests more when %s scroller nears the end', (_, page) => {
  // Both cases share the mock, so calls from the first would spoil the check before the scroll.
  onEndReached.mockClear()
  render(page)
  expect(onEndReached).not.toHaveBeenCalled()
  const scroller = screen.UNSAFE_getByType(Scroller).findByType(ScrollView)
  // At the assumed 240 each, 30 cards make a column 7200 long, so 6000 is near its end.
  fireEvent.scroll(scroller, {nativeEvent: {contentOffset: {y: 6000}}})
  expect(onEndReached).toHaveBeenCalled()
})
