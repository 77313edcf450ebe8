import {readFileSync} from 'node:fs'

export interface Drawing {
  width: number
  height: number
  content: string
}

export type Area = [x: number, y: number, width: number, height: number]

type Attributes = Record<string, string | number | false | undefined>

/**
 * Writes an SVG element in few bytes, since lists load many pictures. Numbers are shortened, and attributes without a
 * value are left out.
 */
export function element(name: string, attributes: Attributes, content = '') {
  const written = Object.entries(attributes)
    .map(([key, value]) => (value ? ` ${key}="${String(value).replace(/(\.\d\d)\d+/g, '$1')}"` : ''))
    .join('')
  return content ? `<${name}${written}>${content}</${name}>` : `<${name}${written}/>`
}

export const rect = (x: number, y: number, width: number, height: number, fill: string, rx = 0) =>
  element('rect', {x, y, width, height, rx, fill})

export const circle = (cx: number, cy: number, r: number, fill: string) => element('circle', {cx, cy, r, fill})

export const oval = (cx: number, cy: number, rx: number, ry: number, fill: string) =>
  element('ellipse', {cx, cy, rx, ry, fill})

export const path = (d: string, fill: string) => element('path', {d, fill})

export const line = (d: string, stroke: string, width: number) =>
  element('path', {d, fill: 'none', stroke, 'stroke-width': width, 'stroke-linecap': 'round'})

/** Moves parts to a point, which becomes their origin. `turn` is in degrees, clockwise. */
export function at(x: number, y: number, parts: string[], {turn = 0, scale = 1} = {}) {
  const transform = `translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}`
  return element('g', {transform}, parts.join(''))
}

export const faint = (opacity: number, ...parts: string[]) => element('g', {opacity}, parts.join(''))

/** Adds a hairline that separates a white object from a white one behind it. */
export const edged = (...parts: string[]) => element('g', {stroke: '#C5D0D8', 'stroke-width': 2}, parts.join(''))

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({length: count}, (_, index) => draw(index)).join('')

/** `x` and `y` are the middle of the cross, `size` is its width. */
export function cross(x: number, y: number, size: number, fill: string) {
  const arm = size / 3
  return path(
    `M${x - arm / 2} ${y - size / 2}h${arm}v${size}h${-arm}zM${x - size / 2} ${y - arm / 2}h${size}v${arm}h${-size}z`,
    fill,
  )
}

/** `x` and `y` are the middle of the icon, `size` is its width. */
export function icon(name: string, x: number, y: number, size: number, fill: string) {
  const file = readFileSync(require.resolve(`@phosphor-icons/core/fill/${name}-fill.svg`), 'utf8')
  return at(x - size / 2, y - size / 2, [path(file.match(/ d="([^"]+)"/)![1], fill)], {scale: size / 256})
}
