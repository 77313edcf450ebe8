import {storage} from '@/platform/storage'
import {readJson} from './json'

/** `readJson` for a key of the storage. A storage that fails gives the fallback too. */
export const readStoredJson = async <Value>(key: string, fallback: Value) =>
  readJson(await storage.get(key).catch(() => null), fallback)
