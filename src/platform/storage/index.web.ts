import {keysOf} from './keys'
import {storageOn} from './on-disk'

const ofRun: readonly string[] = keysOf('run')

// Each tab of the browser runs the app by itself, so the keys of a run must not be shared with the other tabs. If a
// browser forbids these stores, even their names throw. So they are touched only when they are used.
const placeOf = (key: string) => (ofRun.includes(key) ? sessionStorage : localStorage)

export const storage = storageOn({
  read: async (keys) => keys.map((key) => [key, placeOf(key).getItem(key)]),
  write: async (pairs) => pairs.forEach(([key, text]) => placeOf(key).setItem(key, text)),
  remove: async (keys) => keys.forEach((key) => placeOf(key).removeItem(key)),
  getKeys: async () => [...Object.keys(localStorage), ...Object.keys(sessionStorage)],
})
