/*
 * Draws advertising pictures from a hue, a few words and some products. `sheet` gives each tile a
 * `Scene`, which joins the tile with its palette and the space it may use, and picks one of two
 * layouts by the tile's proportions. Both layouts, and `popUp` too, place the products with
 * `shelf`. The results are `Drawing`s whose gradients and clip paths are found by id, so ids must
 * differ within one picture.
 */
import {INK, paletteOfHue, WHITE, type Hue, type Palette} from './colours'
import {devices} from './forms/devices'
import {printLine} from './print'
import {cutOut, type PicturedProduct} from './product'
import {at, circle, cross, element, faint, icon, oval, rect, type Drawing} from './shapes'

export interface Tile {
  hue: Hue
  title: string
  subtitle: string
  action?: string
  /** The first product stands in front. */
  goods: PicturedProduct[]
  /** White text on a strong colour, instead of dark text on a pale one. */
  isStrong?: boolean
}

/** Tiles side by side. The sizes are for a screen that is 375 wide. */
export interface Sheet {
  /**
   * The whole picture's size, with gaps and foot included. The tiles share the width equally.
   */
  width: number
  height: number
  tiles: Tile[]
  /**
   * The transparent space around each tile, which also gets round corners. A mosaic has no space between its pictures.
   */
  gap?: number
  /** This height stays free at the lower edge, for the dots of a carousel. */
  foot?: number
}

interface Scene extends Tile, Palette {
  width: number
  height: number
}

const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

/**
 * Draws a product. `x` and `y` are the middle of its foot. Devices are drawn without the sign that they have in their
 * own pictures.
 */
export function product(goods: PicturedProduct | undefined, x: number, y: number, size: number) {
  // `shelf` passes `undefined` for places that have no product.
  if (!goods) return ''
  // `foot` is the share of the size that lies above the point (`x`, `y`). At size 200, a device
  // starts 146 above it, other products 170.
  const [shown, foot] = goods.form in devices ? [{...goods, name: ''}, 0.73] : [goods, 0.85]
  return at(x - size / 2, y - size * foot, [cutOut(shown)], {scale: size / 400})
}

function shelf({goods: [first, second, third]}: Scene, x: number, y: number, size: number) {
  const spread = size * 0.42
  // Two products are centred as a pair: at size 100, `spread` is 42, and they stand at x - 21 and
  // x + 21. A single product or the first of three stays at `x`.
  const front = third || !second ? x : x - spread / 2
  // The first product is painted last, so that it overlaps the smaller ones behind it.
  return [
    product(third, front - spread, y - size * 0.04, size * 0.76),
    product(second, front + spread, y - size * 0.04, size * 0.76),
    product(first, front, y, size),
  ]
}

function words(
  {title, subtitle, action, isStrong, strong, deep}: Scene,
  x: number,
  y: number,
  width: number,
  font: number,
) {
  const small = Math.max(font * 0.5, 11)
  // The button's upper edge, below the title, the subtitle and a space. With font 20, `small` is
  // 11, and the button starts at y + 27 + 16.5 + 9 = y + 52.5.
  const top = y + font * 1.35 + small * 1.5 + font * 0.45
  // The width allows one `small` per character and 1.8 for the ends: four characters at 11 give
  // 63.8.
  const button = [x, top, small * ((action?.length ?? 0) + 1.8), small * 1.9] as const
  return [
    printLine(title, [x, y, width, font * 1.3], {fill: isStrong ? WHITE : deep, font, align: 'start'}),
    element(
      'g',
      {'font-weight': 400, opacity: isStrong ? 0.92 : 0.78},
      printLine(subtitle, [x, y + font * 1.35, width, small * 1.5], {
        fill: isStrong ? WHITE : INK,
        font: small,
        align: 'start',
      }),
    ),
    action ? rect(...button, isStrong ? WHITE : strong, small * 0.95) : '',
    printLine(action ?? '', [...button], {fill: isStrong ? deep : WHITE, font: small * 0.92}),
  ]
}

