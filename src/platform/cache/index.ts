import {files} from '../files'
import {getNativeModule} from '../native-module'

interface NativeCache {
  getCacheSize(): Promise<number | string>
  clearCache(): Promise<void>
}

const native = getNativeModule<NativeCache>('CacheModule')

/** In bytes, what the app can fetch again. A build without a count of its own counts the downloaded files. */
export async function getCacheSize() {
  return Number(await (native?.getCacheSize ? native.getCacheSize() : files.getSize())) || 0
}

export async function clearCache() {
  await (native?.clearCache ? native.clearCache() : files.clear())
}
