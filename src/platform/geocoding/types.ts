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

/** A place as the map service lists it. */
export interface Poi {
  id: string
  uid: string
  name: string
  address: string
  latitude: number
  longitude: number
  /** Code of its district. Empty from the phone's own geocoder, which knows no codes. */
  adcode: string
}

/** What is known about a point: codes from the map service, the address from the phone's own geocoder. */
export interface Surroundings extends Address {
  adCode?: string
  cityCode?: string
  townCode?: string
  POIName?: string
  formattedAddress?: string
  pois?: Poi[]
}

/** The operations of the phone's map service. Without it the phone's own geocoder answers, with one place at most. */
export interface Geocoding {
  reGeocode(latitude: number | string, longitude: number | string): Promise<Address>
  reGeocodeByAmap(latitude: number | string, longitude: number | string): Promise<Surroundings>
  /** The city's name, or "all". */
  poiSearch(keyword: string, city: string): Promise<{pois?: Poi[]}>
  /** Where an address lies, by the phone's own geocoder; nothing if it doesn't know. */
  geocode(address: string): Promise<Spot | undefined>
}
