/*
 * Checks that the theme's colours can be read on each other. Each row names a least contrast, the
 * colours that print and the grounds they may lie on. The values come from ThemeManager, then
 * lightOf and contrastOf turn two of them into a ratio.
 */
import {ThemeManager} from '@/kit/theme'
import type {KitVariable} from '@/kit/theme'
import {themes} from './themes'

type Token = keyof typeof themes | KitVariable

// Must run before the tests, which read their colours through ThemeManager.
ThemeManager.inject(themes)

/**
 * The relative luminance of WCAG, from 0 for black to 1 for white. It reads only `#rgb` and
 * `#rrggbb`, not `rgba(…)`.
 */
function lightOf(colour: string) {
  // Doubles the digits of a short colour: #222 becomes #222222.
  const digits = colour.length === 4 ? colour.replace(/\w/g, '$&$&') : colour
  const [red = 0, green = 0, blue = 0] = digits.match(/\w\w/g)!.map((pair) => {
    const value = parseInt(pair, 16) / 255
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

/** From 1 for equal colours to 21 for black on white. */
function contrastOf(one: string, other: string) {
  // Sorting makes the order of the arguments irrelevant.
  const [darker = 0, lighter = 0] = [lightOf(one), lightOf(other)].sort((a, b) => a - b)
  // White on black gives 1.05 / 0.05 = 21. The 0.05 also keeps black from dividing by zero.
  return (lighter + 0.05) / (darker + 0.05)
}

const PAPER: Token[] = ['$white', '$colorBackground']
const WHITE: Token[] = ['$white']

test.each<[what: string, least: number, prints: Token[], grounds: Token[]]>([
  ['ordinary text', 4.5, ['$colorText', '$colorTextSecondary'], [...PAPER, '$tagInvalidBg', '$tagRedBg']],
  ['teal text', 4.5, ['$primaryDeep', '$color_link'], [...PAPER, '$primaryTint']],
  ['red text', 4.5, ['$colorTextRed'], [...PAPER, '$tagRedBg']],
  ['amber text', 4.5, ['$colorTextAmber'], [...PAPER, '$tagYellowBg', '$badgeYellowBackground']],
  ['green text', 4.5, ['$colorTextGreen'], PAPER],
  ['white text on a banner', 4.5, WHITE, ['$linearStart', '$linearEnd']],
  ['white text on a tag', 4.5, WHITE, ['$primaryDeep', '$tagStraightDownBg', '$tagPresell', '$groupPurchasing']],
  ['bold white text on a button', 3, WHITE, ['$primaryFill', '$color_primary', '$color_primary_dark']],
  [
    'a placeholder, an icon and a star',
    3,
    ['$colorTextPlaceholder', '$colorIconAssist', '$primaryFill', '$yellow'],
    WHITE,
  ],
  [
    'the error message of a form field',
    4.5,
    ['$inline_text_error_message_color'],
    ['$inline_text_error_message_background_color'],
  ],
  ['a disabled button', 3, ['$button_primary_disabled_text_color'], ['$button_primary_disabled_fill']],
  ['a plain disabled button', 3, ['$button_default_disabled_text_color'], ['$button_default_disabled_fill']],
])('%s can be read', (_, least, prints, grounds) => {
  // Every print meets every ground: ordinary text has 2 × 4 = 8 pairs.
  const pairs = prints.flatMap((print) => grounds.map((ground) => ({print, ground})))
  const valueOf = (name: Token) => ThemeManager.get(name) as string
  // Comparing the failing pairs with an empty list makes the test's message name them.
  expect(pairs.filter(({print, ground}) => contrastOf(valueOf(print), valueOf(ground)) < least)).toEqual([])
})
