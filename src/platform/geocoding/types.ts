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
  /** Code of its district. */
  adcode: string
}

/** What the map service knows about a point. */
export interface Surroundings {
  adCode?: string
  cityCode?: string
  townCode?: string
  POIName?: string
  pois?: Poi[]
}

/** The operations of the phone's map service. Without it, only `reGeocode` has an answer: the phone's own. */
export interface Geocoding {
  reGeocode(latitude: number | string, longitude: number | string): Promise<Address>
  reGeocodeByAmap(latitude: number | string, longitude: number | string): Promise<Surroundings>
  /** The city's name, or "all". */
  poiSearch(keyword: string, city: string): Promise<{pois?: Poi[]}>
}
