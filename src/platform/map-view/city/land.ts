/*
 * Draws the land and the water of a tile, with fewer details the further the map is zoomed out.
 * Blocks, houses and parks are laid out in metres on the straight grid and go through `toGround`
 * before they are filled, while the river is reckoned on the ground itself. What a place holds
 * follows from `chance` with the place's own numbers, so two tiles that share a block draw it
 * alike.
 */
import {chance, QUARTER, riverAt, riverWidth, streetAt, toGrid, toGround} from './plan'
import type {Point} from './plan'
import {fill, from} from './view'
import type {View} from './view'

const COLOURS = {
  court: '#F8F6F1',
  school: '#F7EEDB',
  house: '#E8E4DA',
  houseEdge: '#DCD7CA',
  park: '#D3EBCC',
  tree: '#BFE0B8',
  path: '#F1F8EE',
  water: '#B8DDEB',
  waterEdge: '#A5D0E0',
  shore: '#DDF0D8',
}

/** In metres, from the middle of a street to the block beside it. */
const PAVEMENT = 12

interface Block {
  west: number
  east: number
  south: number
  north: number
}

/**
 * With `count` several blocks become one, without the streets between them. A street is at most
 * 43.2 m off its regular line (0.18 × 240), so a single block is at least 240 − 86.4 − 24 = 129.6
 * m wide.
 */
const blockAt = (column: number, row: number, count = 1): Block => ({
  west: streetAt(0, column) + PAVEMENT,
  east: streetAt(0, column + count) - PAVEMENT,
  south: streetAt(1, row) + PAVEMENT,
  north: streetAt(1, row + count) - PAVEMENT,
})

/**
 * The corners of a rectangle within a block. All numbers are shares of the block, counted from its south-west corner.
 */
function part({west, east, south, north}: Block, x: number, y: number, width: number, height: number): Point[] {
  const at = (share: number, other: number) => toGround([west + (east - west) * share, south + (north - south) * other])
  return [at(x, y), at(x + width, y), at(x + width, y + height), at(x, y + height)]
}

/** Has enough corners to follow the bent streets. */
function outline({west, east, south, north}: Block): Point[] {
  // Share 1 is left out because the next side begins there: 4 sides with 4 points each make 16
  // corners.
  const steps = [0, 0.25, 0.5, 0.75]
  const along = (a: Point, b: Point) =>
    steps.map((share) => toGround([a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share]))
  const corners: Point[] = [
    [west, south],
    [east, south],
    [east, north],
    [west, north],
  ]
  return corners.flatMap((corner, index) => along(corner, corners[(index + 1) % 4]!))
}

function blob([x, y]: Point, radius: number, seed: number): Point[] {
  return Array.from({length: 24}, (_, index) => {
    const angle = (index / 24) * 2 * Math.PI
    // The same seed gives the same shape at another radius, so a lake and the path around it
    // match.
    const reach = radius * (1 + 0.2 * Math.sin(2 * angle + seed) + 0.12 * Math.sin(3 * angle + 2 * seed))
    return [x + reach * 1.25 * Math.cos(angle), y + reach * 0.8 * Math.sin(angle)]
  })
}

function drawPark(view: View, block: Block, hasLake: boolean) {
  const [width, height] = [block.east - block.west, block.north - block.south]
  const seed = Math.round(block.west)
  fill(view, outline(block), COLOURS.park)
  if (view.zoom < 14) return
  if (hasLake) {
    const centre = toGround([
      block.west + width * (0.4 + 0.2 * chance(seed, 1)),
      block.south + height * (0.4 + 0.2 * chance(seed, 2)),
    ])
    const path = Math.max(1, 5 / view.metresAPoint)
    fill(view, blob(centre, width * 0.3, seed), COLOURS.park, COLOURS.path, path)
    fill(view, blob(centre, width * 0.2, seed), COLOURS.water, COLOURS.waterEdge)
  }
  if (view.zoom < 16) return
  // The number of trees depends on metres, not on the screen, so neighbouring tiles agree: a block
  // 216 m wide tries 31 spots.
  for (let index = 0; index < width / 7; index++) {
    const [x, y] = [chance(index, seed, 5), chance(index, seed, 6)]
    if (hasLake && Math.hypot(x - 0.5, y - 0.5) < 0.4) continue
    const spot = toGround([block.west + width * x, block.south + height * y])
    fill(view, blob(spot, 3 + 3 * chance(index, 7), index), COLOURS.tree)
  }
}

