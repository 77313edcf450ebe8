/*
 * Tests the list's arithmetic directly, and then the rendered list from measuring to opening. Test
 * renders have no real layout, so the last test sends the layout events itself.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {IndexList} from '.'
import {getStart, layOut} from './sections'

/**
 * With a header of 20 and rows of 40, a section is 20 + 9 × 40 = 380 high. B therefore starts at
 * 380 and K at 3420. Half a point of tolerance makes 379.6 count as B, but 379 is still A.
 */
const sections = [...'ABCDEFGHJK'].map((title) => ({
  title,
  data: Array.from({length: 9}, (_, row) => `${title}${row}`),
}))

// A letter or position without a section falls back to 0.
test.each([
  {start: undefined, position: 0},
  {start: 3, position: 3},
  {start: 'd', position: 3},
  {start: 'Z', position: 0},
  {start: 99, position: 0},
])('a list with the defaultIndex $start opens at section $position', ({start, position}) => {
  expect(getStart(sections, start)).toBe(position)
})

test.each([
  {y: 0, letter: 'A'},
  {y: 379, letter: 'A'},
  {y: 379.6, letter: 'B'},
  {y: 3799, letter: 'K'},
])('after scrolling to $y, the current section is $letter', ({y, letter}) => {
  const {getSectionAt} = layOut(sections, {header: 20, row: 40})
  expect(sections[getSectionAt(y)]!.title).toBe(letter)
})

test('the list opens at its defaultIndex once a row and a header are measured', () => {
  render(<IndexList anchor highlight defaultIndex="h" {...{sections}} />)
  const layout = (height: number) => ({nativeEvent: {layout: {height}}})
  const hidden = {includeHiddenElements: true}
  fireEvent(screen.getByTestId('renderItem0', hidden), 'layout', layout(40))
  fireEvent(screen.getByTestId('renderSectionHeader', hidden), 'layout', layout(20))
  expect(screen.getByText('H0')).toBeTruthy()
  expect(screen.queryByText('A0')).toBeNull()
  expect(screen.getByRole('button', {selected: true, name: 'H'})).toBeTruthy()

  // The start drops from 7 to 0 while no section is left, so the scroll to it must be skipped.
  screen.rerender(<IndexList defaultIndex="h" sections={[]} />)
  expect(screen.queryByText('H0')).toBeNull()
})