function textBesideProducts(scene: Scene) {
  const {width, height, action, goods, isStrong, strong} = scene
  const size = Math.min(height * 1.02, width * (goods.length > 1 ? 0.33 : 0.46))
  // About half the width of the group, which grows with the number of products: 0.42, 0.57 or 0.72
  // of `size`. The text ends where this reach begins.
  const reach = size * (0.42 + 0.15 * (goods.length - 1))
  const x = width - reach - height * 0.06
  const font = Math.min(Math.max(height * 0.18, 15), 28)
  const left = Math.min(height * 0.14, 22)
  const light = isStrong ? WHITE : strong
  // The words are centred vertically by an estimated height of 3.5 lines with a button and 2.4
  // without. A tile of 351 by 120 with one product and a button has font 21.6, and its text gets
  // about 224 of the width.
  return [
    faint(0.14, circle(x, height * 0.62, reach * 1.12, light), circle(x, height * 0.62, reach * 0.8, WHITE)),
    height > 100 ? faint(0.2, cross(width - 22, 22, 14, light), cross(x - reach * 0.8, 26, 9, light)) : '',
    ...shelf(scene, x, height / 2 + size * 0.36, size),
    ...words(scene, left, (height - font * (action ? 3.5 : 2.4)) / 2, x - reach - left, font),
  ]
}

function textAboveProducts(scene: Scene) {
  const {width, height, isStrong, strong} = scene
  const size = Math.min(width * 0.76, height * 0.72)
  return [
    faint(0.16, oval(width * 0.56, height, width * 0.66, size * 0.72, isStrong ? WHITE : strong)),
    ...shelf(scene, width * 0.52, height - size * 0.12, size),
    ...words(scene, 12, 10, width - 24, Math.min(width * 0.13, 18)),
  ]
}

export function sheet({width, height, tiles, gap = 0, foot = 0}: Sheet): Drawing {
  // Two tiles with a gap of 8 in a width of 351 are 167.5 wide each and start at 4 and 179.5,
  // which leaves 4 free at both ends.
  const size = {width: width / tiles.length - gap, height: height - gap}
  const drawn = tiles.map((tile, index) => {
    // Only the contents keep clear of `foot`. The frame below still fills the full height with
    // colour.
    const scene = {...tile, ...paletteOfHue(tile.hue), width: size.width, height: size.height - foot}
    const {strong, deep, tint} = scene
    const frame = (fill: string) => rect(0, 0, size.width, size.height, fill, gap && 8)
    const parts = (size.width > size.height * 1.4 ? textBesideProducts : textAboveProducts)(scene)
    // The index in the ids keeps one tile from using the gradient or outline of another.
    return at(gap / 2 + index * (size.width + gap), gap / 2, [
      tile.isStrong ? gradient(`g${index}`, deep, strong) : gradient(`g${index}`, tint, WHITE),
      `<clipPath id="c${index}">${frame(WHITE)}</clipPath>`,
      frame(tile.isStrong ? strong : tint),
      faint(tile.isStrong ? 0.7 : 0.4, frame(`url(#g${index})`)),
      element('g', {'clip-path': `url(#c${index})`}, parts.join('')),
    ])
  })
  return {width, height, content: drawn.join('')}
}

/** The text is above, the products stand on a stage, and the button below them stands for the whole picture. */
export function popUp(tile: Tile): Drawing {
  const scene = {...tile, ...paletteOfHue(tile.hue), width: 300, height: 360}
  const {title, subtitle, action = '', width, height, strong, deep, tint} = scene
  // The tinted oval begins at 222 and the white one at 272, so the products, whose feet are at
  // 262, stand on the tinted band between them.
  const parts = [
    rect(0, 0, width, height, 'url(#g)'),
    faint(0.1, circle(272, 16, 92, WHITE), circle(8, 196, 56, WHITE)),
    faint(0.35, cross(34, 36, 14, WHITE), cross(268, 150, 12, WHITE), cross(48, 146, 8, WHITE)),
    printLine(title, [24, 32, 252, 46], {fill: WHITE, font: 36}),
    element('g', {'font-weight': 400}, printLine(subtitle, [24, 82, 252, 24], {fill: WHITE, font: 16})),
    oval(150, 350, 250, 128, tint),
    oval(150, 380, 270, 108, WHITE),
    ...shelf(scene, 150, 262, 176),
    rect(55, 294, 190, 44, strong, 22),
    printLine(action, [55, 294, 190, 44], {fill: WHITE, font: 18}),
  ]
  // The ovals are wider than the picture, and this outline cuts them off along the round corners.
  const outline = `<clipPath id="c">${rect(0, 0, width, height, WHITE, 20)}</clipPath>`
  const card = element('g', {'clip-path': 'url(#c)'}, parts.join(''))
  return {width, height, content: gradient('g', deep, strong) + outline + card}
}

/**
 * `mark` has to name an existing Phosphor icon, otherwise reading its file throws.
 */
export function entrance(mark: string, hue: Hue): Drawing {
  const {strong} = paletteOfHue(hue)
  const parts = [circle(48, 48, 46, strong), faint(0.12, circle(44, 42, 38, WHITE)), icon(mark, 48, 48, 50, WHITE)]
  return {width: 96, height: 96, content: parts.join('')}
}
