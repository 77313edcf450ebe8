/*
 * Checks how the operator's conditions turn into rows that are asked, required or shown. The rows
 * come from the real cards and the condition names from the real constants, so a row that no
 * condition can reach makes a test fail.
 */
import {MERCHANT_APPLY_CONDITION_FIELD} from '@/constants/merchant-apply'
import {readConditions} from './conditions'
import {cards} from './rows'

const everyRow = cards.flatMap(({rows}) => rows.map(([name]) => name))
const everyName = Object.keys(MERCHANT_APPLY_CONDITION_FIELD)
/**
 * Gives all the names the same condition.
 */
const asking = (condition: string, ...names: string[]) =>
  readConditions(names.map((settledName) => ({settledName, condition})))

// Any condition other than OPTIONAL requires the row, as EQUAL shows. An optional BIZ_SCOPE isn't
// asked in the form, yet isShown stays true for it, so a sent application still displays it. NAME
// stays required even if the operator calls it optional.
test.each([
  {condition: 'REQUIRED', name: 'DETAIL_ADDRESS', row: 'detailAddress', asked: true, required: true},
  {condition: 'EQUAL', name: 'DETAIL_ADDRESS', row: 'detailAddress', asked: true, required: true},
  {condition: 'OPTIONAL', name: 'DETAIL_ADDRESS', row: 'detailAddress', asked: true, required: false},
  {condition: 'OPTIONAL', name: 'BIZ_SCOPE', row: 'bizScope', asked: false, required: false},
  {condition: 'REQUIRED', name: 'BIZ_SCOPE', row: 'bizScope', asked: true, required: true},
  {condition: 'OPTIONAL', name: 'NAME', row: 'name', asked: true, required: true},
  {condition: 'OPTIONAL', name: 'TAX_PAYER_TYPE', row: 'taxpayersType', asked: true, required: false},
] as const)(
  'the condition $name ($condition) makes the row $row asked: $asked, required: $required',
  ({condition, name, row, asked, required}) => {
    const {isAsked, isRequired, isShown} = asking(condition, name)
    expect([isAsked(row), isRequired(row), isShown(row)]).toEqual([asked, required, true])
  },
)

test('without conditions the form has only the basic rows, and all but the tax type are required', () => {
  // A condition with an unknown name must have the same effect as no conditions at all.
  for (const conditions of [null, [{settledName: 'HOROSCOPE', condition: 'REQUIRED'}]]) {
    const {isAsked, isRequired, agreements} = readConditions(conditions)
    const asked = everyRow.filter(isAsked)
    expect(asked).toEqual(['name', 'lego', 'legoMobile', 'socialCreditCode', 'taxpayersType', 'categoryList'])
    expect(asked.filter((name) => !isRequired(name))).toEqual(['taxpayersType'])
    expect(agreements).toEqual([])
  }
})

test('every row can be required by a condition, and agreements are listed apart', () => {
  // The agreement is added to show that it doesn't produce a row of its own.
  const {isAsked} = asking('REQUIRED', ...everyName, 'AGREE_AGREEMENT')
  expect(everyRow.filter(isAsked)).toEqual(everyRow)
  const article = {id: 5, title: '平台资质'}
  expect(readConditions([{settledName: 'AGREE_AGREEMENT', cmsMiscArticleBO: article}]).agreements).toEqual([article])
})
