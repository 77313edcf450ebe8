/*
 * Turns a place into query fields for shops, with the coordinates grouped under `location`.
 */
import {areaQueryOf} from '@/services/area-merchant'
import type {PositionInfo} from '@/services/common-data'

export function shopsAround(place: PositionInfo) {
  const {lat, lon, ...city} = areaQueryOf(place)
  return {location: {lat, lon}, ...city}
}
