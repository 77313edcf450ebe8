import {INK, paletteOfHue, SHADE, STEEL, WHITE} from './colours'
import {printLine, printName} from './print'
import {at, line, rect, type Drawing} from './shapes'

export interface SharePoster {
  title: string
  text?: string
  price?: string
  /** Struck through. */
  oldPrice?: string
}

const {strong} = paletteOfHue('orange')
const [WIDTH, HEIGHT, MARGIN] = [600, 900, 30]
const INNER = WIDTH - 2 * MARGIN

const fitted = ({width, height, content}: Drawing, size: number) => [
  at(0, 0, [content], {scale: size / Math.max(width, height)}),
]

/** What is passed on, above its price and the code that opens it. */
export function sharePoster(
  {title, text = '', price, oldPrice}: SharePoster,
  subject?: Drawing,
  code?: Drawing,
): Drawing {
  const words = WIDTH - 3 * MARGIN - 170
  const parts = [
    rect(0, 0, WIDTH, HEIGHT, WHITE),
    rect(MARGIN, MARGIN, INNER, INNER, SHADE, 12),
    subject ? at(MARGIN, MARGIN, fitted(subject, INNER)) : '',
    printLine(price ?? '', [MARGIN, 594, words, 56], {fill: strong, font: 46, align: 'start'}),
    oldPrice ? printLine(`原价 ${oldPrice}`, [MARGIN, 648, words, 30], {fill: STEEL, font: 24, align: 'start'}) : '',
    printName(title, [MARGIN, 690, words, 84], {fill: INK, font: 32, align: 'start'}),
    printLine(text, [MARGIN, 784, words, 30], {fill: STEEL, font: 22, align: 'start'}),
    line(`M${MARGIN} 838H${WIDTH - MARGIN}`, SHADE, 2),
    printLine('松果湾药房 · 正品好药 安心到家', [MARGIN, 848, INNER, 30], {fill: STEEL, font: 20, align: 'start'}),
    code ? at(WIDTH - MARGIN - 180, 600, fitted(code, 180)) : '',
    code ? printLine('长按识别', [WIDTH - MARGIN - 180, 784, 180, 30], {fill: STEEL, font: 20}) : '',
  ]
  return {width: WIDTH, height: HEIGHT, content: parts.join('')}
}
