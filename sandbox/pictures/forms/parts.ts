import {SHADE, WHITE} from '../colours'
import {label, type Pack} from '../labels'
import {at, circle, edged, faint, line, oval, path, rect, times, type Area} from '../shapes'

/** Draws a product on a square of 400. Cards cover the top 100 with badges, so nothing is printed there. */
export type Draw = (pack: Pack) => string[]

export const FLOOR = 340

export const shadow = ({strong}: Pack, width: number, y = FLOOR) =>
  faint(0.22, oval(200, y, width / 2 + 22, 13, strong))

export function carton(pack: Pack, x: number, width: number, height: number) {
  const y = FLOOR - height
  return (
    edged(path(`M${x} ${y}l24-20h${width}l-24 20z`, SHADE), rect(x, y, width, height, WHITE)) +
    path(`M${x + width} ${y}l24-20v${height}l-24 20z`, pack.strong) +
    faint(0.2, path(`M${x + width} ${y}l24-20v${height}l-24 20z`, '#000')) +
    label(pack, [x, y, width, height])
  )
}

/** Shades the right side, which makes a flat body look round. */
export const roundness = ([x, y, width, height]: Area) =>
  faint(0.07, rect(x + width * 0.88, y, width * 0.12, height, '#000'))

/** A ribbed screw cap. `x` and `y` are the middle of its upper edge. */
export const cap = (x: number, y: number, width: number, height: number, fill: string) =>
  (fill === WHITE ? edged : String)(rect(x - width / 2, y, width, height, fill, 7)) +
  faint(
    0.12,
    line(
      times(
        Math.floor(width / 14),
        (rib) => `M${x - width / 2 + 7 + (width % 14) / 2 + rib * 14} ${y + 8}v${height - 16}`,
      ),
      '#000',
      3,
    ),
  )

export const tablet = (x: number, y: number, turn: number) =>
  at(x, y, [edged(circle(0, 0, 17, WHITE), path('M-11 0h22', 'none'))], {turn})

export const capsule = (x: number, y: number, turn: number, fill: string) =>
  at(x, y, [edged(rect(-28, -12, 56, 24, WHITE, 12)), path('M0-13h-16a13 13 0 0 0 0 26h16z', fill)], {turn})

export const leaf = (x: number, y: number, turn: number, fill: string) =>
  at(x, y, [path('M0 0q-24-28 0-56 24 28 0 56z', fill)], {turn})
