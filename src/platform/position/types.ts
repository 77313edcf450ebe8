/** Only the map service's native module gives more than the coordinates. */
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
  /** False in a browser without the sandbox. There `locate` always fails. */
  canLocate: boolean
  /** If the person refuses the permission, it rejects with the reason "denied". */
  locate(): Promise<LocatedPlace>
}
