/*
 * Lays a repeated, turned text over a drawing. The text arrives as base64url in the process
 * string, becomes an SVG pattern, and fills a rectangle of the drawing's size. Without a match,
 * the drawing stays as it is.
 */
import {printLine} from './print'
import {element, type Drawing} from './shapes'

const ASKED = /watermark,text_([\w-]+),size_(\d+),color_([\dA-Fa-f]{6}),fill_1,rotate_(\d+)/

/** Covers a picture with the text that its address asks for: `image/watermark,text_…` */
export function watermarked({content, ...size}: Drawing, process = ''): Drawing {
  const [, text = '', height, colour, turn] = process.match(ASKED) ?? []
  if (!text) return {...size, content}
  const words = Buffer.from(text, 'base64url').toString()
  const font = Number(height)
  // Two more characters of width and four lines of height keep the repetitions apart: four
  // characters at size 20 give 120 by 80.
  const tile = {width: (words.length + 2) * font, height: 4 * font}
  const print = printLine(words, [0, 0, tile.width, tile.height], {fill: `#${colour}`, font, align: 'start'})
  const pattern = {id: 'words', patternUnits: 'userSpaceOnUse', patternTransform: `rotate(${turn})`, ...tile}
  const all = element('pattern', pattern, print) + element('rect', {...size, fill: 'url(#words)', opacity: 0.4})
  return {...size, content: content + all}
}
