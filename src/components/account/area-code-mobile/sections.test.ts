/*
 * Checks how the backend's JSON becomes sections by letter, and at which section the list opens.
 */
import {findSection, groupByLetter} from './sections'

/**
 * One text serves as code, name and pinyin, so a test can find a country by its pinyin. Without
 * it, JSON drops all three fields.
 */
const country = (countryPinyin?: string, phoneCode: number | string = 1) => ({
  countryCode: countryPinyin,
  countryName: countryPinyin,
  countryPinyin,
  phoneCode,
})
/**
 * Each section becomes its title followed by its countries, so ['B'] is a letter without any.
 */
const group = (...countries: object[]) =>
  groupByLetter(JSON.stringify(countries)).map(({title, data}) => [title, ...data.map((one) => one.countryPinyin)])

test('countries are grouped by the first letter of their pinyin, and keep the backend’s order within a letter', () => {
  expect(group(country('nuowei'), country('Meiguo'), country('alian'), country('malaixiya'))).toEqual([
    ['A', 'alian'],
    ['M', 'Meiguo', 'malaixiya'],
    ['N', 'nuowei'],
  ])
})

test('countries without a calling code or a letter are left out', () => {
  expect(group(country('buweidao', '(null)'), country('7dao'), country(), country('aiji'))).toEqual([
    ['A', 'aiji'],
    ['B'],
  ])
})

test.each([null, '', '<html>', '{}'])('the answer %j gives an empty list', (answer) =>
  expect(groupByLetter(answer)).toEqual([]),
)

test('the list opens at the chosen country, or at its end if that country is unknown', () => {
  const sections = groupByLetter(JSON.stringify([country('aiji'), country('bilu'), country('chaoxian')]))
  expect(findSection(sections, 'bilu')).toBe(1)
  // Three sections have the indexes 0 to 2, so an unknown code gives 3 - 1 = 2.
  expect(findSection(sections, 'XX')).toBe(2)
})
