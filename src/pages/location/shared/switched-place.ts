import {storage} from '@/platform/storage'
import {ifText} from '@/utils/json'
import {toSpot} from '@/utils/spot'
import {readStoredJson} from '@/utils/stored-json'

/** JSON: where the nearby stores are looked for, if not around the app's own place. It ends with that page. */
const KEY = 'switchLocation'

interface SwitchedPlace {
  longitude?: number
  latitude?: number
  name?: string
  /** Of its district. */
  adcode?: string
}

export const saveSwitchedPlace = (place: SwitchedPlace) => storage.set(KEY, JSON.stringify(place))

export const forgetSwitchedPlace = () => void storage.remove(KEY)

/** Nothing unless it can be used. */
export async function readSwitchedPlace() {
  const {latitude, longitude, name, adcode} = await readStoredJson<SwitchedPlace>(KEY, {})
  const spot = toSpot(latitude, longitude)
  return spot && {...spot, name: ifText(name), adcode: ifText(adcode)}
}
