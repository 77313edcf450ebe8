import {partition} from 'es-toolkit/array/partition'
import {files} from '@/platform/files'
import {storage} from '@/platform/storage'
import {readStoredJson} from '@/utils/stored-json'

const STORED_FILES = 'FILE_MANAGER_STORAGE_KEY'

type FileMap = Record<string, {hash: string; path: string}>

let manager: FileMap | null = null

const getManager = async () => (manager ??= await readStoredJson<FileMap>(STORED_FILES, {}))

async function save(next: FileMap) {
  manager = next
  await storage.set(STORED_FILES, JSON.stringify(next))
}

/** Keeps pictures on the phone that the start shows before the network answers. */
export const FileManager = {
  /** The file's address for a picture view, or null if it was never downloaded or is gone. */
  async queryCache(url: string) {
    const file = (await getManager())[url]
    // The app's start waits for this, so a file that can't be looked up must not stop it.
    return file ? files.getUri(file.path).catch(() => null) : null
  },
  async prefetch(url: string) {
    if (await FileManager.queryCache(url)) return true
    const {path} = await files.download(url)
    if (!path) return false
    await save({...(await getManager()), [url]: {hash: await files.getMd5(path), path}})
    return true
  },
  async keepOnly(urls: (string | undefined)[]) {
    const [kept, dropped] = partition(Object.entries(await getManager()), ([url]) => urls.includes(url))
    if (!dropped.length) return
    await save(Object.fromEntries(kept))
    await Promise.all(dropped.map(([, {path}]) => files.remove(path)))
  },
}
