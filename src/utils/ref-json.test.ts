/*
 * Checks that shared and circular records survive writing and reading, and that ids and ordinary
 * texts are told apart by their prefix.
 */
import {RefJson} from './ref-json'

test('a record that occurs twice is written once, and read back as one record', () => {
  const benefit: {name: string; line?: object} = {name: '满减'}
  const value = {lines: [{benefit}, {benefit}], lists: [[benefit], [benefit]]}
  // Closes a circle, on which plain `JSON.stringify` would throw.
  benefit.line = value
  const text = RefJson.stringify(value)
  expect(text.match(/满减/g)).toHaveLength(1)
  const read = RefJson.parse<typeof value>(text)
  const [first, second] = read.lines
  expect(first).toEqual({benefit: {name: '满减', line: read}})
  expect(first!.benefit).toBe(second!.benefit)
  expect(read.lists[1]![0]).toBe(first!.benefit)
})

test('a reference may come before its record, but one without a record is an error', () => {
  // References are filled in only after the whole text is parsed, so their order doesn't matter.
  const text = '{"first": "@id:1", "second": {"@id": "@id:1", "name": "满减"}}'
  const read = RefJson.parse<Record<string, object>>(text)
  expect(read).toEqual({first: {name: '满减'}, second: {name: '满减'}})
  expect(read.first).toBe(read.second)
  expect(() => RefJson.parse('["@id:2"]')).toThrow('Can not find object for refId: @id:2')
})

test('with another prefix, texts that begin with the usual one stay texts', () => {
  const {stringify, parse} = RefJson.getInstance('#')
  // Under the usual prefix this text would be taken for a reference without a record, and parsing
  // would throw.
  const shared = {text: '@id:1'}
  expect(parse(stringify([shared, shared]))).toEqual([shared, shared])
})
