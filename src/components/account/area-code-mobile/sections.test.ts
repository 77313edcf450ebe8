import {findSection, groupByLetter} from './sections'

const country = (countryPinyin?: string, phoneCode: number | string = 1) => ({
  countryCode: countryPinyin,
  countryName: countryPinyin,
  countryPinyin,
  phoneCode,
})
const group = (...countries: object[]) =>
  groupByLetter(JSON.stringify(countries)).map(({title, data}) => [title, ...data.map((one) => one.countryPinyin)])

test('countries stand below the first letter of their pinyin, in the order in which they came', () => {
  expect(group(country('nuowei'), country('Meiguo'), country('alian'), country('malaixiya'))).toEqual([
    ['A', 'alian'],
    ['M', 'Meiguo', 'malaixiya'],
    ['N', 'nuowei'],
  ])
})

test('without a calling code or a letter nobody can choose a country', () => {
  expect(group(country('buweidao', '(null)'), country('7dao'), country(), country('aiji'))).toEqual([
    ['A', 'aiji'],
    ['B'],
  ])
})

test.each([null, '', '<html>', '{}'])('an answer of %j lists nothing', (answer) =>
  expect(groupByLetter(answer)).toEqual([]),
)

test('the list opens at the country that was chosen, or else at its end', () => {
  const sections = groupByLetter(JSON.stringify([country('aiji'), country('bilu'), country('chaoxian')]))
  expect(findSection(sections, 'bilu')).toBe(1)
  expect(findSection(sections, 'XX')).toBe(2)
})
