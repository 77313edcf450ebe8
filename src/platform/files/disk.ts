/*
 * Keeps downloaded files in a folder of the phone's cache directory. The paths that callers hold
 * have no scheme, so it is cut off when a file is written and put back whenever a path comes in.
 */
import {Directory, File, Paths} from 'expo-file-system'
import type {Disk} from './types'

const folder = new Directory(Paths.cache, 'downloads')

const SCHEME = 'file://'
const fileAt = (path: string) => new File(SCHEME + path)

export const disk: Disk = {
  async write(name, content) {
    // Made anew at each write, because `clear` deletes the folder itself. An existing folder is no
    // error.
    folder.create({intermediates: true, idempotent: true})
    const file = new File(folder, name)
    try {
      await file.write(content)
    } catch (error) {
      // A write that stops halfway may leave a part of the file.
      if (file.exists) file.delete()
      throw error
    }
    return file.uri.slice(SCHEME.length)
  },
  async getUri(path) {
    const file = fileAt(path)
    return file.exists ? file.uri : null
  },
  getMd5: (path) => fileAt(path).digest('MD5'),
  async remove(path) {
    const file = fileAt(path)
    if (file.exists) file.delete()
  },
  async addToAlbum(path) {
    const {Asset} = await import('expo-media-library')
    await Asset.create(SCHEME + path)
  },
  getSize: async () => (folder.exists ? (folder.size ?? 0) : 0),
  async clear() {
    if (folder.exists) folder.delete()
  },
}
