import {files} from '../files'
import {getNativeModule} from '../native-module'

interface NativeCache {
  getCacheSize(): Promise<number | string>
  clearCache(): Promise<void>
}

const native = getNativeModule<NativeCache>('CacheModule')

/**
 * The size, in bytes, of what the app can download again. If the native module can't tell, only the downloaded files
 * count.
 */
export async function getCacheSize() {
  return Number(await (native?.getCacheSize ? native.getCacheSize() : files.getSize())) || 0
}

export async function clearCache() {
  await (native?.clearCache ? native.clearCache() : files.clear())
}
