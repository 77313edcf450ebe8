import type {PositionInfo} from '@/services/common-data'
import {areaQueryOf} from '@/services/position'

export function shopsAround(place: PositionInfo) {
  const {lat, lon, ...city} = areaQueryOf(place)
  return {location: {lat, lon}, ...city}
}
