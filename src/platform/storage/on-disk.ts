/*
 * Puts a memory in front of a disk, so that a disk that fails is logged but doesn't disturb the
 * caller. Each change enters `ahead` before the disk is asked, and reads prefer `ahead`, so a new
 * text counts at once. What the disk refuses stays there until the app ends.
 */
import {keysOf} from './keys'
import type {Disk, Storage} from './types'

type Change = readonly (readonly [key: string, text: string | null])[]

async function attempt<Result>(work: () => Promise<Result>) {
  try {
    // The object around the result makes a success truthy even when `work` returns nothing.
    // `change` relies on that.
    return {result: await work()}
  } catch (error) {
    console.warn(error)
    return undefined
  }
}

export function storageOn(disk: Disk): Storage {
  /** Changes that the disk hasn't taken yet, or has refused. Null stands for a removed text. */
  const ahead = new Map<string, string | null>()

  async function change(texts: Change, work: () => Promise<void>) {
    for (const [key, text] of texts) ahead.set(key, text)
    if (!(await attempt(work))) return
    // A newer change may have come meanwhile. If "b" was set while "a" was being written, "b" must
    // stay until its own write succeeds.
    for (const [key, text] of texts) if (ahead.get(key) === text) ahead.delete(key)
  }

  const getMultiple: Storage['getMultiple'] = async (keys) => {
    const stored = new Map((await attempt(() => disk.read(keys)))?.result)
    // `has` decides here, because null in `ahead` is a removal and must hide a text that the disk
    // still holds.
    return keys.map((key) => [key, (ahead.has(key) ? ahead.get(key) : stored.get(key)) ?? null])
  }
  async function getKeys() {
    const keys = new Set((await attempt(disk.getKeys))?.result)
    for (const [key, text] of ahead) keys[text === null ? 'delete' : 'add'](key)
    return [...keys]
  }
  const setMultiple: Storage['setMultiple'] = (pairs) => change(pairs, () => disk.write(pairs))
  const removeAll = (keys: readonly string[]) =>
    change(
      keys.map((key) => [key, null]),
      () => disk.remove(keys),
    )

  return {
    get: async (key) => (await getMultiple([key]))[0]![1],
    set: (key, text) => setMultiple([[key, text]]),
    remove: (key) => removeAll([key]),
    clearStorage: async () => removeAll(await getKeys()),
    getKeys,
    getMultiple,
    setMultiple,
    removeMultiple: removeAll,
    forget: (...keepers) => removeAll(keysOf(...keepers)),
  }
}
