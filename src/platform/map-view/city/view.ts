/*
 * Turns a tile's borders in degrees into what the drawing code needs: metres from the town's first
 * place, a way from metres to points on the canvas, and the numbers of the streets in sight.
 * `viewOf` does this once for a tile, and the small helpers then draw paths given in ground
 * metres.
 */
import {METRES_A_DEGREE} from '../../geocoding/places'
import {BLOCK, toGrid} from './plan'
import type {Point, Town} from './plan'

export interface Tile {
  north: number
  south: number
  west: number
  east: number
  zoom: number
  /** Width and height in points. */
  size: number
}

export interface View {
  context: CanvasRenderingContext2D
  town: Town
  zoom: number
  size: number
  metresAPoint: number
  place(point: Point): Point
  /** In metres. */
  south: number
  north: number
  /** The first and the last number of the streets in sight: first of those that run northward, then of the others. */
  streets: readonly [readonly [number, number], readonly [number, number]]
}

/** Words and wide roads may begin this far outside of the tile, in points. */
const MARGIN = 90

export function viewOf(context: CanvasRenderingContext2D, tile: Tile, town: Town): View {
  const {size, zoom} = tile
  const toMetres = (latitude: number, longitude: number): Point => [
    (longitude - town.first.longitude) * town.metresEast,
    (latitude - town.first.latitude) * METRES_A_DEGREE,
  ]
  const [west, south] = toMetres(tile.south, tile.west)
  const [east, north] = toMetres(tile.north, tile.east)
  const metresAPoint = (east - west) / size
  const margin = MARGIN * metresAPoint

  const corners = [west - margin, east + margin].flatMap((x) =>
    [south - margin, north + margin].map((y) => toGrid([x, y])),
  )
  // One more street on either side makes up for streets that are off their regular line. Values
  // from -1.2 to 2.3 give -3 to 4.
  const numbers = (way: 0 | 1) => {
    const values = corners.map((corner) => corner[way] / BLOCK)
    return [Math.floor(Math.min(...values)) - 1, Math.ceil(Math.max(...values)) + 1] as const
  }
  return {
    context,
    town,
    zoom,
    size,
    metresAPoint,
    // The canvas counts downward from the north edge, so `y` is measured from there.
    place: ([x, y]) => [((x - west) / (east - west)) * size, ((north - y) / (north - south)) * size],
    south: south - margin,
    north: north + margin,
    streets: [numbers(0), numbers(1)],
  }
}

/**
 * Includes `last`: [3, 5] gives 3, 4, 5. If `last` is smaller than `first`, the list is empty.
 */
export const from = ([first, last]: readonly [number, number]) =>
  Array.from({length: last - first + 1}, (_, index) => first + index)

export function trace({context, place}: View, points: readonly Point[], isClosed = false) {
  context.beginPath()
  // After `beginPath` the first `lineTo` only sets the start, so no `moveTo` is needed.
  for (const point of points) context.lineTo(...(place(point) as [number, number]))
  if (isClosed) context.closePath()
}

export function fill(view: View, points: readonly Point[], colour: string, edge?: string, width = 1) {
  const {context} = view
  trace(view, points, true)
  context.fillStyle = colour
  context.fill()
  if (!edge) return
  context.strokeStyle = edge
  context.lineWidth = width
  context.stroke()
}
