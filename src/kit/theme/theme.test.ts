/*
 * Tests sheets and theme variables together. The variables belong to the module and outlast a
 * test: the first test changes the primary colour, and the last one sees `inject` bring the
 * default back. Tests added between them run with the changed colour.
 */
import {stylesheet} from './stylesheet'
import {ThemeManager, createSheet, themed} from '.'

/**
 * The first block fits any usual window and the second none, so the padding is 3 and not 9.
 */
const sheet = createSheet({
  $side: 40,
  box: {width: '$side', height: '$list_item_height / 2', backgroundColor: '$color_primary'},
  '@media (min-width: 1) and (max-width: 10000)': {box: {padding: 3}},
  '@media (max-width: 1)': {box: {padding: 9}},
})

test('a sheet resolves variables, calculations and screen widths, and follows a change of the theme', () => {
  expect(sheet.box).toMatchObject({width: 40, height: 22, backgroundColor: '#CC342C', padding: 3})
  ThemeManager.replace({color_primary: '#31B7AA'})
  expect(sheet.box.backgroundColor).toBe('#31B7AA')
  // Both names read the same cached object, so the style isn't resolved twice.
  expect(sheet._box).toBe(sheet.box)
})

// `$h_spacing_md` is 8, so `$gap / 2` is resolved in two steps, to 8 and then to 4. For the
// unknown name `margin` is undefined, which `toEqual` treats like a missing property.
test.each([
  {value: '$h_spacing_md * -1', margin: -8, why: 'a variable can be multiplied by a negative number'},
  {value: '$gap / 2', margin: 4, why: 'a variable of the sheet can stand for one of the theme'},
  {value: '$nobody + 1', margin: undefined, why: 'a property with an unknown name is left out'},
])('$why', ({value, margin}) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  expect(stylesheet.create({$gap: '$h_spacing_md', box: {margin: value}}).box).toEqual({margin})
})

test('the caller’s style is merged with the entry of the same name', () => {
  expect(themed(sheet, {box: {width: 50}}).box).toMatchObject({width: 50, height: 22})
})

test('inject sets the kit back to its defaults, and ignores null', () => {
  // Only null and undefined are ignored. The empty text is a value and replaces the default.
  ThemeManager.inject({$color_primary: null, color_link: '', own: 1})
  expect([ThemeManager.get('color_primary'), ThemeManager.get('$color_link'), ThemeManager.get('own')]).toEqual([
    '#CC342C',
    '',
    1,
  ])
  // Without a rebuild, `all` has the new value 2 while `get` still reads the 1 of the last build.
  ThemeManager.inject({own: 2}, false)
  expect([ThemeManager.get('own'), ThemeManager.all().$own]).toEqual([1, 2])
  expect(() => ThemeManager.get('nobody')).toThrow()
  expect(ThemeManager.get('nobody', 5)).toBe(5)
})
