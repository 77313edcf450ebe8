// The option `--odd-texts` replaces names, notes and comments by these texts, which other people might write.

const TEXTS = [
  'long'.repeat(1250),
  'long '.repeat(1000),
  '\u202E从右到左 12.50',
  `Z${'\u0301\u0323'.repeat(30)}`,
  `${'\n'.repeat(40)}换行${'\n'.repeat(40)}很多`,
  '👨‍👩‍👧‍👦',
]

const WRITTEN_BY_PEOPLE = /(name|title|content|remark|note|desc|reason|address|attrVal)$/i
const FROM_THE_OPERATOR = /\/api\/(design|mirb)\/|categor/
const CHINESE = /^[^{[<]*\p{Script=Han}/u

/** The same text always gets the same replacement. */
const replace = (text: string) =>
  TEXTS[Array.from(text, (letter) => letter.charCodeAt(0)).reduce((sum, code) => sum + code) % TEXTS.length]

export function spoil(url: string, answer: string) {
  if (FROM_THE_OPERATOR.test(url)) return answer
  const change = (key: string, value: unknown) =>
    typeof value === 'string' && WRITTEN_BY_PEOPLE.test(key) && CHINESE.test(value) ? replace(value) : value
  return JSON.stringify(JSON.parse(answer, change))
}
