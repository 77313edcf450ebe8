/*
 * Draws the covers of articles and live streams, the storefronts and the QR codes as SVG text.
 * Small helpers draw a capsule, a sprig, a pharmacist or a shelf around an origin or at a given
 * place, and the exported functions arrange them on a canvas of fixed size; only the QR code's
 * size depends on its content. Parts are painted in list order, so backgrounds come first and
 * whatever must stay in front comes last. Seeds and hues alone vary the look, so equal input gives
 * an equal picture.
 */
import qrcode from 'qrcode-generator'
import {INK, paletteOf, paletteOfHue, SHADE, STEEL, WHITE, type Hue, type Palette} from './colours'
import {printLine} from './print'
import type {PicturedProduct} from './product'
import {at, circle, cross, element, faint, icon, line, oval, path, rect, times, type Drawing} from './shapes'
import {product} from './tiles'

const SKIN = '#F8D5BD'
const SKIN_IN_SHADE = '#EDBC9F'
const HAIR = '#3A2E2C'

/**
 * The origin is the middle of the capsule, so that it turns in place. Only the half to the right
 * of it is coloured.
 */
const capsule = (colour: string) => [rect(-26, -11, 52, 22, WHITE, 11), path('M0-11h15a11 11 0 0 1 0 22H0z', colour)]

/**
 * Both leaves start at the origin, which is the foot of the sprig, and grow upwards from there.
 */
const sprig = (colour: string) => [
  path('M0 0C-22-22-22-58 0-84C22-58 22-22 0 0z', colour),
  path('M0 0C6-28 28-48 58-52C54-22 32-2 0 0z', colour),
]

/** Lists cut the cover to a square or to a strip, so the subject is in the middle. */
export function articleCover(mark: string, hue: Hue): Drawing {
  const {strong, tint, deep} = paletteOfHue(hue)
  const parts = [
    rect(0, 0, 400, 312, tint),
    faint(0.18, path('M0 236C110 190 250 290 400 214V312H0z', strong), circle(372, 24, 76, strong)),
    faint(0.5, at(92, 256, sprig(strong), {turn: -48}), at(306, 262, sprig(strong), {turn: 14, scale: 0.8})),
    faint(0.12, oval(200, 268, 84, 9, deep)),
    circle(200, 150, 108, WHITE),
    icon(mark, 200, 150, 140, strong),
    at(338, 84, capsule(strong), {turn: -38}),
    faint(0.55, cross(78, 66, 26, strong), circle(50, 116, 6, strong), circle(350, 150, 5, strong)),
  ]
  return {width: 400, height: 312, content: parts.join('')}
}

/** The origin is the middle of the face. */
function pharmacist(seed: number, {strong, deep}: Palette) {
  // Hair and glasses depend on different remainders, so the looks repeat after six seeds: 0 has a
  // bun and glasses, 1 only the bun, 2 only glasses, and 5 neither.
  const hasBun = seed % 3 !== 2
  const hasGlasses = seed % 2 === 0
  const glass = (x: number) => element('circle', {cx: x, cy: 2, r: 11, fill: 'none', stroke: INK, 'stroke-width': 2})
  // The order builds the figure from back to front. The first hair shape lies behind the face, and
  // the fringe is drawn after the face to cover the forehead.
  return [
    hasBun ? circle(0, -52, 19, HAIR) + oval(0, -4, 42, 45, HAIR) : oval(0, -16, 39, 36, HAIR),
    path('M-78 190V104q0-38 38-47l26-8h28l26 8q38 9 38 47v86z', WHITE),
    path('M-22 51h44L0 122z', strong),
    path('M-12 28h24v23q-12 16-24 0z', SKIN_IN_SHADE),
    path('M-20 49l-16 22 13 7-7 10L0 126zM20 49l16 22-13 7 7 10L0 126z', SHADE),
    line('M0 126v64M-54 112v78M54 112v78', SHADE, 3),
    rect(24, 108, 26, 16, deep, 3) + cross(37, 116, 10, WHITE),
    circle(-35, 6, 7, SKIN_IN_SHADE) + circle(35, 6, 7, SKIN_IN_SHADE),
    oval(0, 0, 34, 39, SKIN),
    path(
      hasBun
        ? 'M-36 2q-4-44 36-44t36 44q-6-18-24-29q-16 20-48 29z'
        : 'M-36-2q-6-46 36-46t36 46q-6-10-8-22q-30 6-54-2q-2 14-10 24z',
      HAIR,
    ),
    oval(-13, 3, 3, 4, INK) + oval(13, 3, 3, 4, INK),
    faint(0.35, oval(-22, 16, 6, 4, '#F08A7A'), oval(22, 16, 6, 4, '#F08A7A')),
    path('M-9 19h18q-2 9-9 9t-9-9z', '#C8554F'),
    hasGlasses ? glass(-14) + glass(14) + line('M-3 1h6', INK, 2) : '',
  ]
}

