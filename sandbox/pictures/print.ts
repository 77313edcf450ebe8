import {element, type Area} from './shapes'

export const FONT = 'Noto Sans CJK SC,PingFang SC,sans-serif'

interface Style {
  fill: string
  /** The size of the letters, if there is enough room. */
  font: number
  align?: 'start' | 'middle'
}

const LEADING = 1.2

/** If the line is too long, the letters get smaller. */
export function printLine(text: string, [x, y, width, height]: Area, {fill, font, align = 'middle'}: Style) {
  if (!text) return ''
  const size = Math.min(font, height, width / widthOf(text))
  // Phones ignore `dominant-baseline`.
  const place = {x: align === 'middle' ? x + width / 2 : x, y: y + height / 2 + size * 0.37}
  return element('text', {...place, 'font-size': size, 'text-anchor': align, fill}, escaped(text))
}

/** A part in brackets at the name's end gets a small line below. */
export function printName(name: string, [x, y, width, height]: Area, style: Style) {
  const [, title = name, note = ''] = name.match(/^(.+?)\s*[（(]([^（(]+)[）)]$/) ?? []
  const noteRows = note ? 0.65 : 0
  const settings = waysToBreak(title).map(({lines, merit}) => {
    const longest = Math.max(...lines.map(widthOf))
    const font = Math.min(style.font, width / longest, height / LEADING / (lines.length + noteRows))
    return {lines, font, score: font * merit}
  })
  const {lines, font} = settings.reduce((best, one) => (one.score > best.score ? one : best))
  const row = font * LEADING
  const top = y + (height - row * (lines.length + noteRows)) / 2
  return (
    lines.map((text, index) => printLine(text, [x, top + index * row, width, row], {...style, font})).join('') +
    printLine(note, [x, top + lines.length * row, width, row * noteRows], {...style, font: font * 0.6})
  )
}

// A name is easiest to read if it is broken after its first part, or before the word that says what the product is.
const BEGINNING = /^(.{1,2}酸(?![钙钠锌镁])|口服|复方|复合|医用|无糖|电动)/
const KIND =
  /((缓释|软)?胶囊|(缓释|咀嚼|清洁|含|钙)片|颗粒|口服溶?液|滴.液|含漱液|鼻?喷雾剂?|(乳胶|洗)剂|[软乳]膏|凝胶|软糖|修护霜|沐浴露|(冻干|蛋白|配方)粉|消毒..)$/

const words = new Intl.Segmenter('zh', {granularity: 'word'})

/**
 * More lines are worth it only if they make the letters much larger, above all if they break the name at an unnatural
 * place.
 */
function waysToBreak(title: string) {
  const [first, last] = [title.match(BEGINNING)?.[0].length ?? 0, title.search(KIND)]
  const natural = [[first], [last], [first, last]]
    .map((cuts) => [0, ...cuts].map((from, index) => title.slice(from, cuts[index])))
    .filter((lines) => lines.join('') === title && lines.every((text) => text.length > 1))
  return [
    {lines: [title], merit: 1},
    ...natural.map((lines) => ({lines, merit: lines.length > 2 ? 0.8 : 0.9})),
    {lines: balanced(title, 2), merit: 0.66},
    {lines: balanced(title, 3), merit: 0.46},
  ]
}

/** Breaks a text into at most `count` lines of similar length, between words and outside of brackets. */
function balanced(text: string, count: number): string[] {
  const miss = (index: number) => Math.abs(widthOf(text.slice(0, index)) - widthOf(text) / count)
  const [cut] = [...words.segment(text)]
    .flatMap(({index, isWordLike}) =>
      index && isWordLike && !/[（(][^）)]*$/.test(text.slice(0, index)) ? [index] : [],
    )
    .sort((a, b) => miss(a) - miss(b))
  return count > 1 && cut ? [text.slice(0, cut).trim(), ...balanced(text.slice(cut), count - 1)] : [text]
}

/**
 * The estimated width, in units of the font size. It is a little too large, since the viewer's font isn't known here.
 */
const widthOf = (text: string) => [...text].reduce((sum, letter) => sum + widthOfLetter(letter), 0)

function widthOfLetter(letter: string) {
  if (/[ .,:/()il]/.test(letter)) return 0.4
  if (/[mwMW%@&]|[^!-~]/.test(letter)) return 1
  return /[A-Z]/.test(letter) ? 0.78 : 0.64
}

// XML allows no control characters, not even escaped ones.
const escaped = (text: string) =>
  text.replace(/[\p{Cc}\p{Cn}]/gu, '').replace(/[<>&]/g, (sign) => `&#${sign.charCodeAt(0)};`)
