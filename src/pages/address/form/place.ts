import type {Spot} from '@/platform/map-view/types'
import {toSpot} from '@/utils/spot'

/** A place on the map. */
export interface Place extends Spot {
  name: string
  /** Of its district. */
  adcode: string
}

/** What has no name, or lies nowhere, is no place. */
export function readPlace({name, latitude, longitude, adcode = ''}: Partial<Place> = {}): Place | undefined {
  const spot = toSpot(latitude, longitude)
  return name && spot ? {name, ...spot, adcode} : undefined
}
