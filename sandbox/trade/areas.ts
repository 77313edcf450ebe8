/*
 * Finds the area for a position by its city: a city code wins, and coordinates only count without
 * one, through the place nearest to them.
 */
import {nearestFirst, places} from '@/platform/geocoding/places'
import {areaIdsOf} from '@/utils/address'
import type {Data} from '../records'

interface Position {
  /** Empty if the phone knows no area codes. */
  cityId?: string | number
  lat?: string | number | null
  lon?: string | number | null
}

export function areaAt({areaMerchants}: Data, {cityId, lat, lon}: Position) {
  const nearest = lat && lon ? nearestFirst(places, Number(lat), Number(lon))[0] : undefined
  const city = Number(cityId || areaIdsOf(nearest?.adCode).cityId)
  return areaMerchants.find((area) => area.cityId === city)
}
