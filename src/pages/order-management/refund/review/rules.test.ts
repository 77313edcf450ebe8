/*
 * Tests the rules of the review as plain functions, without rendering anything. Small builders
 * make goods with a batch already chosen, so a case differs from a complete piece only in what it
 * is about. The cases cover grouping, merging with newer goods, the checks of codes and batches,
 * the request, and the marks for refused codes.
 */
import type {CheckedPiece, Thing} from '@/api/order-management/goods'
import {changedSince, findFault, groupThings, isComplete, keepEntered, markSold, readLot, reviewOf} from './rules'
import type {Goods} from './rules'

const lotIdModel = {id: 7, lotId: 'A12', lotCount: 3}
/**
 * Fills up with ones to 20 characters, so the start alone decides whether the form is right: 6, 8
 * and 9 are accepted and 5 is not.
 */
const code = (start: string) => start.padEnd(20, '1')
const [ZEROS, NINES] = ['0'.repeat(20), '9'.repeat(20)]

const medicine: Thing = {posCode: '2', hasTraceCode: true}
const device: Thing = {posCode: '1'}
/**
 * Has both flags, which shows that `whiteList` lifts the demand for a code that `hasTraceCode`
 * makes.
 */
const herbs: Thing = {posCode: '3', hasTraceCode: true, whiteList: true}

/**
 * One piece for each code given, and an empty string gives a piece without a code.
 */
const goods = (thing: Thing, ...codes: string[]): Goods => ({
  thing,
  pieces: codes.map((traceCode) => ({lotIdModel, traceCode})),
})

test('pieces of one kind are grouped, in the sequence of the kinds', () => {
  const grouped = groupThings([medicine, device, medicine])
  expect(grouped.map(({thing, pieces}) => [thing.posCode, pieces.length])).toEqual([
    ['2', 2],
    ['1', 1],
  ])
})

test('goods that have become fewer are named, and the rest keep their codes', () => {
  const [thermometer, cream] = [
    {...device, thingName: '体温计'},
    {...medicine, thingName: '软膏'},
  ]
  // The thermometer goes from 1 piece to none and the cream from 2 to 1, while the herbs stay at 1
  // and are not named.
  const old = [goods(thermometer, code('6')), goods(cream, code('8'), code('9')), goods(herbs, 'ABC')]
  const now = groupThings([cream, herbs])
  expect(changedSince(old, now)).toEqual(['体温计', '软膏'])
  // Entries are matched by kind and position, so the cream keeps its first code and loses the
  // second.
  expect(keepEntered(old, now)).toEqual([goods(cream, code('8')), goods(herbs, 'ABC')])
})

test.each<[string, boolean, Thing, string]>([
  ['needs a code', false, medicine, ''],
  ['has a code with a blank in it', true, medicine, ` ${code('6')}`],
  ['has a code of other goods', false, medicine, code('5')],
  ['needs no code', true, device, ''],
  ['needs no code, but has a wrong one', true, device, '6123'],
  ['may have any code', true, herbs, 'ABC'],
  ['may have no code', true, herbs, ''],
  ['has a web address for a code', false, herbs, 'HTTPS://a'],
])('a piece that %s is complete: %s', (_, complete, thing, traceCode) => {
  expect(isComplete(thing, {lotIdModel, traceCode})).toBe(complete)
  // Without the id of a batch no piece is complete, whatever its code.
  expect(isComplete(thing, {lotIdModel: {}, traceCode})).toBe(false)
})

/**
 * Rows count from 1 through all goods, and `other` is there only when two pieces share a code.
 */
const fault = (name: string, row: number, other?: number) => ({
  text: `orderManagement.review.fault.${name}`,
  row,
  ...(other && {other}),
})

