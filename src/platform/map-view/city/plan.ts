import {lengthOfDegree, METRES_A_DEGREE, nearestFirst, places} from '../../geocoding/places'
import type {Place} from '../../geocoding/places'

// The browser has no map service, so its towns are made up. The place of everything follows from numbers alone, so
// neighbouring tiles always fit together. Points are measured in metres, east and north of the town's first place.

export type Point = readonly [east: number, north: number]

/** The same arguments always give the same number from 0 to 1. */
export function chance(a: number, b = 0, c = 0) {
  let hash =
    Math.imul(a + 0x9e3779b, 0x85ebca6b) ^ Math.imul(b + 0x7f4a7c1, 0xc2b2ae35) ^ Math.imul(c + 0x165667b, 0x27d4eb2f)
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d)
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39)
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 32
}

// Streets are numbered on a straight grid. To look natural, the grid is turned and bent before it is drawn on the
// ground.

const TURN = 0.14
const [COS, SIN] = [Math.cos(TURN), Math.sin(TURN)]

const shift = ([u, v]: Point): Point => [
  70 * Math.sin(v / 800 + 1) + 160 * Math.sin(v / 3100),
  60 * Math.sin(u / 950) + 140 * Math.sin(u / 3700 + 2),
]

export function toGround(point: Point): Point {
  const [right, up] = shift(point)
  const [x, y] = [point[0] + right, point[1] + up]
  return [x * COS - y * SIN, x * SIN + y * COS]
}

export function toGrid([x, y]: Point): Point {
  const straight: Point = [x * COS + y * SIN, y * COS - x * SIN]
  let point = straight
  for (let tries = 0; tries < 4; tries++) {
    const [right, up] = shift(point)
    point = [straight[0] - right, straight[1] - up]
  }
  return point
}

export const BLOCK = 240
export const QUARTER = 4

/** The direction of a street: 0 runs northward, 1 eastward. */
export type Way = 0 | 1

export const streetAt = (way: Way, index: number) => (index + 0.36 * (chance(index, way, 1) - 0.5)) * BLOCK

export type Rank = 'expressway' | 'road' | 'street'

export function rankOf(index: number): Rank {
  if (index % (4 * QUARTER) === 2 * QUARTER || index % (4 * QUARTER) === -2 * QUARTER) return 'expressway'
  return index % QUARTER ? 'street' : 'road'
}

/** The river runs northward, east of the town's first place. This is its distance from that place. */
export const riverAt = (north: number) => 2350 + 380 * Math.sin(north / 2300 + 0.6) + 120 * Math.sin(north / 900)
export const riverWidth = (north: number) => 230 + 40 * Math.sin(north / 1300)

export interface Town {
  first: Place
  metresEast: number
  districts: {name: string; at: Point}[]
  houses: {name: string; at: Point}[]
  streetNames: string[]
  /**
   * The blocks that hold a known park or known houses. The keys are the numbers of the streets west and south of a
   * block.
   */
  blocks: Map<string, 'park' | 'houses'>
}

const blockOf = (point: Point) => {
  const [u, v] = toGrid(point)
  const find = (way: Way, value: number) => {
    const index = Math.floor(value / BLOCK)
    if (streetAt(way, index) > value) return index - 1
    return streetAt(way, index + 1) <= value ? index + 1 : index
  }
  return [find(0, u), find(1, v)] as const
}

export const isPark = (name: string) => name.endsWith('公园')

function build(city: string): Town {
  const own = places.filter((place) => place.city === city)
  const first = own[0]!
  const metresEast = lengthOfDegree(first.latitude)
  const locate = (spot: {latitude: number; longitude: number}): Point => [
    (spot.longitude - first.longitude) * metresEast,
    (spot.latitude - first.latitude) * METRES_A_DEGREE,
  ]
  const houses = own.flatMap(({pois}) => pois.map((poi) => ({name: poi.name, at: locate(poi)})))
  const addresses = own.flatMap(({street, pois}) => [street, ...pois.map(({address}) => address)])
  return {
    first,
    metresEast,
    houses,
    districts: own.map((place) => ({name: place.district, at: locate(place)})),
    streetNames: [...new Set(addresses.flatMap((address) => address.match(/^\D+?(大道|大街|路|街)/)?.[0] ?? []))],
    blocks: new Map(houses.map(({name, at}) => [blockOf(at).join(), isPark(name) ? 'park' : 'houses'])),
  }
}

const towns = new Map<string, Town>()

export function townAt(latitude: number, longitude: number) {
  const {city} = nearestFirst(places, latitude, longitude)[0]!
  const town = towns.get(city) ?? build(city)
  towns.set(city, town)
  return town
}
