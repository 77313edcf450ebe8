import type {Spot} from '../map-view/types'
import {gpsToMap, mapToGps} from '../position/shifted-maps'
import {areaNames, inOneLine} from './in-one-line'
import type {Address, Geocoding, Poi, Surroundings} from './types'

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

const toPoi = (spot: Spot, name: string, address: string): Poi => ({
  ...spot,
  id: `${spot.latitude},${spot.longitude}`,
  uid: '',
  name,
  address,
  adcode: '',
})

async function reGeocodeByAmap(latitude: number | string, longitude: number | string): Promise<Surroundings> {
  const {spot, address, name, text} = await describe(latitude, longitude)
  if (!name) return address
  return {...address, POIName: name, formattedAddress: text, pois: [toPoi(spot, name, text)]}
}

/** On Android, the older `geocodeAsync` refuses if the person doesn't want to be located. */
async function find(address: string) {
  const {Location} = await import('expo-location/next')
  const [found] = await Location.geocode(address).catch(() => [])
  return found && {spot: await gpsToMap(found.coordinates), text: found.formattedAddress ?? ''}
}

export const phone: Geocoding = {
  reGeocode: async (...point) => (await describe(...point)).address,
  reGeocodeByAmap,
  async poiSearch(keyword) {
    const found = await find(keyword)
    if (!found) return {pois: []}
    const {latitude, longitude} = found.spot
    const {text} = await describe(latitude, longitude)
    return {pois: [toPoi(found.spot, keyword, text || found.text)]}
  },
  geocode: async (address) => (await find(address))?.spot,
}
