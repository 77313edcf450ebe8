import {paletteOf, WHITE} from './colours'
import {circle, faint, icon, rect, type Drawing} from './shapes'

export const shopLogo = (seed: number) => badge(rect(0, 0, 200, 200, paletteOf(seed).strong), 'storefront', WHITE)

export const avatar = (seed: number) =>
  badge(circle(100, 100, 100, paletteOf(seed).tint), 'user', paletteOf(seed).strong)

const badge = (ground: string, name: string, colour: string): Drawing => ({
  width: 200,
  height: 200,
  content: ground + icon(name, 100, 100, 116, colour),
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
  const [from, to] = cardColours[level - 1] ?? cardColours[0]
  const content =
    `<linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    rect(0, 0, 690, 390, 'url(#g)') +
    faint(0.08, circle(90, 400, 170, WHITE), circle(420, -30, 150, WHITE)) +
    faint(0.18, icon('crown', 600, 230, 320, WHITE))
  return {width: 690, height: 390, content}
}
