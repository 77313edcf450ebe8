import type {Spot} from '@/platform/map-view/types'
import {readJson} from '@/utils/json'
import {toSpot} from '@/utils/spot'

/** A place on the map. */
export interface Place extends Spot {
  name: string
  /** Of its district. */
  adcode: string
}

/** Any text can stand in a link: what is no place counts as none. */
export function readPlace(json?: string): Place | undefined {
  const {name, latitude, longitude, adcode} = readJson<Partial<Record<keyof Place, unknown>>>(json, {})
  const spot = toSpot(latitude, longitude)
  return typeof name === 'string' && spot ? {name, ...spot, adcode: String(adcode ?? '')} : undefined
}
