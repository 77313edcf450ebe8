/** @jest-environment node */
import {readdirSync, readFileSync} from 'node:fs'
import path from 'node:path'
import {inEnglish, refusals} from './english'

/**
 * Takes in the TypeScript files below this folder at any depth, except the tests, joined into one
 * string for a single search.
 */
const sources = readdirSync(__dirname, {recursive: true, encoding: 'utf8'})
  .filter((file) => /(?<!\.test)\.ts$/.test(file))
  .map((file) => readFileSync(path.join(__dirname, file), 'utf8'))
  .join('\n')

test('every refusal has an English text', () => {
  // Group 1 is the code and group 3 the message. The backreference `\2` ends the message at the
  // quote mark that opened it.
  const refused = [...sources.matchAll(/fail\(\s*'([\w.]+)',\s*(['`])(.+?)\2/g)]
  // If the pattern stopped matching, the list of missing texts would be empty and prove nothing.
  expect(refused.length).toBeGreaterThan(100)
  // A code without an entry in `refusals` may still have its message translated by a sentence
  // pattern. Placeholders become 1, so that patterns with numbers match too.
  const missing = refused
    .filter(([, code]) => !refusals[code!])
    .map(([, , , message]) => inEnglish(message!.replace(/\$\{.+?\}/g, '1')))
  expect(missing.filter((message) => /\p{Script=Han}/u.test(message))).toEqual([])
})

test.each([
  ['健康豆', 'health beans'],
  ['“枸杞”库存不足，其余商品仍可购买', 'There is not enough of “枸杞” in stock. You can buy the rest'],
  ['1:该追溯码已销售\r\n2:该追溯码已销售', '1:This trace code is sold already\r\n2:This trace code is sold already'],
  ['{"content":"处方已通过审核","by":"小满"}', '{"content":"Your prescription is approved","by":"小满"}'],
  ['谢谢，我回去看看。', '谢谢，我回去看看。'],
])('%s is %s', (chinese, english) => expect(inEnglish(chinese)).toBe(english))
