/*
 * Sets a leaflet's sections as lines of text on a white square, breaking them by a count of
 * letters and sharing the height evenly.
 */
import {INK, WHITE} from './colours'
import {printLine} from './print'
import {line, rect, type Drawing} from './shapes'

export interface Leaflet {
  title: string
  rows: [heading: string, text: string][]
}

const SIZE = 750
/**
 * 27 letters of size 24 take 648 of the 654 available.
 */
const LETTERS = 27
const [MARGIN, TOP, FONT] = [48, 122, 24]

/** The sheet is square, as the other pictures of an item are. */
export function leaflet({title, rows}: Leaflet): Drawing {
  // A punctuation mark may follow as the 28th letter, so that no line begins with it. `printLine`
  // then shrinks that line slightly.
  const lines = rows.flatMap(
    ([heading, text]) => `【${heading}】${text}`.match(new RegExp(`.{1,${LETTERS}}[，。；、]?`, 'g')) ?? [],
  )
  // Many lines make low rows, and `printLine` limits the letters to the row's height: 29 lines get
  // 20 each.
  const row = (SIZE - TOP - MARGIN) / lines.length
  const parts = [
    rect(0, 0, SIZE, SIZE, WHITE),
    printLine(title, [MARGIN, 36, SIZE - 2 * MARGIN, 44], {fill: INK, font: 34}),
    line(`M${MARGIN} 100H${SIZE - MARGIN}`, INK, 2),
    ...lines.map((text, index) =>
      printLine(text, [MARGIN, TOP + index * row, SIZE - 2 * MARGIN, row], {fill: INK, font: FONT, align: 'start'}),
    ),
  ]
  return {width: SIZE, height: SIZE, content: parts.join('')}
}
