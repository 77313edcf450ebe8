/*
 * Checks that given stops are kept only if there is one for each colour.
 */
import {getStops} from './stops'

// For three colours the step is 0.33, and its multiples 0.33, 0.66 and 0.99 round to 0.3, 0.7 and
// 1.
test.each([
  [2, undefined, [0.5, 1]],
  [2, [0, 0.6], [0, 0.6]],
  [3, [0, 1], [0.3, 0.7, 1]],
  [4, undefined, [0.3, 0.5, 0.8, 1]],
])('%d colours, asked for %j: %j', (colours, given, stops) => expect(getStops(colours, given)).toEqual(stops))
