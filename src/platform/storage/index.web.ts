import {withReason} from '../error'
import type {Storage} from './types'

// Browsers can forbid it, and then fail on the first touch.
function findDisk() {
  try {
    return window.localStorage
  } catch {
    return null
  }
}

const disk = findDisk()
/** Without a disk the app remembers until its page is closed. */
const memory = new Map<string, string>()

const get = async (key: string) => (disk ? disk.getItem(key) : memory.get(key)) ?? null

async function write(key: string, text: string) {
  if (disk) disk.setItem(key, text)
  else memory.set(key, text)
}

async function remove(key: string) {
  if (disk) disk.removeItem(key)
  else memory.delete(key)
}

const getKeys = async () => (disk ? Object.keys(disk) : [...memory.keys()])

const removeMultiple = async (keys: readonly string[]) => void (await Promise.all(keys.map(remove)))

export const storage: Storage = {
  get,
  set: (key, text) => withReason(write(key, text)), // fails when the browser's few megabytes are full
  remove,
  clearStorage: async () => removeMultiple(await getKeys()),
  getKeys,
  getMultiple: (keys) => Promise.all(keys.map(async (key): Promise<[string, string | null]> => [key, await get(key)])),
  setMultiple: async (pairs) => void (await withReason(Promise.all(pairs.map(([key, text]) => write(key, text))))),
  removeMultiple,
}