/**
 * `y` is the top of the board, on which eight boxes stand. The last one ends at 8 + 7 * 27 + 20 =
 * 217, just within the board's 220.
 */
const shelf = (x: number, y: number, seed: number) =>
  rect(x, y, 220, 5, WHITE) +
  times(8, (place) => {
    // Gives 26, 33 or 40. With seed 0, the boxes 0, 1 and 2 are 26, 40 and 33 high. Different
    // seeds keep the shelves of one picture from looking the same.
    const height = 26 + ((place * 5 + seed) % 3) * 7
    return rect(x + 8 + place * 27, y - height, 20, height, WHITE, (place + seed) % 3 ? 2 : 7)
  })

export interface LiveCover {
  /** A large line of text and, after the blank, a small one. */
  slogan: string
  hue: Hue
  /** Decides the host's face. */
  host: number
  /**
   * The wide cover shows the first three and the poster the first two, so a list shared by both
   * needs at least three.
   */
  goods: PicturedProduct[]
}

/**
 * Wide cards show the whole cover, upright ones only the middle half, and low ones lose a tenth above and below. Badges
 * cover the two left corners.
 */
export function liveCover({slogan, hue, host, goods: [first, second, third]}: LiveCover): Drawing {
  const palette = paletteOfHue(hue)
  const {strong, tint, deep} = palette
  // Only the first two words count; anything after a second blank is dropped. Without a blank the
  // subtitle is empty.
  const [title, subtitle = ''] = slogan.split(' ')
  // The text runs from x = 134 to 346, within the middle half from 120 to 360 that upright cards
  // keep. The dark band is painted over the pharmacist and hides the lower body, and the first
  // product comes last so that it stands in front of the others.
  const parts = [
    `<linearGradient id="g"><stop stop-color="${deep}"/><stop offset="1" stop-color="${strong}"/></linearGradient>`,
    rect(0, 0, 480, 360, 'url(#g)'),
    faint(0.16, shelf(-56, 84, 0), shelf(-56, 152, 1), shelf(316, 84, 2), shelf(316, 152, 3)),
    faint(0.14, circle(240, 136, 122, WHITE)),
    at(240, 112, pharmacist(host, palette), {scale: 0.96}),
    faint(0.92, rect(0, 170, 480, 86, deep)),
    printLine(title, [134, 175, 212, 48], {fill: WHITE, font: 42}),
    printLine(subtitle, [134, 221, 212, 28], {fill: tint, font: 23}),
    rect(0, 256, 480, 104, tint),
    faint(0.2, rect(0, 332, 480, 28, strong)),
    product(third, 312, 332, 100),
    product(second, 168, 332, 100),
    product(first, 240, 340, 112),
  ]
  return {width: 480, height: 360, content: parts.join('')}
}

