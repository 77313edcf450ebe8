import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'

// The picture grid of an article: where its places are, and who stands where while a picture is dragged.

const COLUMNS = 3
const GAP = 4
const PADDING = 8

const width = deviceWidth - 2 * (themes.$pageMargin + PADDING)

/** The side of a picture. It has the gap above it and at its sides, and none below. */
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

/** The place below a finger, as seen from the grid's corner. -1: it is between the pictures. */
export function placeAt({x, y}: Point, side = SIDE) {
  const column = bandAt(Math.min(x, COLUMNS * (GAP + side)), side) // the last one has no end
  const row = bandAt(y, side)
  return column < 0 || row < 0 ? -1 : row * COLUMNS + column
}

const between = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value))

/** A picture that is dragged so far from its place stays among the `count` that change places. */
export function keepInside(from: number, {x, y}: Point, count: number): Point {
  const start = cornerOf(from)
  return {
    x: between(start.x + x, 0, (COLUMNS - 1) * PITCH.x) - start.x,
    y: between(start.y + y, 0, heightFor(count) - PITCH.y) - start.y,
  }
}

/** Half a place counts as a whole one, whichever the direction. */
const roundAway = (value: number) => Math.sign(value) * Math.round(Math.abs(value))

/** Where a picture is put that was dragged so far from its place. */
export const targetOf = (from: number, {x, y}: Point, count: number) =>
  between(from + roundAway(x / PITCH.x) + roundAway(y / PITCH.y) * COLUMNS, 0, count - 1)

/** Those between the two places make room. */
export function placeDuring(place: number, {from, to}: {from: number; to: number}) {
  if (from < place && place <= to) return place - 1
  return to <= place && place < from ? place + 1 : place
}
