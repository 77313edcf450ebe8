import type {Spot} from '@/platform/map-view/types'

/** A place on the map, from numbers or texts. Nothing if one is missing, or 0, as the backend writes it then. */
export function toSpot(latitude: unknown, longitude: unknown): Spot | undefined {
  const spot = {latitude: Number(latitude), longitude: Number(longitude)}
  return spot.latitude && spot.longitude ? spot : undefined
}
