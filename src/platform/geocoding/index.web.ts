import {nearestFirst, places} from './places'
import type {Geocoding} from './types'

export type {Address, Geocoding, Poi, Surroundings} from './types'

const nearest = (latitude: number | string, longitude: number | string) =>
  nearestFirst(places, Number(latitude), Number(longitude))[0]

export const geocoding: Geocoding = {
  async reGeocode(latitude, longitude) {
    const {country, province, city, cityCode, district, street, number} = nearest(latitude, longitude)
    return {country, province, city, citycode: cityCode, district, street, number}
  },
  async reGeocodeByAmap(latitude, longitude) {
    const {adCode, cityCode, townCode, pois} = nearest(latitude, longitude)
    const around = nearestFirst(pois, Number(latitude), Number(longitude))
    return {adCode, cityCode, townCode, POIName: around[0].name, pois: around}
  },
  async poiSearch(keyword, city) {
    const searched = places.filter((place) => city === 'all' || place.city === city)
    const found = searched.flatMap(({province, city, district, pois}) =>
      pois
        .filter(({name, address}) => (province + city + district + address + name).includes(keyword))
        .map((poi) => ({...poi, address: city + district + poi.address})),
    )
    return {pois: keyword ? found : []}
  },
  async geocode(address) {
    const inCity = places.filter(({city}) => address.includes(city)).flatMap(({pois}) => pois)
    const house = inCity.find(({name}) => address.includes(name))
    return house && {latitude: house.latitude, longitude: house.longitude}
  },
}
