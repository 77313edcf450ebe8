import {PlatformError, withReason} from '../error'
import {mayLoadByItself, withHttps} from '../own-endpoints'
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

async function download(url: string) {
  if (!mayLoadByItself(url)) return {status: 403}
  const response = await fetch(withHttps(url))
  const {status, ok, headers} = response
  if (!ok) return {status}
  // The file is written only after the whole answer has come, so a broken connection leaves no half file.
  const content = await response.arrayBuffer()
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
