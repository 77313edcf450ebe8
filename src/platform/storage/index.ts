import AsyncStorage from '@react-native-async-storage/async-storage'
import {storageOn} from './on-disk'

export const storage = storageOn({
  read: (keys) => AsyncStorage.multiGet(keys), // `getItem` would return null for a stored empty text.
  write: (pairs) => AsyncStorage.multiSet(pairs.map(([key, text]) => [key, text])),
  remove: (keys) => AsyncStorage.multiRemove([...keys]),
  getKeys: () => AsyncStorage.getAllKeys(),
})
