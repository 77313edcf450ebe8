/*
 * Composes a 600 by 960 poster from a title, optional prices and text, a picture and a code.
 * Positions are fixed, and only the words adapt: their column narrows when a code is given, and
 * the title moves up when there is no price. Later parts are painted over earlier ones, and a
 * missing picture or code adds just an empty string.
 */
import {MALL_NAME} from '@/constants/names'
import {INK, paletteOfHue, WHITE} from './colours'
import {printLine, printName} from './print'
import {at, cross, element, rect, type Drawing} from './shapes'

export interface SharePoster {
  title: string
  text?: string
  price?: string
  oldPrice?: string
}

const [WIDTH, HEIGHT] = [600, 960]
const CARD = {x: 24, y: 112, width: 552, height: 824}
const [LEFT, SUBJECT, CODE] = [48, 504, 176]
/**
 * The words end 24 before the code: 504 - 176 - 24 = 304.
 */
const WORDS = SUBJECT - CODE - 24
const GREY = '#6E7A82'
const {strong, tint} = paletteOfHue('teal')
const price = paletteOfHue('orange').strong

/**
 * Fits the longer side to `size` and centres the shorter one. A drawing of 400 by 200 in 504 gets
 * the scale 1.26 and starts 126 lower.
 */
function fitted({width, height, content}: Drawing, size: number) {
  const scale = size / Math.max(width, height)
  return at((size - width * scale) / 2, (size - height * scale) / 2, [content], {scale})
}

export function sharePoster(poster: SharePoster, subject?: Drawing, code?: Drawing): Drawing {
  const {title, text = ''} = poster
  const words = code ? WORDS : SUBJECT
  // The title takes over the space of a missing price. Its box ends at 846 in both cases, so it is
  // 88 or 166 high.
  const top = poster.price ? 758 : 680
  const line = (print: string, y: number, font: number, fill: string) =>
    printLine(print, [LEFT, y, words, font * 1.3], {fill, font, align: 'start'})
  const parts = [
    rect(0, 0, WIDTH, HEIGHT, strong),
    rect(LEFT, 28, 56, 56, WHITE, 16) + cross(LEFT + 28, 56, 34, strong),
    printLine(MALL_NAME, [LEFT + 72, 22, 400, 40], {fill: WHITE, font: 30, align: 'start'}),
    printLine('正品好药 安心到家', [LEFT + 72, 62, 400, 26], {fill: WHITE, font: 20, align: 'start'}),
    rect(CARD.x, CARD.y, CARD.width, CARD.height, WHITE, 28),
    element('clipPath', {id: 'subject'}, rect(0, 0, SUBJECT, SUBJECT, WHITE, 16)),
    subject
      ? at(LEFT, 136, [
          element('g', {'clip-path': 'url(#subject)'}, rect(0, 0, SUBJECT, SUBJECT, tint) + fitted(subject, SUBJECT)),
        ])
      : '',
    line(poster.price ?? '', 656, 46, price),
    poster.oldPrice
      ? element('g', {'text-decoration': 'line-through', fill: GREY}, line(poster.oldPrice, 718, 24, GREY))
      : '',
    printName(title, [LEFT, top, words, 846 - top], {fill: INK, font: 34, align: 'start'}),
    line(text, 862, 22, GREY),
    code ? at(LEFT + SUBJECT - CODE, 672, [fitted(code, CODE)]) : '',
    code ? printLine('长按识别，查看详情', [LEFT + SUBJECT - CODE, 856, CODE, 28], {fill: GREY, font: 20}) : '',
  ]
  return {width: WIDTH, height: HEIGHT, content: parts.join('')}
}
