import {readJson} from './json'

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
