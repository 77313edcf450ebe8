/*
 * Checks that `getAppointNum` cuts a decimal text without rounding or padding it, with the reason
 * for each case in the test's name.
 */
import {getAppointNum} from '.'

test.each([
  {text: '3.149', digits: 2, result: '3.14', why: 'cut, not rounded'},
  {text: '3.149', digits: 0, result: '3', why: 'no digits, no point'},
  {text: '12.5', digits: 3, result: '12.5', why: 'nothing is added'},
  {text: '12.50001', digits: 2, result: '12.50', why: 'zeros stay'},
])('$text is cut to $digits decimals: $why', ({text, digits, result}) =>
  expect(getAppointNum(text, digits)).toBe(result),
)
