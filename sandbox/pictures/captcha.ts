import {SMS_CODE} from '../sample/accounts'
import {paletteOf} from './colours'
import {printLine} from './print'
import {at, faint, line, rect, times, type Drawing} from './shapes'

const TILTS = [-9, 6, -4, 8, -7]

/**
 * Draws letters to copy, and below them the code of the text message, since the sandbox sends none. The app shows the
 * picture at half this size.
 */
export function captcha(letters: string): Drawing {
  const {deep, tint, strong} = paletteOf(letters.charCodeAt(0))
  const content = [
    rect(0, 0, 192, 64, tint),
    faint(0.35, line('M4 30C50 2 90 52 188 12', strong, 2), line('M0 12C60 44 120 0 192 34', strong, 2)),
    times(letters.length, (index) =>
      at(24 + index * 36, 19, [printLine(letters[index], [-17, -18, 34, 36], {fill: deep, font: 34})], {
        turn: TILTS[index % TILTS.length],
      }),
    ),
    rect(0, 38, 192, 26, '#FFFFFF'),
    printLine(`短信 SMS ${SMS_CODE}`, [4, 39, 184, 24], {fill: '#4A5560', font: 21}),
  ]
  return {width: 192, height: 64, content: content.join('')}
}