/** The card that floats over Home covers the upper right corner with its cross, and the lower edge with its badge. */
export function livePoster({slogan, hue, host, goods: [first, second]}: LiveCover): Drawing {
  const palette = paletteOfHue(hue)
  const {strong, tint, deep} = palette
  const [title, subtitle = ''] = slogan.split(' ')
  // `x2="0" y2="1"` makes the gradient run downwards; without them it would run from left to
  // right, as on the wide cover.
  const parts = [
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${deep}"/><stop offset="1" stop-color="${strong}"/></linearGradient>`,
    rect(0, 0, 208, 368, 'url(#g)'),
    faint(0.16, shelf(-6, 186, 0), shelf(-6, 244, 1), cross(28, 28, 18, WHITE)),
    printLine(title, [14, 50, 180, 44], {fill: WHITE, font: 34}),
    printLine(subtitle, [14, 94, 180, 30], {fill: tint, font: 22}),
    at(132, 188, pharmacist(host, palette), {scale: 0.72}),
    rect(0, 296, 208, 72, tint),
    product(second, 90, 308, 84),
    product(first, 46, 312, 108),
  ]
  return {width: 208, height: 368, content: parts.join('')}
}

/**
 * The building keeps the colours of the first palette for every seed. The seed changes only the
 * background and the goods in the windows.
 */
export function storefront(seed: number): Drawing {
  const {strong, deep, tint} = paletteOf(0)
  // Six boxes stand in two rows of three. The upper ones end at 110 + 14 = 124 and the lower ones
  // at 148, each just above its white line. Adding `x` to the seed makes the two windows differ:
  // with seed 0 they begin with the palettes 28 % 8 = 4 and 130 % 8 = 2.
  const pane = (x: number) =>
    rect(x, 100, 42, 56, tint, 2) +
    times(6, (place) =>
      rect(x + 5 + (place % 3) * 12, place < 3 ? 110 : 134, 8, 14, paletteOf(seed + x + place).strong, 1),
    ) +
    line(`M${x + 2} 125h38M${x + 2} 149h38`, WHITE, 2)
  const parts = [
    rect(0, 0, 200, 200, paletteOf([0, 1, 6, 5][seed % 4]).tint),
    rect(0, 172, 200, 28, SHADE),
    rect(20, 44, 160, 130, WHITE),
    rect(14, 34, 172, 42, strong, 5),
    circle(38, 55, 13, WHITE) + cross(38, 55, 16, strong),
    printLine('松果湾药房', [56, 34, 122, 42], {fill: WHITE, font: 24}),
    times(8, (place) => path(`M${20 + place * 20} 76h20v7a10 9 0 0 1-20 0z`, place % 2 ? tint : deep)),
    pane(28) + pane(130),
    rect(77, 100, 46, 74, STEEL, 2) + rect(80, 103, 19, 71, tint) + rect(101, 103, 19, 71, tint),
    line('M95 132v14M105 132v14', deep, 2),
    rect(68, 172, 64, 6, STEEL, 2),
  ]
  return {width: 200, height: 200, content: parts.join('')}
}

export function qrCode(text: string): Drawing {
  // Type 0 lets the library choose the smallest code that holds the text, so the number of modules
  // is known only after `make`.
  const code = qrcode(0, 'M')
  code.addData(text)
  code.make()
  const count = code.getModuleCount()
  // Walks the grid row by row and adds a unit square for each dark module. In a code of 21
  // modules, dot 25 is row 1, column 4.
  const dots = times(count ** 2, (dot) => {
    const [row, column] = [Math.floor(dot / count), dot % count]
    return code.isDark(row, column) ? `M${column} ${row}h1v1h-1z` : ''
  })
  // Leaves four empty modules on each side, the margin that scanners need, at 8 units per module.
  // For 21 modules the size is (21 + 8) * 8 = 232, and the offset of 32 below is the margin of 4 *
  // 8.
  const size = (count + 8) * 8
  return {width: size, height: size, content: rect(0, 0, size, size, WHITE) + at(32, 32, [path(dots, INK)], {scale: 8})}
}