function drawHouses(view: View, block: Block, column: number, row: number) {
  const kind = chance(column, row, 2)
  const isTall = kind < 0.35
  // A `kind` of 0.2 gives 4 by 4 houses, 0.4 gives 2 columns of 6, and 0.7 gives 3 columns of 6.
  const [columns, rows] = isTall ? [4, 4] : [2 + Math.floor(kind * 2), 6]
  for (let x = 0; x < columns; x++) {
    for (let y = 0; y < rows; y++) {
      const luck = chance(column * 16 + x, row * 16 + y, 3)
      if (luck < 0.1) continue
      const [width, height] = isTall ? [0.5 + 0.2 * luck, 0.72 - 0.2 * luck] : [0.68 + 0.2 * luck, 0.46]
      const house = part(block, (x + 0.08) / columns, (y + 0.16) / rows, width / columns, height / rows)
      fill(view, house, COLOURS.house, view.zoom > 15 ? COLOURS.houseEdge : undefined)
    }
  }
}

export function drawBlocks(view: View) {
  if (view.zoom < 13) return
  for (const column of from(view.streets[0])) {
    for (const row of from(view.streets[1])) {
      const block = blockAt(column, row)
      const luck = chance(column, row, 4)
      // The key must have the form that `build` gives it, column first. A known park is a park
      // whatever its `luck`, and known houses never give way to a park made up here.
      const known = view.town.blocks.get(`${column},${row}`)
      if (known === 'park' || (!known && luck < 0.06)) {
        drawPark(view, block, luck < 0.03)
        continue
      }
      if (luck < 0.11) fill(view, outline(block), COLOURS.school)
      else if (luck < 0.3) fill(view, outline(block), COLOURS.court)
      if (view.zoom > 14) drawHouses(view, block, column, row)
    }
  }
}

const quarterOf = (index: number) => Math.floor(index / QUARTER)

/**
 * The houses' spots lie on the ground and the block on the grid, so they are converted before the
 * comparison. Known parks are among `houses` too.
 */
function isFree({town}: View, {west, east, south, north}: Block) {
  return town.houses.every(({at}) => {
    const [x, y] = toGrid(at)
    return x < west || x > east || y < south || y > north
  })
}

export function drawLargeParks(view: View) {
  const [columns, rows] = view.streets.map(([first, last]) => from([quarterOf(first), quarterOf(last)]))
  for (const column of columns!) {
    for (const row of rows!) {
      const luck = chance(column, row, 8)
      const quarter = blockAt(column * QUARTER, row * QUARTER, QUARTER)
      if (luck < 0.09 && isFree(view, quarter)) drawPark(view, quarter, true)
    }
  }
}

export function drawRiver(view: View) {
  // The corners lie at multiples of 80 m in every tile, so the banks meet where two tiles touch.
  const steps = from([Math.floor(view.south / 80) - 1, Math.ceil(view.north / 80) + 1]).map((step) => step * 80)
  // Runs north along the west bank and back south along the east bank, to make one ring.
  // `riverWidth` counts from the middle to a bank, so the water is 380 to 540 m across.
  const between = (more: number): Point[] => [
    ...steps.map((y): Point => [riverAt(y) - riverWidth(y) - more, y]),
    ...steps.toReversed().map((y): Point => [riverAt(y) + riverWidth(y) + more, y]),
  ]
  if (view.zoom > 12) fill(view, between(45), COLOURS.shore)
  fill(view, between(0), COLOURS.water, COLOURS.waterEdge)
}
