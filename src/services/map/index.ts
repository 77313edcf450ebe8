import {withTimeout} from 'es-toolkit/promise/withTimeout'
import {geocoding} from '@/platform/geocoding'
import type {Poi} from '@/platform/geocoding'
import type {PositionInfo} from '@/services/common-data'
import {districtCodesOf} from '@/utils/address'
import {findAreaCode} from './area-code'

interface Spot {
  latitude: number | string
  longitude: number | string
}

/** The place at a point. It is undefined at sea, or if the geocoder finds nothing. */
async function lookUp(location: string): Promise<PositionInfo | undefined> {
  const [longitude, latitude] = location.split(',').map(parseFloat)
  if (!Number.isFinite(longitude) || !Number.isFinite(latitude)) return undefined
  const found = await geocoding.reGeocodeByAmap(latitude!, longitude!)
  const {adCode, townCode, cityCode, POIName, pois, formattedAddress, number, ...area} = found
  const adcode = adCode || (await findAreaCode(area))
  const reGeocodeName = POIName || pois?.[0]?.name
  if (!adcode && !reGeocodeName) return undefined
  return {
    reGeocodeName,
    address: formattedAddress,
    addressComponent: {...area, adcode, citycode: cityCode, streetNumber: number},
    districts: adcode ? districtCodesOf({adcode, towncode: townCode}).map((code = '') => code) : undefined,
  }
}

const known = new Map<string, ReturnType<typeof lookUp>>()

const GEOCODING_MS = 3000

/** The position of an address, or undefined if the phone's own geocoder doesn't find it soon. */
export const locateAddress = (address: string) =>
  withTimeout(() => geocoding.geocode(address), GEOCODING_MS).catch(() => undefined)

/** Asks the map service about places, or else the phone's own geocoder. */
export const mapSearch = {
  /** Places around a point, the nearest first. */
  async getNearBy({latitude, longitude}: Spot): Promise<{pois: Poi[]}> {
    return {pois: (await geocoding.reGeocodeByAmap(latitude, longitude)).pois ?? []}
  },
  /** Finds places by a word, in one city or in "all". */
  async placeSearch(keyword: string, city = 'all'): Promise<{pois: Poi[]}> {
    return {pois: (await geocoding.poiSearch(keyword, city)).pois ?? []}
  },
  /**
   * The name and the area codes of a point, which is given as "longitude,latitude". Undefined if there are none. Each
   * point is asked for only once.
   */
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
