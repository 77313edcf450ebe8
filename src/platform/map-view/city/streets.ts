import {BLOCK, chance, rankOf, riverAt, riverWidth, streetAt, toGround} from './plan'
import type {Point, Rank, Way} from './plan'
import {from, trace} from './view'
import type {View} from './view'

/** `metres` is the width on the ground, `least` the smallest width on the screen, in points. */
const LOOKS = {
  street: {metres: 11, least: 1, colour: '#FFFFFF', edge: '#E7E2D7', fromZoom: 13},
  road: {metres: 24, least: 2, colour: '#FFFFFF', edge: '#DAD4C7', fromZoom: 12},
  expressway: {metres: 34, least: 2.5, colour: '#FFE9B8', edge: '#EFD192', fromZoom: 0},
}

const point = (way: Way, index: number, along: number): Point =>
  toGround(way ? [along, streetAt(1, index)] : [streetAt(0, index), along])

/** Both directions are drawn together, so that no edge cuts through a crossing. */
export function drawStreets(view: View, rank: Rank) {
  const {metres, least, colour, edge, fromZoom} = LOOKS[rank]
  if (view.zoom < fromZoom) return
  const {context} = view
  const width = Math.max(least, metres / view.metresAPoint)
  // The distance between two corners of a bent street, in metres. From far away fewer corners are enough.
  const bend = Math.max(60, 3 * view.metresAPoint)
  context.lineCap = 'round'
  context.lineJoin = 'round'
  for (const isEdge of width < 1.5 ? [false] : [true, false]) {
    context.strokeStyle = isEdge ? edge : colour
    context.lineWidth = isEdge ? width + 2 : width
    for (const way of [0, 1] as const) {
      const [first, last] = view.streets[way ? 0 : 1]
      for (const index of from(view.streets[way])) {
        if (rankOf(index) !== rank) continue
        for (const [start, end] of stretches(way, index, rank, first, last)) {
          const steps = Math.ceil((end - start) / bend)
          const line = from([0, steps]).map((step) => point(way, index, start + ((end - start) * step) / steps))
          for (const stretch of way ? [line] : onLand(line)) {
            trace(view, stretch)
            context.stroke()
          }
        }
      }
    }
  }
}

/** Cuts out the parts of a street that would run in the river. Streets that cross the river have bridges instead. */
function onLand(line: Point[]) {
  const stretches: Point[][] = [[]]
  for (const spot of line) {
    if (Math.abs(spot[0] - riverAt(spot[1])) > riverWidth(spot[1]) + 30) stretches.at(-1)!.push(spot)
    else if (stretches.at(-1)!.length) stretches.push([])
  }
  return stretches
}

/** Leaves out some small streets, so that a few blocks are larger than others. */
function stretches(way: Way, index: number, rank: Rank, first: number, last: number) {
  if (rank !== 'street') return [[first * BLOCK, last * BLOCK] as const]
  const other = way ? 0 : 1
  return from([first, last - 1])
    .filter((cross) => chance(index, cross, 10 + way) > 0.16)
    .map((cross) => [streetAt(other, cross), streetAt(other, cross + 1)] as const)
}

/** The middle of a street's name, and a second point for the street's direction. */
export function nameSpot(way: Way, index: number, cross: number) {
  const other = way ? 0 : 1
  const along = (streetAt(other, cross) + streetAt(other, cross + 1)) / 2
  return {at: point(way, index, along), next: point(way, index, along + 20)}
}
