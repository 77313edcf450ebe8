/*
 * Checks the selection, the button that lists all tabs, swiping, and the arithmetic for centring.
 * Most tests render through `start`, act by press, scroll or new props, and then look at the
 * selected tab and the calls to `onChange`.
 */
import type {ComponentProps} from 'react'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Keyboard} from 'react-native'
import {Text} from '@/kit/text'
import {getCentre} from './tab-bar'
import {Tabs} from '.'

type Props = ComponentProps<typeof Tabs>

const some = (count: number) => Array.from({length: count}, (_, index) => ({title: `第${index}类`, key: index}))
const press = (index: number) => fireEvent.press(screen.getByRole('tab', {name: `第${index}类`}))
/**
 * `getByRole` throws unless exactly one tab matches, so this also proves that no second tab is
 * selected.
 */
const expectSelected = (index: number) =>
  expect(screen.getByRole('tab', {selected: true})).toHaveTextContent(`第${index}类`)

/**
 * `change` merges into the first props, not into those of the last change. A test that loads its
 * tabs later has to pass them again each time.
 */
function start(props: Props) {
  const onChange = jest.fn()
  render(<Tabs {...props} onChange={onChange} />)
  return {onChange, change: (changes: Props) => screen.rerender(<Tabs {...props} {...changes} onChange={onChange} />)}
}

test('initialPage selects a tab that loads later, and a new list of tabs keeps the person’s choice', () => {
  const {onChange, change} = start({initialPage: 2})
  change({tabs: some(4)})
  expectSelected(2)
  expect(onChange).not.toHaveBeenCalled()
  press(1)
  // `some` builds a new array, so this is a new list of equal length.
  change({tabs: some(4)})
  expectSelected(1)
  change({tabs: some(4), initialPage: 0})
  expectSelected(0)
})

test('only a press on another tab calls onChange, and closes the keyboard first', () => {
  const tabs = some(3)
  // No tab has index 9, so the first is selected, and the press on it below does nothing.
  const {onChange} = start({tabs, initialPage: 9})
  // The check runs inside the mock, at the moment the keyboard closes. That proves the order of
  // the two calls.
  const close = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => expect(onChange).not.toHaveBeenCalled())
  press(0)
  expect(close).not.toHaveBeenCalled()
  press(2)
  expect(close).toHaveBeenCalledTimes(1)
  expect(onChange.mock.calls).toEqual([[2, tabs[2]]])
  close.mockRestore()
})

test('the selection follows `page`, and not the presses', () => {
  const {onChange, change} = start({tabs: some(4), page: 2})
  press(3)
  expect(onChange).toHaveBeenCalledTimes(1)
  // `onChange` was called, but `page` is still 2.
  expectSelected(2)
  change({page: 3})
  expectSelected(3)
  // An index outside of the list leaves the last selection in place.
  change({page: -1})
  expectSelected(3)
})

// The button needs more than ten tabs that are plain and horizontal. Each of the other rows misses
// one of these conditions.
test.each<Props & {button: number; which: string}>([
  {which: 'ten tabs', tabs: some(10), button: 0},
  {which: 'eleven tabs', tabs: some(11), button: 1},
  {which: 'eleven vertical tabs', tabs: some(11), direction: 'vertical', button: 0},
  {which: 'eleven tabs with pictures', tabs: some(11), type: 'image', button: 0},
])('$which have $button buttons that list them all', ({button, which: _which, ...props}) => {
  start(props)
  expect(screen.queryAllByTestId('tabs-all')).toHaveLength(button)
})

test('the button at the end of a long bar lists all tabs', () => {
  const {onChange} = start({tabs: some(11)})
  const open = () => fireEvent.press(screen.getByTestId('tabs-all'))
  open()
  fireEvent.press(screen.getByRole('checkbox', {name: '第9类'}))
  expectSelected(9)
  expect(screen.queryAllByRole('checkbox')).toEqual([])
  open()
  // The chip of the selected tab closes the list without selecting anew, so the count below stays
  // at 1.
  fireEvent.press(screen.getByRole('checkbox', {checked: true}))
  expect(screen.queryAllByRole('checkbox')).toEqual([])
  expect(onChange).toHaveBeenCalledTimes(1)
})

test('a segmented control shows at most five parts', () => {
  start({tabs: some(7), type: 'segmentation'})
  expect(screen.getAllByRole('tab')).toHaveLength(5)
})

test('a swipe selects only the page on which it ends', () => {
  const {onChange} = start({
    tabs: some(3),
    swipeable: true,
    children: some(3).map(({key}) => <Text key={key}>{key}</Text>),
  })
  const pager = screen.getByTestId('tabs-pages')
  // The pages need a width first, since the offsets are divided by it.
  fireEvent(pager, 'layout', {nativeEvent: {layout: {width: 375}}})
  // Offsets 150 and 300 lie between pages. The first 375 is page 1 exactly, and the second reports
  // it again, which `Tabs` ignores because it is already selected.
  for (const x of [150, 300, 375, 375]) fireEvent.scroll(pager, {nativeEvent: {contentOffset: {x, y: 0}}})
  expect(onChange.mock.calls.map(([index]) => index)).toEqual([1])
  expectSelected(1)
})

test.each([
  {start: 300, length: 60, offset: 142.5},
  {start: 10, length: 60, offset: 0},
])('the bar scrolls to $offset to centre the tab at $start', ({offset, ...tab}) => {
  // In the second case the middle is at 40, and 40 - 187.5 is below 0.
  expect(getCentre(tab.start, tab.length, 375)).toBe(offset)
})
