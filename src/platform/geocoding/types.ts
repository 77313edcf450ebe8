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

/** A place that the map service knows, such as a house or a shop ("point of interest"). */
export interface Poi {
  id: string
  uid: string
  name: string
  address: string
  latitude: number
  longitude: number
  /** The code of the district. It is empty if the phone's own geocoder has answered, which knows no codes. */
  adcode: string
}

/**
 * What is known about a point. Only the map service gives codes, and only the phone's own geocoder gives the address.
 */
export interface Surroundings extends Address {
  adCode?: string
  cityCode?: string
  townCode?: string
  POIName?: string
  formattedAddress?: string
  pois?: Poi[]
}

/**
 * The operations of the phone's map service. On a phone without that service its own geocoder answers, with one place
 * at most.
 */
export interface Geocoding {
  reGeocode(latitude: number | string, longitude: number | string): Promise<Address>
  reGeocodeByAmap(latitude: number | string, longitude: number | string): Promise<Surroundings>
  /** `city` is a city's name, or "all". */
  poiSearch(keyword: string, city: string): Promise<{pois?: Poi[]}>
  /** Finds an address by the phone's own geocoder. Undefined if that doesn't know the address. */
  geocode(address: string): Promise<Spot | undefined>
}
