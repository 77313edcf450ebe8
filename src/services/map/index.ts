import {geocoding} from '@/platform/geocoding'
import type {Poi} from '@/platform/geocoding'

interface Spot {
  latitude: number | string
  longitude: number | string
}

async function lookUp(location: string) {
  const [longitude, latitude] = location.split(',').map(parseFloat)
  if (!Number.isFinite(longitude) || !Number.isFinite(latitude)) return undefined
  const {adCode, townCode, cityCode, POIName, pois} = await geocoding.reGeocodeByAmap(latitude!, longitude!)
  // At sea, or when the service is out of sorts: nobody can use a place without its codes.
  if (!adCode) return undefined
  return {
    addressComponent: {adcode: adCode, towncode: townCode, citycode: cityCode},
    reGeocodeName: POIName || pois?.[0]?.name,
  }
}

const known = new Map<string, ReturnType<typeof lookUp>>()

/** What the map service knows about places. */
export const MapUtil = {
  /** Places around a point, the nearest first. */
  async getNearBy({latitude, longitude}: Spot): Promise<{pois: Poi[]}> {
    return {pois: (await geocoding.reGeocodeByAmap(latitude, longitude)).pois ?? []}
  },
  /** Places by a word, in one city or in "all". */
  async placeSearch(keyword: string, city = 'all'): Promise<{pois: Poi[]}> {
    return {pois: (await geocoding.poiSearch(keyword, city)).pois ?? []}
  },
  /** Name and area codes of a point, given as "longitude,latitude"; nothing where there are none. Each is asked for once. */
  reGeocode({location = ''}: {location?: string}) {
    const asked = known.get(location)
    if (asked) return asked
    const answer = lookUp(location)
    known.set(location, answer)
    const forget = () => known.delete(location)
    answer.then((place) => place ?? forget(), forget)
    return answer
  },
}
