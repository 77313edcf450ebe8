import type {Spot} from './types'

export const METRE = 1e-5 // in degrees

// A phone's map moves in whole pixels, which are up to two metres wide.
const SLACK = 3 * METRE

/** Less apart than anybody sees. */
export const isNear = (one: Spot, other: Spot) =>
  Math.abs(one.latitude - other.latitude) < SLACK && Math.abs(one.longitude - other.longitude) < SLACK

/** The same for the same spots: a page makes them anew on every draw. */
export const toText = (spots: readonly Spot[] = []) =>
  spots.map(({latitude, longitude}) => `${latitude},${longitude}`).join(' ')

/** Around all that shall be seen: pins stand above their spots. */
export const EDGES = {top: 50, right: 24, bottom: 12, left: 24}
