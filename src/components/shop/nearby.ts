import type {PositionInfo} from '@/services/common-data'
import {cityOf} from '@/services/position'

/** Where a search for shops looks. */
export const shopsAround = (place: PositionInfo) => ({
  location: {lat: place.latitude ?? null, lon: place.longitude ?? null},
  ...cityOf(place),
})
