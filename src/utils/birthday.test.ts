/*
 * Checks that a birthday keeps its day, whichever midnight its number stands for.
 */
import {formatBirthday} from './birthday'

// Months count from 0. 15:00 on 30 June 1988 plus 9 hours is midnight on 1 July.
test.each([
  {birthday: '1992-05-20', day: '1992-05-20', why: 'a date stays as it is'},
  {birthday: Date.UTC(1992, 4, 20), day: '1992-05-20', why: 'midnight at Greenwich'},
  {birthday: Date.UTC(1992, 4, 19, 16), day: '1992-05-20', why: 'midnight in China'},
  {birthday: Date.UTC(1988, 5, 30, 15), day: '1988-07-01', why: 'midnight in China during summer time'},
  {birthday: 0, day: '1970-01-01', why: '0 is a date, not a missing one'},
  {birthday: new Date(1992, 4, 20), day: '1992-05-20', why: 'chosen on the phone'},
  {birthday: '', day: '', why: 'never told'},
  {birthday: undefined, day: '', why: 'never told'},
])('$birthday is $day: $why', ({birthday, day}) => expect(formatBirthday(birthday)).toBe(day))
