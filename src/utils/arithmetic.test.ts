/*
 * Checks results that binary fractions would miss, and odd operands. `toBe` uses `Object.is`, so
 * NaN matches NaN.
 */
import {add, divide, multiply, subtract} from './arithmetic'

test.each([
  [add(0.1, 0.2), 0.3],
  [add('1.5', 2), 3.5],
  [subtract(-1.23, null), -1.23],
  [subtract(2.007, 0.001), 2.006],
  [multiply(3, 0.1), 0.3],
  [divide(0.07, 0.1), 0.7],
  [divide(1.1, 0.005), 220],
  [divide(1, 0), Infinity],
  [add('3盒', 1), NaN],
])('%d is %d', (result, exact) => expect(result).toBe(exact))
