import {storage} from '@/platform/storage'

/** A record kept as JSON. One that can't be read counts as absent. */
export async function readRecord<Stored extends object>(key: string): Promise<Stored | null> {
  try {
    return JSON.parse((await storage.get(key)) ?? 'null')
  } catch {
    return null
  }
}
