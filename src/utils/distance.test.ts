/*
 * Checks that the unit is chosen after rounding: 0.9996 becomes 1000 metres and reads "1km", not
 * "1000m".
 */
import {formatDistance} from './distance'

test.each([
  [0.3504, '350m'],
  [0.9996, '1km'],
  ['1.86', '1.9km'],
  [128.5, '128.5km'],
  [0, ''],
  [null, ''],
  [undefined, ''],
])('%p kilometres read "%s"', (kilometres, text) => expect(formatDistance(kilometres)).toBe(text))
