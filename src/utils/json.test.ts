/*
 * Checks that `readJson` falls back when a text is missing, broken or of another kind, and that
 * `parseJson` turns quoted numbers into numbers by the names of their fields. The last test
 * compares those names with the types declared in src/api, whose path is relative, so the tests
 * must run from the root of the project.
 */
import {readdirSync, readFileSync} from 'node:fs'
import {parseJson, readJson} from './json'

// With null as the fallback any kind of value is accepted. Otherwise the kinds must agree: the
// text "5" is refused where the fallback is the number 7.
test.each<[string | null | undefined, unknown, unknown]>([
  ['{"id":5}', {}, {id: 5}],
  ['[1]', [], [1]],
  ['0', 7, 0],
  ['{"id":5}', null, {id: 5}],
  ['{"id":', {}, {}],
  ['', [], []],
  [undefined, null, null],
  ['null', [], []],
  ['{"id":5}', [], []],
  ['[1]', {}, {}],
  ['"5"', 7, 7],
])('%j with the fallback %j reads %j', (text, fallback, value) => expect(readJson(text, fallback)).toEqual(value))

// "1,000" and "007" stay texts because a comma or a leading zero doesn't fit the pattern. The
// quoted price inside `note` stays because its quotes are escaped.
test.each([
  ['{"salePrc":"99.00","count": "3","usedPointNum":"0"}', {salePrc: 99, count: 3, usedPointNum: 0}],
  ['{"inStock":"0","benefitDiscount":"-0.50"}', {inStock: 0, benefitDiscount: -0.5}],
  ['{"availableRefundAmt":"9.90","birthday":"-315648000000"}', {availableRefundAmt: 9.9, birthday: -315648000000}],
  ['{"price":"面议","amount":"","totalFee":"1,000"}', {price: '面议', amount: '', totalFee: '1,000'}],
  [
    '{"id":"7","phone":"19900001234","bankAccount":"6222021234"}',
    {id: '7', phone: '19900001234', bankAccount: '6222021234'},
  ],
  ['{"paidTime":"1797984000000","startTime":"20260614093000"}', {paidTime: 1797984000000, startTime: '20260614093000'}],
  ['{"note":"\\"price\\":\\"5\\"","count":"007"}', {note: '"price":"5"', count: '007'}],
])('in %s only amounts and times become numbers', (text, value) => expect(parseJson(text)).toEqual(value))

test('no field that an endpoint declares as a text becomes a number', () => {
  const api = readdirSync('src/api', {recursive: true, encoding: 'utf8'})
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .map((file) => readFileSync(`src/api/${file}`, 'utf8'))
    .join('\n')
  // Types that list texts, such as `type Status = 'NEW' | 'USED'`.
  const codes = Array.from(api.matchAll(/type (\w+) = '/g), ([, name]) => name)
  const text = ['string', "'.*?'", 'null', 'undefined', ...codes].join('|')
  // Finds fields whose whole type is made of texts, null and undefined. A field declared as
  // `string | number` doesn't match, since it may become a number.
  const fields = Array.from(
    api.matchAll(new RegExp(`(\\w+)\\??:([\\s|]*(${text}))+[;,)}\\n]`, 'g')),
    ([, name]) => name!,
  )
  // If the search found no fields, the check below would pass without testing anything. These
  // known names prove that it works.
  expect(fields).toEqual(expect.arrayContaining(['popTimes', 'gender', 'displayStatus', 'isOpenPoint']))
  expect(fields.filter((name) => typeof parseJson(`{"${name}":"5"}`)[name] === 'number')).toEqual([])
})
