/*
 * Saves a picture to the album and shows a toast for either outcome, so a failed save doesn't
 * reject the returned promise.
 */
import {getComponentLocale} from '@/kit/locale'
import {Toast} from '@/kit/toast'
import {files} from '@/platform/files'

export function useSavePicture() {
  const {saved, notSaved} = getComponentLocale({}, 'ImageViewer')
  return (url: string) =>
    files.saveToAlbum(url).then(
      () => Toast.success(saved),
      () => Toast.fail(notSaved),
    )
}
