import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {files} from '@/platform/files'
import {t} from '@/services/intl'

/** Saves the pictures in the phone's album, and then shows `done` or the reason of the failure. */
export async function savePictures(urls: string[], done: string) {
  try {
    for (const url of urls) await files.saveToAlbum(url)
    Toast.info(done)
  } catch (error) {
    const isDenied = error instanceof PlatformError && error.reason === 'denied'
    Toast.info(t(isDenied ? 'distribution.shareSheet.albumDenied' : 'item.share.saveFailed'))
  }
}
