/*
 * Draws advertising banners and the tall poster from nothing but a slogan. The words of the slogan
 * choose the goods, and the sum of its letters chooses the palette and, for banners, the layout,
 * so the same slogan gives the same picture each time. `sceneOf` gathers all this into a scene,
 * and a layout turns the scene into SVG parts, painted from back to front.
 */
import {GOLD, INK, paletteOf, WHITE, type Palette} from './colours'
import type {Form} from './forms'
import {printLine} from './print'
import {cutOut} from './product'
import {at, circle, cross, faint, path, rect, type Drawing} from './shapes'

/**
 * Needs three entries, since the layouts ask for the products 0 to 2 by index.
 */
type Goods = [form: Form, name: string, size: string][]

/**
 * A banner shows the goods of the first shelf whose words appear in the slogan. The first product stands in front. Only
 * slim products have room beside each other.
 */
const shelves: [words: RegExp, goods: Goods][] = [
  [
    /感冒|换季|常备|药箱/,
    [
      ['bottle', '维生素C', '100片'],
      ['spray', '海盐水喷雾', '60ml'],
      ['flask', '止咳糖浆', '150ml'],
    ],
  ],
  [
    /滋补|养生|草本|长辈/,
    [
      ['pouch', '头茬枸杞', '250g'],
      ['tin', '西洋参', '100g'],
      ['jar', '蜂蜜', '480g'],
    ],
  ],
  [
    /口腔|牙/,
    [
      ['flask', '漱口水', '250ml'],
      ['spray', '口腔喷雾', '20ml'],
      ['floss', '牙线棒', '50支'],
    ],
  ],
  [
    /母婴|宝宝|护肤|护理/,
    [
      ['pump', '婴儿润肤乳', '200ml'],
      ['spray', '驱蚊液', '50ml'],
      ['pot', '修护霜', '50g'],
    ],
  ],
  [
    /维生素|营养|活力/,
    [
      ['bottle', '维生素C', '100片'],
      ['bottle', '鱼油软胶囊', '120粒'],
      ['tin', '蛋白粉', '450g'],
    ],
  ],
]
/**
 * Stands in for slogans in which no shelf finds its words.
 */
const MIXED: Goods = [
  ['bottle', '复合维生素', '60片'],
  ['flask', '漱口水', '250ml'],
  ['tin', '蛋白粉', '450g'],
]

interface Scene extends Palette {
  title: string
  subtitle: string
  /** `x` and `y` are the middle of the product's foot. */
  product: (index: number, x: number, y: number, scale: number) => string
}

/**
 * The title runs to the first blank and the rest is the subtitle, which is empty if there is no
 * blank.
 */
function sceneOf(slogan: string, seed: number): Scene {
  const [title, ...rest] = slogan.split(' ')
  // The order of the shelves matters: a slogan with both 换季 and 维生素 gets the first shelf, not the
  // last.
  const goods = shelves.find(([words]) => words.test(slogan))?.[1] ?? MIXED
  const product: Scene['product'] = (index, x, y, scale) => {
    const [form, name, size] = goods[index]
    // The foot of a product lies at (200, 340) in its own drawing, so that point is scaled and
    // moved to `x`, `y`. For (116, 286) at 0.64 the drawing starts at (-12, 68.4). Adding the
    // index gives the products of one picture different ids.
    return at(x - 200 * scale, y - 340 * scale, [cutOut({form, name, size, id: (seed % 96) + index})], {scale})
  }
  return {...paletteOf(seed), title, subtitle: rest.join(' '), product}
}

/**
 * Sums code points: "AB" gives 65 + 66 = 131, which means layout 131 % 3 = 2 and palette 131 % 8 =
 * 3. Slogans with the same letters in another order look alike.
 */
const seedOf = (slogan: string) => [...slogan].reduce((sum, letter) => sum + letter.codePointAt(0)!, 0)

/** `x` and `y` are the foot of the middle product. */
const group = (product: Scene['product'], x: number, y: number, scale: number) => [
  product(1, x - 126 * scale, y - 14 * scale, 0.52 * scale),
  product(2, x + 126 * scale, y - 14 * scale, 0.52 * scale),
  product(0, x, y, 0.64 * scale),
]

const light = ({title, subtitle, product, strong, tint, deep}: Scene) => [
  rect(0, 0, 750, 320, tint),
  faint(0.28, circle(580, 200, 240, strong)),
  ...group(product, 544, 270, 0.94),
  printLine(title, [44, 94, 290, 64], {fill: deep, font: 54, align: 'start'}),
  printLine(subtitle, [44, 166, 290, 36], {fill: INK, font: 26, align: 'start'}),
  rect(44, 220, 56, 8, strong, 4),
]

/**
 * The tinted panel's edge runs from x = 380 at the top to 420 at the bottom, and the strip along
 * its foot starts on that edge at 411. The text begins at 444, clear of both.
 */
const dark = ({title, subtitle, product, strong, tint, deep}: Scene) => [
  rect(0, 0, 750, 320, deep),
  path('M0 0h380l40 320H0z', tint),
  faint(0.3, path('M0 246h411l9 74H0z', strong), cross(690, 56, 56, strong), cross(640, 280, 32, strong)),
  ...group(product, 206, 280, 0.92),
  printLine(title, [444, 96, 276, 64], {fill: WHITE, font: 54, align: 'start'}),
  printLine(subtitle, [444, 170, 276, 36], {fill: GOLD, font: 26, align: 'start'}),
]

/**
 * Shows only the products 0 and 2, one on each side. Without a subtitle the title moves down from
 * 88 to 120 and the white pill is left out, as the empty string adds nothing to the joined parts.
 */
const centred = ({title, subtitle, product, strong, tint, deep}: Scene) => [
  rect(0, 0, 750, 320, strong),
  circle(70, 230, 160, tint),
  circle(680, 230, 160, tint),
  faint(0.3, cross(250, 48, 30, WHITE), cross(490, 276, 24, WHITE), circle(520, 44, 10, WHITE)),
  product(0, 116, 286, 0.64),
  product(2, 638, 286, 0.64),
  printLine(title, [236, subtitle ? 88 : 120, 278, 70], {fill: WHITE, font: 58}),
  subtitle && rect(244, 176, 262, 48, WHITE, 24),
  printLine(subtitle, [260, 176, 230, 48], {fill: deep, font: 26}),
]

/**
 * The seed picks by position, so adding or reordering layouts changes the look of existing
 * banners.
 */
const layouts = [light, dark, centred]

export function banner(slogan: string): Drawing {
  const seed = seedOf(slogan)
  return {width: 750, height: 320, content: layouts[seed % layouts.length](sceneOf(slogan, seed)).join('')}
}

/** The poster fits the tallest phones. Others cut it off above and below. */
export function poster(slogan: string): Drawing {
  const {title, subtitle, product, strong, tint, deep} = sceneOf(slogan, seedOf(slogan))
  const parts = [
    rect(0, 0, 750, 1624, tint),
    faint(0.28, circle(460, 930, 340, strong)),
    ...group(product, 368, 1100, 1.8),
    printLine(title, [80, 360, 590, 100], {fill: deep, font: 88, align: 'start'}),
    printLine(subtitle, [80, 476, 590, 56], {fill: INK, font: 42, align: 'start'}),
  ]
  return {width: 750, height: 1624, content: parts.join('')}
}
