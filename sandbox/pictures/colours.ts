/** Every picture of the shop is drawn in the colours of one palette. */
export interface Palette {
  strong: string
  tint: string
  deep: string
}

/**
 * `HUES` refers to these by position, so a new palette belongs at the end. Even there it changes
 * which colours a seed gets.
 */
const palettes: Palette[] = [
  {strong: '#22A99C', tint: '#D8F3F0', deep: '#11665F'},
  {strong: '#4C8DE0', tint: '#DDEBFB', deep: '#214E8F'},
  {strong: '#EE7F3B', tint: '#FDE9DC', deep: '#B0480F'},
  {strong: '#DF5C71', tint: '#FBE1E5', deep: '#962A40'},
  {strong: '#7E78D2', tint: '#E7E5F8', deep: '#443D92'},
  {strong: '#55A751', tint: '#E0F2DF', deep: '#2B652D'},
  {strong: '#DB9C0C', tint: '#FBF1D3', deep: '#946000'},
  {strong: '#349CBF', tint: '#DAF0F6', deep: '#175A73'},
]

/**
 * Seeds wrap around: 9 gives the second palette. They must be whole and not negative, or the
 * result is undefined.
 */
export const paletteOf = (seed: number) => palettes[seed % palettes.length]

const HUES = {teal: 0, blue: 1, orange: 2, rose: 3, violet: 4, green: 5, gold: 6}

export type Hue = keyof typeof HUES

/**
 * `hasOwn` refuses inherited names such as "toString", which `in` would accept.
 */
export const isHue = (name: string): name is Hue => Object.hasOwn(HUES, name)

export const paletteOfHue = (hue: Hue) => palettes[HUES[hue]]

export const WHITE = '#FFF'
/** The shaded side of a white object. */
export const SHADE = '#E3E9ED'
export const STEEL = '#B9C5CE'
export const INK = '#2B3A42'
export const GOLD = '#F0CF85'
export const AMBER = '#94531F'
export const KRAFT = '#DDBB8C'
