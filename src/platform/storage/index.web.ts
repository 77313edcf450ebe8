import {storageOn} from './on-disk'

// If a browser forbids `localStorage`, even its name throws. So it is touched only inside of these functions.
export const storage = storageOn({
  read: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  write: async (pairs) => pairs.forEach(([key, text]) => localStorage.setItem(key, text)),
  remove: async (keys) => keys.forEach((key) => localStorage.removeItem(key)),
  getKeys: async () => Object.keys(localStorage),
})
