import {withTimeout} from 'es-toolkit/promise/withTimeout'
import {PlatformError, withReason} from '../error'
import {loadedAddress, mayLoadByItself} from '../own-endpoints'
import {permissions} from '../permissions'
import {disk} from './disk'
import type {Files} from './types'

/**
 * A name that no other download has. Photo albums recognise a picture by the name's extension. The address may have none,
 * or a wrong one such as ".php".
 */
export function newName(url: string, type: string) {
  const path = url.replace(/^(\w+:)?\/\/[^/]+/, '').split(/[?#]/)[0]
  const [, extension] = /^image\/(?!x-|vnd)(\w+)/i.exec(type) ?? /\.([a-z\d]{1,5})$/i.exec(path) ?? []
  const name = Date.now().toString(36) + Math.random().toString(36).slice(2, 10)
  return extension ? `${name}.${extension}` : name
}

/** As long as the backend's answers may take. */
const PATIENCE_MS = 60_000

async function download(url: string) {
  if (!mayLoadByItself(url)) return {status: 403}
  const stop = new AbortController()
  const load = async () => {
    const response = await fetch(loadedAddress(url), {signal: stop.signal})
    return {response, content: response.ok && (await response.arrayBuffer())}
  }
  const {response, content} = await withTimeout(load, PATIENCE_MS).finally(() => stop.abort())
  const {status, headers} = response
  if (!content) return {status}
  // The file is written only after the whole answer has come, so a broken connection leaves no half file.
  const type = headers.get('content-type') ?? ''
  return {status, path: await disk.write(newName(url, type), content, type)}
}

export const files: Files = {
  ...disk,
  download: (url) => withReason(download(url)),
  async saveToAlbum(url) {
    if (!(await permissions.request('storage'))) throw new PlatformError('denied')
    const {status, path} = await files.download(url)
    if (!path) throw new PlatformError('failed', `The picture's server answered ${status}`)
    try {
      await withReason(disk.addToAlbum(path))
    } finally {
      await disk.remove(path)
    }
  },
}
