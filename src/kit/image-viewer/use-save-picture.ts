import {completeSource} from '@/kit/image'
import {getComponentLocale} from '@/kit/locale'
import {Toast} from '@/kit/toast'
import {files} from '@/platform/files'

export function useSavePicture() {
  const {saved, notSaved} = getComponentLocale({}, 'ImageViewer')
  return (url: string) =>
    // The download checks the address itself.
    files.saveToAlbum(completeSource({uri: url}, true).uri).then(
      () => Toast.success(saved),
      () => Toast.fail(notSaved),
    )
}
