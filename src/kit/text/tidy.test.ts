/*
 * Checks what `tidy` removes from a text, what it must leave alone, and that it stays quick.
 */
import {tidy} from './tidy'

const accents = (count: number) => '\u0301'.repeat(count)

// Each row has the expected text first and the input second, in the order of the title. Joiners
// count towards the limit of four: of 60 pairs of accent and joiner, two pairs stay.
test.each([
  ['张三', '\u202E张三', 'an override would reverse a name'],
  ['Z\u0301\u0301\u0301\u0301!', `Z${accents(60)}!`, 'accents would reach into other lines'],
  ['Z\u0301\u200D\u0301\u200D!', `Z${'\u0301\u200D'.repeat(60)}!`, 'accents with joiners between them'],
  ['ก\u0E47\u0E47\u0E47\u0E47', `ก${'\u0E47'.repeat(60)}`, 'Thai marks would reach into other lines'],
  ['很好\n\n再买', `\n \n很好${'\n \r\n'.repeat(40)}再买`, 'empty lines would push everything else away'],
  ['\u2068\u2067张三\u2069\u2069', '\u2067张三', 'an open isolate would reach beyond the text'],
  ['\u2068张三 אב\u2069', '\u2069张三 אב', "a mark would close the app's own isolate"],
  ['\u2068אב\u2069\n\u2068גד\u2069', 'אב\nגד', 'each line has an isolate of its own'],
])('%j is shown in place of %j: %s', (drawn, text) => expect(tidy(text)).toBe(drawn))

// One or two lines turn every run of breaks into a space. From three lines on, one empty line may
// stay, so three breaks become two. The break at the top goes in each case.
test.each([
  [1, '很好 再买'],
  [2, '很好 再买'],
  [3, '很好\n\n再买'],
])('a text with room for %d lines is shown as %j', (lines, drawn) =>
  expect(tidy('\n很好\n\n\n再买', lines)).toBe(drawn),
)

// These have characters that get past the quick check at the start of `tidy`, but no stack of more
// than four marks. The break at the end stays as well.
test.each([
  '布洛芬缓释胶囊 0.3g×24粒 ¥12.50',
  'สวัสดีครับ น้ำผึ้ง ที่นี่',
  'Nguyễn Thị Hằng'.normalize('NFD'),
  'क्षत्रिय हिन्दी ड़्या',
  'བསྒྲུབས་ ཧཱུྃ',
  'ကြွှေ့ မြှောင့်',
  '👨‍👩‍👧‍👦 👩🏽‍⚕️ ❤️‍🔥 1️⃣ 🏴󠁧󠁢󠁥󠁮󠁧󠁿',
  '第一段\n\n第二段\n',
])('%s is not changed', (text) => expect(tidy(text)).toBe(text))

// The time must grow in step with the length. A pattern that ran to the end from each of the
// 100,000 breaks would take about five billion steps.
test('a text of many line breaks is read quickly', () => {
  const start = performance.now()
  tidy('\n'.repeat(100_000))
  expect(performance.now() - start).toBeLessThan(1000)
})

// The letters and their order stay the same. Only the pair of isolate marks around the line is
// added.
test('a text from right to left is not changed, and does not change the order of the text beside it', () => {
  const uyghur = 'ئۇيغۇرچە، مُحَمَّدٌ'
  expect(tidy(uyghur)).toBe(`\u2068${uyghur}\u2069`)
})
