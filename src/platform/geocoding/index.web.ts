/*
 * Answers geocoding questions in the browser from the fixed list in `places`, without any request.
 * Both reverse lookups go through `placeAt`, whose empty fallback turns a distant point into
 * undefined fields instead of an error. The two text lookups match substrings against the same
 * list.
 */
import {nearestFirst, places} from './places'
import type {Place} from './places'
import type {Geocoding} from './types'

export type {Address, Geocoding, Poi, Surroundings} from './types'

const NEAR_DEGREES = 0.02 // about two kilometres

/**
 * No place answers for points that are farther away. Otherwise, with a real backend, it would decide what can be
 * delivered to an address in another city.
 */
const placeAt = (latitude: number | string, longitude: number | string): Partial<Place> =>
  places.find(
    (place) => Math.hypot(place.latitude - Number(latitude), place.longitude - Number(longitude)) < NEAR_DEGREES,
  ) ?? {}

export const geocoding: Geocoding = {
  async reGeocode(latitude, longitude) {
    const {country, province, city, cityCode, district, street, number} = placeAt(latitude, longitude)
    return {country, province, city, citycode: cityCode, district, street, number}
  },
  async reGeocodeByAmap(latitude, longitude) {
    const {adCode, cityCode, townCode, pois = []} = placeAt(latitude, longitude)
    const around = nearestFirst(pois, Number(latitude), Number(longitude))
    return {adCode, cityCode, townCode, POIName: around[0]?.name, pois: around}
  },
  async poiSearch(keyword, city) {
    const searched = places.filter((place) => city === 'all' || place.city === city)
    // The keyword may span the joined province, city, district, address and name, but the returned
    // address leaves out the province.
    const found = searched.flatMap(({province, city, district, pois}) =>
      pois
        .filter(({name, address}) => (province + city + district + address + name).includes(keyword))
        .map((poi) => ({...poi, address: city + district + poi.address})),
    )
    // An empty keyword is contained in every text and would match all houses.
    return {pois: keyword ? found : []}
  },
  // The address must contain both the city and the house's name as listed. A street alone gives
  // undefined.
  async geocode(address) {
    const inCity = places.filter(({city}) => address.includes(city)).flatMap(({pois}) => pois)
    const house = inCity.find(({name}) => address.includes(name))
    return house && {latitude: house.latitude, longitude: house.longitude}
  },
}
