import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'

// The geometry of an article's picture grid, and the order of the pictures during a drag. Places are counted from 0,
// line by line.

const COLUMNS = 3
const GAP = 4
const PADDING = 8

const width = deviceWidth - 2 * (themes.$pageMargin + PADDING)

/** The width and height of a picture. There is a gap above it and on both sides, but none below. */
export const SIDE = (width - 2 * COLUMNS * GAP) / COLUMNS
const PITCH = {x: SIDE + 2 * GAP, y: SIDE + GAP}

export interface Point {
  x: number
  y: number
}

export const cornerOf = (place: number): Point => ({
  x: (place % COLUMNS) * PITCH.x,
  y: Math.floor(place / COLUMNS) * PITCH.y,
})

export const heightFor = (count: number) => Math.ceil(count / COLUMNS) * PITCH.y

const bandAt = (distance: number, side: number) =>
  [1, 2, 3].findIndex((band) => distance >= band * GAP + (band - 1) * side && distance <= band * (GAP + side))

/** The place at a point of the grid, or -1 between the pictures. */
export function placeAt({x, y}: Point, side = SIDE) {
  // To the right of the last column, that column counts.
  const column = bandAt(Math.min(x, COLUMNS * (GAP + side)), side)
  const row = bandAt(y, side)
  return column < 0 || row < 0 ? -1 : row * COLUMNS + column
}

const between = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value))

/** Limits the way of a dragged picture, so that it stays within the first `count` places. */
export function keepInside(from: number, {x, y}: Point, count: number): Point {
  const start = cornerOf(from)
  return {
    x: between(start.x + x, 0, (COLUMNS - 1) * PITCH.x) - start.x,
    y: between(start.y + y, 0, heightFor(count) - PITCH.y) - start.y,
  }
}

/** Rounds halves away from zero, so that both directions behave alike. */
const roundAway = (value: number) => Math.sign(value) * Math.round(Math.abs(value))

/** The place at which a picture ends up after it was dragged this far. */
export const targetOf = (from: number, {x, y}: Point, count: number) =>
  between(from + roundAway(x / PITCH.x) + roundAway(y / PITCH.y) * COLUMNS, 0, count - 1)

/** The place of another picture during a drag. The pictures between `from` and `to` make room. */
export function placeDuring(place: number, {from, to}: {from: number; to: number}) {
  if (from < place && place <= to) return place - 1
  return to <= place && place < from ? place + 1 : place
}
