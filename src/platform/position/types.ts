/** A phone without the map service's native module knows only the coordinates. */
export interface LocatedPlace {
  latitude: number
  longitude: number
  formattedAddress?: string
  POIName?: string
  country?: string
  province?: string
  city?: string
  cityCode?: string
  district?: string
  adCode?: string
  street?: string
  number?: string
}

export interface Position {
  /** Asks for the permission if need be. When the person refuses, the reason is "denied". */
  locate(): Promise<LocatedPlace>
}
