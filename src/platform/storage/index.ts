import AsyncStorage from '@react-native-async-storage/async-storage'
import {withReason} from '../error'
import type {Storage} from './types'

// One way to read for all: the library's `getItem` takes a stored empty text for an absent one.
const getMultiple = async (keys: readonly string[]) => {
  const pairs = await withReason(AsyncStorage.multiGet(keys))
  return pairs.map(([key, text]): [string, string | null] => [key, text ?? null])
}

export const storage: Storage = {
  get: async (key) => (await getMultiple([key]))[0][1],
  set: (key, text) => withReason(AsyncStorage.setItem(key, text)),
  remove: (key) => withReason(AsyncStorage.removeItem(key)),
  clearStorage: () => withReason(AsyncStorage.clear()),
  getKeys: () => withReason(AsyncStorage.getAllKeys()),
  getMultiple,
  setMultiple: (pairs) => withReason(AsyncStorage.multiSet(pairs)),
  removeMultiple: (keys) => withReason(AsyncStorage.multiRemove(keys)),
}
