/*
 * Compares the two tables of texts by id and placeholders, so a text added to one language has to
 * be added to the other.
 */
import {mapValues} from 'es-toolkit/object/mapValues'
import {IntlMessageFormat} from 'intl-messageformat'
import {messages as english} from './en-us'
import {messages as chinese} from './zh-cn'

const LITERAL = 0

function placeholders(text: string) {
  try {
    const parts = new IntlMessageFormat(text, 'en-US').getAst()
    // Sorted, since the order of words differs between languages: `{b} of {a}` gives `a`, `b`.
    return parts.flatMap((part) => ('value' in part && part.type !== LITERAL ? part.value : [])).toSorted()
  } catch (error) {
    throw new Error(`"${text}" is no valid message`, {cause: error})
  }
}

test('both languages have the same texts, with the same placeholders', () => {
  expect(mapValues(english, placeholders)).toEqual(mapValues(chinese, placeholders))
})
