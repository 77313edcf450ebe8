import type {Spot} from '@/platform/map-view/types'
import {toSpot} from '@/utils/spot'

export interface Place extends Spot {
  name: string
  /** The district's code. */
  adcode: string
}

/** Returns nothing for a place without a name or a position. */
export function readPlace({name, latitude, longitude, adcode = ''}: Partial<Place> = {}): Place | undefined {
  const spot = toSpot(latitude, longitude)
  return name && spot ? {name, ...spot, adcode} : undefined
}
