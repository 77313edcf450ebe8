/*
 * Checks the carousel's height against the number of rows on its first page. The height of a
 * single product's carousel serves as the unit, so the tests don't depend on the cards' real
 * sizes.
 */
import {screen} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import {openWidget} from '@/testing/open-widget'

const VARIETY = '101,102,104,201,203,303,401,406'

async function open(config: object) {
  await openWidget('sections-popular', {VARIETY, ...config})
  const {height} = StyleSheet.flatten(screen.getByTestId('carousel-wrapper').props.style)
  return {height, cards: screen.getAllByRole('link').length}
}

// In the last case all eight products are mounted on two pages, but only the six of the first set
// the height: 6 / 2 = 3 rows.
test.each([
  {itemInLine: '3', itemSize: '4', cards: 4, rows: 2},
  {itemInLine: '2', itemSize: 5, cards: 5, rows: 3},
  {itemInLine: '2', itemSize: undefined, cards: 8, rows: 3},
])('$cards cards, $itemInLine a row, are $rows rows high', async ({itemInLine, itemSize, cards, rows}) => {
  const oneRow = await open({itemInLine, itemSize: 1})
  expect(await open({itemInLine, itemSize})).toEqual({cards, height: rows * oneRow.height})
})
