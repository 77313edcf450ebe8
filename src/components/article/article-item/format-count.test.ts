/*
 * Pins the edges: 999 stays whole, and 1299 is cut to "1.2k".
 */
import {formatCount} from './format-count'

test.each([
  [null, '0'],
  [999, '999'],
  [1000, '1k'],
  [1299, '1.2k'],
  [35_040, '35k'],
])('the count %s is shown as %s', (count, text) => {
  expect(formatCount(count)).toBe(text)
})
