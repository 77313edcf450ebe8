/*
 * Checks that a leading 86 goes only if eleven digits beginning with 1 follow it.
 */
import {toMobile} from './mobile'

test.each([
  {typed: '+86 199 0000 1234', number: '19900001234', why: 'a country code goes'},
  {typed: '+86 186 1234 5678', number: '18612345678', why: 'a number that has the same digits keeps them'},
  {typed: '8612345678', number: '8612345678', why: 'the first digit is being corrected, and the others stay'},
])('$typed: $why', ({typed, number}) => expect(toMobile(typed)).toBe(number))
