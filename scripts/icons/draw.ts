import {readFileSync} from 'node:fs'

// These functions return the path data of drawings, in whole numbers on a grid of 1024.

const CENTRE = 512
const ZOOM = 4 // The Phosphor set uses a grid of 256.

// The meaning of the numbers after each command of a path: x and y are places, l is a length, and "-" is an angle or a
// flag of an arc.
const MEANINGS: Record<string, string> = {a: 'll---xy', h: 'x', v: 'y'}

/**
 * A drawing of the Phosphor icon set: "star" for its regular form, "star/fill" for another. `scale` resizes it around
 * the middle of the grid, `right` and `down` move it.
 */
export const mark = (name: string, placement?: Placement) => marks(name, placement).join('')

export function duotone(name: string, tone: string, line: string) {
  const [shape = '', ...lines] = marks(`${name}/duotone`)
  return [
    {d: shape, fill: tone},
    {d: lines.join(''), fill: line},
  ]
}

interface Placement {
  scale?: number
  right?: number
  down?: number
}

function marks(name: string, {scale = 1, right = 0, down = 0}: Placement = {}) {
  const [shape, weight] = name.split('/')
  const file = weight ? `${weight}/${shape}-${weight}` : `regular/${shape}`
  const svg = readFileSync(require.resolve(`@phosphor-icons/core/${file}.svg`), 'utf8')
  const origin = CENTRE * (1 - scale)
  const offsets: Record<string, number> = {x: origin + right, y: origin + down}

  const place = (_: string, command: string, numbers: string) => {
    const meanings = MEANINGS[command.toLowerCase()] ?? 'xy'
    const isAbsolute = command === command.toUpperCase()
    const placed = (numbers.match(/-?\d*\.?\d+/g) ?? []).map((number, index) => {
      const meaning = meanings[index % meanings.length]!
      if (meaning === '-') return number
      return Math.round(Number(number) * ZOOM * scale + (isAbsolute ? (offsets[meaning] ?? 0) : 0))
    })
    return command + placed.join(' ').replaceAll(' -', '-')
  }
  return Array.from(svg.matchAll(/ d="(.+?)"/g), ([, d]) => d!.replace(/([a-z])([^a-z]*)/gi, place))
}

function circle(radius: number, direction: 0 | 1) {
  const half = `a${radius} ${radius} 0 1 ${direction}`
  return `M${CENTRE - radius} ${CENTRE}${half} ${2 * radius} 0${half}${-2 * radius} 0Z`
}

/**
 * A filled circle. It is drawn in the opposite direction to the icons, so an icon in the same path is cut out of it.
 */
export const disc = (radius: number) => circle(radius, 0)

export const ring = (outer: number, inner: number) => circle(outer, 0) + circle(inner, 1)

/** The upper right quarter of a ring, with round ends. */
export function quarter(outer: number, inner: number) {
  const width = outer - inner
  const end = `a${width / 2} ${width / 2} 0 0 1`
  return (
    `M${CENTRE} ${CENTRE - outer}a${outer} ${outer} 0 0 1 ${outer} ${outer}${end}${-width} 0` +
    `a${inner} ${inner} 0 0 0${-inner}${-inner}${end} 0${-width}Z`
  )
}

/** A vertical band as high as the grid, with a notch at its lower end. */
export const ribbon = (width: number, notch: number) =>
  `M${CENTRE - width / 2} 0h${width}v${2 * CENTRE}l${-width / 2}${-notch}l${-width / 2} ${notch}Z`
