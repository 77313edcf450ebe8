/*
 * Keeps downloaded files in the browser's cache storage, or in memory where that can't be used.
 * Reading looks in the cache first and then in memory, so callers needn't know where a file went.
 * Paths such as "/downloads/a.png" serve as the keys of both.
 */
import {PlatformError} from '../error'
import type {Disk} from './types'

const FOLDER = 'downloads'

/** Null on pages without a cache, such as one that another device has opened over plain http. */
async function openCache() {
  try {
    return await caches.open(FOLDER)
  } catch {
    return null
  }
}

/**
 * Lasts only until the page is loaded again, unlike the cache.
 */
const memory = new Map<string, Blob>()

async function find(path: string) {
  const answer = await (await openCache())?.match(path)
  return answer ? answer.blob() : memory.get(path)
}

async function read(path: string) {
  const file = await find(path)
  if (!file) throw new PlatformError('failed', `No file ${path}`)
  return file
}

/**
 * The object URL made for each path, so that asking again gives the same address and doesn't read
 * the file again.
 */
const uris = new Map<string, string>()

export const disk: Disk = {
  async write(name, content, type) {
    const path = `/${FOLDER}/${name}`
    const file = new Blob([content], {type})
    const cache = await openCache()
    // The cache can refuse a file, for example when the storage is full. The file then goes to
    // memory, and the write still succeeds.
    if (cache) await cache.put(path, new Response(file)).catch(() => memory.set(path, file))
    else memory.set(path, file)
    return path
  },
  async getUri(path) {
    // An address that was already made needs no search. If the file isn't found, nothing is
    // stored, and the answer is null.
    const file = uris.has(path) ? null : await find(path)
    if (file) uris.set(path, URL.createObjectURL(file))
    return uris.get(path) ?? null
  },
  async getMd5(path) {
    const {md5} = await import('js-md5')
    return md5(await (await read(path)).arrayBuffer())
  },
  async remove(path) {
    uris.delete(path)
    memory.delete(path)
    await (await openCache())?.delete(path)
  },
  async addToAlbum(path) {
    const link = document.createElement('a')
    link.href = URL.createObjectURL(await read(path))
    link.download = path.split('/').pop() ?? ''
    link.click()
  },
  async getSize() {
    // Without an argument `matchAll` gives every answer in the cache. Files in memory are added,
    // since both places can be in use at once.
    const answers = (await (await openCache())?.matchAll()) ?? []
    const files = [...memory.values(), ...(await Promise.all(answers.map((answer) => answer.blob())))]
    return files.reduce((sum, {size}) => sum + size, 0)
  },
  async clear() {
    uris.clear()
    memory.clear()
    // Where the cache can't be opened, deleting it could throw too, so this is skipped.
    if (await openCache()) await caches.delete(FOLDER)
  },
}
