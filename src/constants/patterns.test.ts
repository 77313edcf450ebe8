/*
 * Checks the patterns of form fields against texts that must match and texts that must not. A last
 * test watches the speed of the tag pattern.
 */
import * as patterns from './patterns'

// `as const` keeps each name a literal, so `patterns[name]` compiles only for an existing export.
test.each([
  ['MOBILE_NUMBER_REG', ['19900001234'], ['12900001234', '+19900001234', '1990000123']],
  ['MOBILE_SMS_REG', ['012345'], ['012345\n', '12345']],
  ['TAX_NUMBER_REG', ['91310000MA1FL0000X'], ['91310000ma1fl0000x']],
  [
    'USER_NAME_REG',
    [
      '王小明',
      'Li_2',
      '阿依古丽·买买提',
      '王䶮',
      '𠮷'.repeat(25),
      'John Smith',
      "O'Neil",
      'Jean-Luc D’Arc',
      'Зоя',
      'रवि',
    ],
    ['王', '𠮷', '王'.repeat(26), '王@明', '王明😀', '·王明', '王明-', ' 王明', '  '],
  ],
  ['REAL_USER_NAME_REG', ['阿依古丽·买买提', '王䶮', 'John Smith'], ['王', '王2明', '王_明', '王•明']],
  ['PASSWORD_REG', ['Aa!', 'aB-1234', 'aB\\x'], [' Aa!', 'Aa"', "Aa'", 'aa!', 'Aa\n!', '好Aa!']],
  ['ID_CARD_REG', ['31010119900230123x', '310101900101123'], ['310101179001011234', '31010190010112X']],
  ['NEW_ID_CARD_REG', ['31010119900230123X'], ['310101201010031', '31010119900230123', '3101011990023012341']],
] as const)('%s', (name, good, bad) => {
  for (const text of good) expect(text).toMatch(patterns[name])
  for (const text of bad) expect(text).not.toMatch(patterns[name])
})

// The class `[^<>]` stops every attempt at the next "<". With `[^>]` each of the 100,000 starts
// would scan to the end.
test('a text full of unfinished tags is read at once', () => {
  const start = performance.now()
  expect('<'.repeat(100_000).replace(patterns.HTML_TAG_REG, '')).toHaveLength(100_000)
  // The "< 2" stays, because "</p>" begins before any ">" closes it.
  expect('<p class="a">1 < 2</p>'.replace(patterns.HTML_TAG_REG, '')).toBe('1 < 2')
  expect(performance.now() - start).toBeLessThan(1000)
})
