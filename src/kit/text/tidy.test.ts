import {tidy} from './tidy'

const accents = (count: number) => '\u0301'.repeat(count)

test.each([
  ['张三', '\u202E张三', 'an override turns a name round'],
  ['Z\u0301\u0301\u0301\u0301!', `Z${accents(60)}!`, 'accents reach into other lines'],
  ['Z\u0301\u200D\u0301\u200D!', `Z${'\u0301\u200D'.repeat(60)}!`, 'accents with joiners between them'],
  ['ก\u0E47\u0E47\u0E47\u0E47', `ก${'\u0E47'.repeat(60)}`, 'Thai marks reach into other lines'],
  ['很好\n\n再买', `\n \n很好${'\n \r\n'.repeat(40)}再买`, 'empty lines push all else away'],
  ['\u2068\u2067张三\u2069\u2069', '\u2067张三', 'an isolate reaches beyond the text'],
  ['\u2068张三 אב\u2069', '\u2069张三 אב', "a mark ends the isolate of the app's own"],
  ['\u2068אב\u2069\n\u2068גד\u2069', 'אב\nגד', 'an isolate ends with its line'],
])('%j is drawn for %j: %s', (drawn, text) => expect(tidy(text)).toBe(drawn))

test.each([
  [1, '很好 再买'],
  [2, '很好 再买'],
  [3, '很好\n\n再买'],
])('where %d lines show', (lines, drawn) => expect(tidy('\n很好\n\n\n再买', lines)).toBe(drawn))

test.each([
  '布洛芬缓释胶囊 0.3g×24粒 ¥12.50',
  'สวัสดีครับ น้ำผึ้ง ที่นี่',
  'Nguyễn Thị Hằng'.normalize('NFD'),
  'क्षत्रिय हिन्दी ड़्या',
  'བསྒྲུབས་ ཧཱུྃ',
  'ကြွှေ့ မြှောင့်',
  '👨‍👩‍👧‍👦 👩🏽‍⚕️ ❤️‍🔥 1️⃣ 🏴󠁧󠁢󠁥󠁮󠁧󠁿',
  '第一段\n\n第二段\n',
])('%s stays whole', (text) => expect(tidy(text)).toBe(text))

test('line breaks alone hold nothing up, however many', () => {
  const start = performance.now()
  tidy('\n'.repeat(100_000))
  expect(performance.now() - start).toBeLessThan(1000)
})

test('what is written from right to left stays whole, and turns nothing beside it', () => {
  const uyghur = 'ئۇيغۇرچە، مُحَمَّدٌ'
  expect(tidy(uyghur)).toBe(`\u2068${uyghur}\u2069`)
})
