import type {Spot} from '@/platform/map-view/types'

/**
 * A place on the map, from numbers or texts. Nothing if one is missing, or 0, as the backend writes it then, or if it
 * is nowhere on earth.
 */
export function toSpot(latitude: unknown, longitude: unknown): Spot | undefined {
  const spot = {latitude: Number(latitude), longitude: Number(longitude)}
  const isOnEarth = Math.abs(spot.latitude) <= 90 && Math.abs(spot.longitude) <= 180
  return isOnEarth && spot.latitude && spot.longitude ? spot : undefined
}
