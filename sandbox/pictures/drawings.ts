/*
 * Builds the shop's pictures as SVG markup together with a size. Colours follow from a number,
 * either a seed passed in or the sum of a slogan's characters, which paletteOf turns into a pair,
 * so equal input gives an equal picture. Products go through productOnShadow, which looks up the
 * form and puts a shadow beneath it, while banner and poster differ just in the layout they hand
 * to scene. Nothing is kept between calls, and iconPath reads its file from disk anew each time.
 */
import {readFileSync} from 'node:fs'
import {forms, palettes, type Form, type Palette} from './forms'

export interface Drawing {
  width: number
  height: number
  content: string
}

/** A product on its own. The form comes from its category, the colours from the seed. */
export function productPicture(form: Form, seed: number): Drawing {
  const {tint} = paletteOf(seed)
  const content =
    `<rect width="400" height="400" fill="${tint}"/>` +
    `<circle cx="200" cy="200" r="172" fill="#FFFFFF" fill-opacity=".45"/>` +
    productOnShadow(form, seed)
  return {width: 400, height: 400, content}
}

export const shopLogo = (seed: number) =>
  badge('storefront', '#FFFFFF', `<rect width="200" height="200" fill="${paletteOf(seed).strong}"/>`)

export const avatar = (seed: number) =>
  badge('user', paletteOf(seed).strong, `<circle cx="100" cy="100" r="100" fill="${paletteOf(seed).tint}"/>`)

const cardColours = [
  ['#8FA3B5', '#6C8196'],
  ['#4CC3B6', '#2A9C91'],
  ['#E3B860', '#BE8B33'],
  ['#8C86DC', '#5E57B4'],
  ['#4A4F5C', '#23262E'],
]

/** Levels count from 1. */
export function memberCard(level: number): Drawing {
  // Level 1 reads index 0 and level 5 index 4. Level 0 or 6 finds no entry and falls back to the
  // first pair, so the card still has colours.
  const [from, to] = cardColours[level - 1] ?? cardColours[0]
  const content =
    `<linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    `<rect width="690" height="390" fill="url(#g)"/><g fill="#FFFFFF">` +
    `<circle cx="90" cy="400" r="170" fill-opacity=".08"/><circle cx="420" cy="-30" r="150" fill-opacity=".08"/>` +
    `<path transform="translate(440 70) scale(1.25)" d="${iconPath('crown')}" fill-opacity=".18"/></g>`
  return {width: 690, height: 390, content}
}

export const banner = (slogan: string): Drawing => {
  const size = {width: 750, height: 320}
  return {...size, content: scene(slogan, {...size, x: 48, y: 150, font: 46, shelf: 'translate(368 18) scale(.62)'})}
}

export const poster = (slogan: string): Drawing => {
  const size = {width: 750, height: 1624} // as tall as today's phones; older ones cut it off above and below
  return {...size, content: scene(slogan, {...size, x: 80, y: 440, font: 72, shelf: 'translate(36 660) scale(1.15)'})}
}

interface Layout {
  width: number
  height: number
  /** Where the slogan begins, and how large its first line is. */
  x: number
  y: number
  font: number
  /** Where the products stand. */
  shelf: string
}

/** Three products and a slogan: a large line and, after the first blank, a small one. */
function scene(slogan: string, {width, height, x, y, font, shelf}: Layout) {
  // 'AB' gives 65 + 66 = 131. The form in front is then 131 % 6 = 5, the monitor, with jar and
  // bottle behind it.
  const seed = [...slogan].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0)
  const {strong, tint} = paletteOf(seed)
  const shown: Form[] = ['jar', 'bottle', 'box', 'tube', 'dropper', 'monitor']
  const product = (place: number) => productOnShadow(shown[(seed + place) % shown.length], seed + place)
  // Both signs are dropped because they would start a tag or an entity inside the text element. A
  // slogan without a blank leaves rest empty, and the small line then has no text.
  const [title, ...rest] = slogan.replace(/[<&]/g, '').split(' ')
  return (
    `<rect width="${width}" height="${height}" fill="${tint}"/>` +
    `<circle cx="${width * 0.78}" cy="${height * 0.62}" r="${width * 0.36}" fill="${strong}" fill-opacity=".28"/>` +
    `<g transform="${shelf}"><g transform="translate(-40 40) scale(.8)">${product(1)}</g>` +
    `<g transform="translate(280 40) scale(.8)">${product(2)}</g><g transform="translate(90 20)">${product(0)}</g></g>` +
    `<g font-family="PingFang SC, Noto Sans CJK SC, sans-serif" fill="#2B3A42">` +
    `<text x="${x}" y="${y}" font-size="${font}" font-weight="700">${title}</text>` +
    `<text x="${x}" y="${y + font * 1.1}" font-size="${font * 0.56}" fill-opacity=".75">${rest.join(' ')}</text></g>`
  )
}

// The hundreds count too, or the first products of all categories would share their colours.
const paletteOf = (seed: number): Palette => palettes[(seed + Math.floor(seed / 100)) % palettes.length]

const productOnShadow = (form: Form, seed: number) =>
  `<g transform="translate(-30 -34) scale(1.15)">` +
  `<ellipse cx="200" cy="313" rx="112" ry="13" fill="${paletteOf(seed).strong}" fill-opacity=".2"/>` +
  `${forms[form](paletteOf(seed))}</g>`

/**
 * The icon's 256 grid shrinks to about 116, which leaves 42 on either side of the square. The
 * ground has to come first or it would cover the icon.
 */
const badge = (icon: string, colour: string, ground: string): Drawing => ({
  width: 200,
  height: 200,
  content: `${ground}<path transform="translate(42 42) scale(.453)" d="${iconPath(icon)}" fill="${colour}"/>`,
})

/**
 * Takes the outline of the first path in the installed icon's file. The blank before d keeps an
 * attribute such as id from matching. A name without a file throws, and so does a file without a
 * path.
 */
const iconPath = (name: string) =>
  readFileSync(require.resolve(`@phosphor-icons/core/fill/${name}-fill.svg`), 'utf8').match(/ d="([^"]+)"/)![1]
