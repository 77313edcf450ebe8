import {gpsToMap, mapToGps} from '../position/shifted-maps'
import {areaNames, inOneLine} from './in-one-line'
import type {Address, Geocoding, Surroundings} from './types'

// The phone's own geocoder, for builds without the map service. Many Android phones in China have none. Then, or
// without a network, no place is found.

async function describe(latitude: number | string, longitude: number | string) {
  const {reverseGeocodeAsync} = await import('expo-location')
  const spot = {latitude: Number(latitude), longitude: Number(longitude)}
  const [found] = await reverseGeocodeAsync(await mapToGps(spot)).catch(() => [])
  const {country, region, city, subregion, district, street, streetNumber, name} = found ?? {}
  const texts = {
    country,
    province: region,
    city: city ?? region,
    district: district ?? subregion,
    street,
    number: streetNumber,
  }
  const address = Object.fromEntries(Object.entries(texts).filter(([, text]) => text)) as Address
  const house = inOneLine(street, streetNumber)
  return {
    spot,
    address,
    // Android often gives only the house number as the name.
    name: name && name !== streetNumber ? name : house,
    text: inOneLine(...areaNames(address.province, address.city, address.district), house),
  }
}

async function reGeocodeByAmap(latitude: number | string, longitude: number | string): Promise<Surroundings> {
  const {spot, address, name, text} = await describe(latitude, longitude)
  if (!name) return address
  const poi = {...spot, id: `${latitude},${longitude}`, uid: '', name, address: text, adcode: ''}
  return {...address, POIName: name, formattedAddress: text, pois: [poi]}
}

async function geocode(address: string) {
  const {geocodeAsync} = await import('expo-location')
  const [found] = await geocodeAsync(address).catch(() => [])
  return found && gpsToMap(found)
}

export const phone: Geocoding = {
  reGeocode: async (...point) => (await describe(...point)).address,
  reGeocodeByAmap,
  async poiSearch(keyword) {
    const spot = await geocode(keyword)
    const {pois = []} = spot ? await reGeocodeByAmap(spot.latitude, spot.longitude) : {}
    return {pois: pois.map((poi) => ({...poi, name: keyword}))}
  },
  geocode,
}
