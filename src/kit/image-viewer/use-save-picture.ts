import {completeSource} from '@/kit/image'
import {getComponentLocale} from '@/kit/locale'
import {Toast} from '@/kit/toast'
import {files} from '@/platform/files'

/** Saves a picture to the phone's album, and shows whether that has worked. */
export function useSavePicture() {
  const {saved, notSaved} = getComponentLocale({}, 'ImageViewer')
  return (url: string) =>
    files.saveToAlbum(completeSource({uri: url}).uri).then(
      () => Toast.success(saved),
      () => Toast.fail(notSaved),
    )
}
