import {storage} from '@/platform/storage'
import {readJson} from '@/utils/json'

/** A record kept as JSON. One that can't be read counts as absent. */
export const readRecord = async <Stored extends object>(key: string) =>
  readJson<Stored | null>(await storage.get(key).catch(() => null), null)
