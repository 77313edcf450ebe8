import {storage} from '@/platform/storage'
import {ifText} from '@/utils/json'
import {toSpot} from '@/utils/spot'
import {readStoredJson} from '@/utils/stored-json'

/**
 * Stores, as JSON, the place that was chosen for the page of nearby stores alone. It is removed when that page closes.
 */
const KEY = 'switchLocation'

interface SwitchedPlace {
  longitude?: number
  latitude?: number
  name?: string
  adcode?: string
}

export const saveSwitchedPlace = (place: SwitchedPlace) => storage.set(KEY, JSON.stringify(place))

export const forgetSwitchedPlace = () => void storage.remove(KEY)

export async function readSwitchedPlace() {
  const {latitude, longitude, name, adcode} = await readStoredJson<SwitchedPlace>(KEY, {})
  const spot = toSpot(latitude, longitude)
  return spot && {...spot, name: ifText(name), adcode: ifText(adcode)}
}
