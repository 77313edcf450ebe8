/*
 * Writes the names on a tile, depending on the zoom: below 14 only districts, at 14 the larger
 * roads, and above 14 also known houses and parks. The houses' places on the canvas are worked out
 * before the streets are named, so that street names keep clear of them. The pen's settings stay
 * on the shared context, so each kind of name sets its own before it writes.
 */
import {isPark, QUARTER, rankOf} from './plan'
import type {Point} from './plan'
import {nameSpot} from './streets'
import {from} from './view'
import type {View} from './view'

const FONT = '-apple-system, "PingFang SC", "Noto Sans SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif'

/**
 * The pale outline goes first. Drawn after the letters, it would cover their edges.
 */
function write({context}: View, text: string, x: number, y: number) {
  context.strokeText(text, x, y)
  context.fillText(text, x, y)
}

/**
 * Leaves `textAlign` alone, so callers must set that themselves.
 */
function setPen({context}: View, size: number, colour: string, weight = 400) {
  context.font = `${weight} ${size}px ${FONT}`
  context.fillStyle = colour
  context.strokeStyle = 'rgba(255, 255, 255, 0.9)'
  context.lineWidth = 3
  context.lineJoin = 'round'
  context.textBaseline = 'middle'
}

/** Where the street runs northward the letters stand upright, as on every Chinese map. */
function writeAlong(view: View, name: string, from: Point, to: Point, size: number) {
  const [x, y] = view.place(from)
  const [nextX, nextY] = view.place(to)
  const angle = Math.atan2(nextY - y, nextX - x)
  const isUpright = Math.abs(Math.cos(angle)) < 0.7
  // Both kinds of street climb on the screen, so the sine is negative, and only upright names get
  // the half turn that makes them read downward. An angle of -1.6 becomes about 1.54, and each
  // letter is then rotated by only -0.03.
  const turned = isUpright === Math.sin(angle) < 0 ? angle + Math.PI : angle
  const {context} = view
  context.textAlign = 'center'
  ;[...name].forEach((letter, index) => {
    // Centres the name on the spot: three letters of size 11 stand at -13, 0 and 13.
    const away = (index - (name.length - 1) / 2) * (size + 2)
    context.save()
    context.translate(x + away * Math.cos(turned), y + away * Math.sin(turned))
    context.rotate(isUpright ? turned - Math.PI / 2 : turned)
    write(view, letter, 0, 0)
    context.restore()
  })
}

function nameStreets(view: View, houses: Point[]) {
  const {streetNames} = view.town
  setPen(view, 11, '#7A828C')
  for (const way of [0, 1] as const) {
    for (const index of from(view.streets[way])) {
      const rank = rankOf(index)
      if (view.zoom < (rank === 'street' ? 16 : 14)) continue
      // Eastward streets begin half the list further on, so that streets with the same number
      // differ: of 5 names, street 0 gets the first northward and the fourth eastward.
      const name = streetNames[mod(index + way * Math.ceil(streetNames.length / 2), streetNames.length)]!
      for (const cross of from(view.streets[way ? 0 : 1])) {
        if (!isNamedAt(view.zoom, cross)) continue
        const {at, next} = nameSpot(way, index, cross)
        const [x, y] = view.place(at)
        if (houses.every((house) => Math.abs(house[0] - x) > 70 || Math.abs(house[1] - y) > 34))
          writeAlong(view, name, at, next, 11)
      }
    }
  }
}

/**
 * Unlike `%`, the result isn't negative for streets west or south of the first place: -1 by 4
 * gives 3.
 */
const mod = (value: number, by: number) => ((value % by) + by) % by

/** Whether the street's name is written behind this crossing, halfway to the next one. */
const isNamedAt = (zoom: number, cross: number) =>
  zoom > 15 ? mod(cross, 2) === 0 : mod(cross, QUARTER) === QUARTER / 2

function nameHouses(view: View) {
  const {context, town} = view
  for (const {name, at} of town.houses) {
    const [x, y] = view.place(at)
    context.beginPath()
    context.arc(x, y, 6, 0, 2 * Math.PI)
    context.fillStyle = isPark(name) ? '#6DB58A' : '#8FA3B5'
    context.fill()
    context.strokeStyle = '#FFFFFF'
    context.lineWidth = 1.5
    context.stroke()
    // Must follow the dot, which has changed the fill, the outline and the line width.
    setPen(view, 12, isPark(name) ? '#3F7D58' : '#4A5663', 500)
    context.textAlign = 'center'
    write(view, name, x, y + 16)
  }
}

function nameDistricts(view: View) {
  setPen(view, 15, '#6F7984', 500)
  view.context.textAlign = 'center'
  for (const {name, at} of view.town.districts) {
    const [x, y] = view.place(at)
    // The name stands below the district's middle, where the shopper's own marker is.
    write(view, [...name].join(' '), x, y + 32)
  }
}

export function drawWords(view: View) {
  if (view.zoom < 14) return nameDistricts(view)
  const hasHouses = view.zoom > 14
  nameStreets(view, hasHouses ? view.town.houses.map(({at}) => view.place(at)) : [])
  if (hasHouses) nameHouses(view)
}
