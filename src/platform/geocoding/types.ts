import type {Spot} from '../map-view/types'

export interface Address {
  country?: string
  province?: string
  city?: string
  citycode?: string
  district?: string
  street?: string
  number?: string
}

export interface Poi {
  id: string
  uid: string
  name: string
  address: string
  latitude: number
  longitude: number
  /** Empty if the phone's own geocoder has answered, which knows no codes. */
  adcode: string
}

/** Only the map service gives codes, and only the phone's own geocoder gives `formattedAddress`. */
export interface Surroundings extends Address {
  adCode?: string
  cityCode?: string
  townCode?: string
  POIName?: string
  formattedAddress?: string
  pois?: Poi[]
}

/**
 * The phone's map service answers. Where that is missing, and always for `geocode`, the phone's own geocoder does, with
 * one place at most.
 */
export interface Geocoding {
  reGeocode(latitude: number | string, longitude: number | string): Promise<Address>
  reGeocodeByAmap(latitude: number | string, longitude: number | string): Promise<Surroundings>
  /** `city` is a city's name, or "all". */
  poiSearch(keyword: string, city: string): Promise<{pois?: Poi[]}>
  geocode(address: string): Promise<Spot | undefined>
}
