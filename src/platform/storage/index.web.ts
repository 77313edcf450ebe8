import {storageOn} from './on-disk'

// Browsers can forbid `localStorage`, and then fail on the first touch.
export const storage = storageOn({
  read: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  write: async (pairs) => pairs.forEach(([key, text]) => localStorage.setItem(key, text)),
  remove: async (keys) => keys.forEach((key) => localStorage.removeItem(key)),
  getKeys: async () => Object.keys(localStorage),
})
