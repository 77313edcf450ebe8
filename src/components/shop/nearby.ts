import type {PositionInfo} from '@/services/common-data'
import {areaOf} from '@/services/position'

/** Where a search for shops looks. */
export function shopsAround(place: PositionInfo) {
  const {lat, lon, ...city} = areaOf(place)
  return {location: {lat, lon}, ...city}
}
