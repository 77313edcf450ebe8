import type {Spot} from '@/platform/map-view/types'

/**
 * A place on the map, from numbers or texts. It is undefined if a coordinate is missing or impossible. The backend
 * writes 0 for a missing one.
 */
export function toSpot(latitude: unknown, longitude: unknown): Spot | undefined {
  const spot = {latitude: Number(latitude), longitude: Number(longitude)}
  const isOnEarth = Math.abs(spot.latitude) <= 90 && Math.abs(spot.longitude) <= 180
  return isOnEarth && spot.latitude && spot.longitude ? spot : undefined
}
