/*
 * Draws the shop logo, the avatars and the member cards as SVG text. Each function picks its
 * colours by a seed or level and joins its shapes into one string. Later shapes cover earlier
 * ones, so the background comes first.
 */
import {paletteOf, WHITE} from './colours'
import {printLine} from './print'
import {circle, cross, faint, icon, path, rect, type Drawing} from './shapes'

export function shopLogo(seed: number): Drawing {
  const {strong, tint, deep} = paletteOf(seed)
  const parts = [
    rect(0, 0, 200, 200, tint),
    path('M62 30h76l16 26H46z', deep),
    rect(46, 54, 108, 80, strong, 4),
    faint(0.5, path('M92 30h16l2 24H90z', WHITE)),
    cross(100, 94, 44, WHITE),
    printLine('松果湾', [20, 144, 160, 36], {fill: deep, font: 32}),
  ]
  return {width: 200, height: 200, content: parts.join('')}
}

export const avatar = (seed: number): Drawing => ({
  width: 200,
  height: 200,
  content: circle(100, 100, 100, paletteOf(seed).tint) + icon('user', 100, 100, 116, paletteOf(seed).strong),
})

const cardColours = [
  ['#8FA3B5', '#6C8196'],
  ['#4CC3B6', '#2A9C91'],
  ['#E3B860', '#BE8B33'],
  ['#8C86DC', '#5E57B4'],
  ['#4A4F5C', '#23262E'],
]

/** Levels count from 1. */
export function memberCard(level: number): Drawing {
  // Level 1 takes the first pair and level 5 the last. Any level outside, such as 0 or 6, falls
  // back to the first pair.
  const [from, to] = cardColours[level - 1] ?? cardColours[0]
  // The gradient's id must match the `url(#g)` that fills the card.
  const content =
    `<linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    rect(0, 0, 690, 390, 'url(#g)') +
    faint(0.08, circle(90, 400, 170, WHITE), circle(420, -30, 150, WHITE)) +
    faint(0.18, icon('crown', 600, 230, 320, WHITE))
  return {width: 690, height: 390, content}
}
