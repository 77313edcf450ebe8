/*
 * Checks the rounding of quantities and amounts, and which values pass as ids.
 */
import {roundQuantity, isNumOrNumString} from './number'
import {round} from './round'

test.each([
  [1.0005, 1.001],
  ['0.12345', 0.123],
  [undefined, 0],
  ['斤', 0],
])('the quantity %p counts as %d', (quantity, shown) => expect(roundQuantity(quantity)).toBe(shown))

// 1.005 is stored slightly too small, and 1.005 * 100 gives 100.49999999999999, so a plain
// `Math.round` would lose the cent.
test('taxes and fees round up from half a cent', () => {
  expect(round(1.005, 2)).toBe(1.01)
  expect(round(2.5, 1.5)).toBe(3)
})

test('an id is a number or a text that reads as one', () => {
  expect([7, '7', ' 7 '].every(isNumOrNumString)).toBe(true)
  expect(['', ' ', '7a', null, undefined, true, [7]].some(isNumOrNumString)).toBe(false)
})