// Where several rules are broken, the order of the checks decides. The 19 digits also begin with a
// wrong one, but the length is reported first. In the case with one code twice, the device takes
// rows 1 and 2 and the medicine 3 and 4, hence 2 and 4.
test.each<[string, Goods[], object | undefined]>([
  ['complete pieces', [goods(medicine, code('6'), `${code('9').slice(0, 5)} ${code('9').slice(5)}`)], undefined],
  ['no code', [goods(medicine, code('8'), '')], fault('missing', 2)],
  ['19 digits', [goods(medicine, code('8').slice(1))], fault('length', 1)],
  ['a code that begins with 5', [goods(medicine, code('5'))], fault('form', 1)],
  ['a wrong code where none is needed', [goods(device, '6123456789')], fault('length', 1)],
  ['Chinese in a code', [goods(herbs, '批次一')], fault('chinese', 1)],
  ['a web address for a code', [goods(herbs, 'HTTPS://a')], fault('link', 1)],
  [
    'one code twice',
    [goods(device, '', code('6')), goods(medicine, code('7').replace('7', '8'), code('6'))],
    fault('twice', 2, 4),
  ],
  ['herbs without codes', [goods(herbs, ZEROS, ZEROS, NINES, NINES, '', '')], undefined],
  ['herbs with one code', [goods(herbs, 'ABC', 'ABC')], fault('twice', 1, 2)],
  ['no batches', groupThings([device, medicine]), fault('lot', 1)],
])('the first fault with %s', (_, all, expected) => expect(findFault(all)).toEqual(expected))

test('the review sends a record for each piece, and all that the backend had sent', () => {
  // The blank in front shows the difference between the two places: the record has the bare code,
  // while `detailInfo` keeps the text as typed.
  const typed = ` ${code('6')}`
  const all = [goods({...medicine, material: {bizBarcode: '690'}}, typed), goods(herbs, '', ZEROS, NINES, 'ABC')]
  const info = {allotOrderId: 5, ticket: 'T1'}
  const {thingsToCharge, ...rest} = reviewOf(info, all)
  expect(rest).toEqual(info)
  expect(thingsToCharge[0]).toMatchObject({
    id: 0,
    posCode: '2',
    bizBarcode: '690',
    allotOrderId: 5,
    lotIdModel,
    traceCode: code('6'),
    detailInfo: [{lotIdModel, traceCode: typed}],
  })
  // The id is the position of the kind, so all four herbs have 1. An empty code and twenty nines
  // both become 9, twenty zeros become 0, and just 'ABC' goes out as a code.
  expect(
    thingsToCharge.slice(1).map(({id, traceCode, actualHasTraceCode}) => [id, traceCode, actualHasTraceCode]),
  ).toEqual([
    [1, undefined, 9],
    [1, undefined, 0],
    [1, undefined, 9],
    [1, 'ABC', undefined],
  ])
})

test('codes that were sold before are marked, however they were typed', () => {
  const typed = `${code('6').slice(0, 4)} ${code('6').slice(4)}`
  // Only text before a colon counts as a code. The second line has none and marks nothing, and the
  // empty code of the third must not mark the piece without a code.
  const marked = markSold([goods(medicine, typed, code('8'), '')], `${code('6')}:已销售\r\n${code('8')}\r\n:\r\n`)
  const marks = marked[0]!.pieces.map((piece: CheckedPiece) => piece.isRepeatOrderTraceCode)
  expect(marks).toEqual([true, false, false])
})

// A typed A12 gets the id 10000 even though the chosen batch has the same number. The pattern is
// tested on the text as typed, so a blank inside makes it invalid, while blanks alone count as
// nothing typed.
test.each([
  ['A12', lotIdModel, {id: 10_000, lotId: 'A12', lotCount: 1}],
  ['A1 2', lotIdModel, 'orderManagement.review.lotInvalid'],
  ['批1', undefined, 'orderManagement.review.lotInvalid'],
  ['  ', lotIdModel, lotIdModel],
  ['  ', undefined, 'orderManagement.review.lotMissing'],
])('with "%s" typed and %j chosen, the batch is %j', (typed, chosen, lot) =>
  expect(readLot(typed, chosen)).toEqual(lot),
)
