import type {MapMarker, Spot} from './types'

export const METRE = 1e-5 // In degrees.

// A phone's map moves in whole pixels, which are up to two metres wide.
const SLACK = 3 * METRE

export const isNear = (one: Spot, other: Spot) =>
  Math.abs(one.latitude - other.latitude) < SLACK && Math.abs(one.longitude - other.longitude) < SLACK

/** The same spots give the same text. Effects depend on it, because a page makes a new list of spots on every draw. */
export const toText = (spots: readonly Spot[] = []) =>
  spots.map(({latitude, longitude}) => `${latitude},${longitude}`).join(' ')

const AROUND_PINS = {top: 50, right: 24, bottom: 12, left: 24}
const AROUND_BUBBLES = {top: 100, right: 72, bottom: 28, left: 72}

export const edgesOf = (markers: readonly MapMarker[]) =>
  markers.some(({hasBubble}) => hasBubble) ? AROUND_BUBBLES : AROUND_PINS
