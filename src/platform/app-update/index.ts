/*
 * Leads the person to a newer version of the app. A request with its configuration goes to the
 * native Android module if that exists, and otherwise the download address is opened as a link.
 * The variant with defaults fills in the configuration and then takes the same path.
 */
import {links} from '../links'
import {getNativeModule} from '../native-module'
import {system} from '../system'

interface Configure {
  forceUpdate: boolean
  silentDownload: boolean
  forceReDownload: boolean
  showDownloading: boolean
  showNotification: boolean
  showDownloadFailed: boolean
  directDownload: boolean
  useInternalStorage: boolean
}

interface Update {
  downloadUrl: string
  customNotification?: object
  isJumpToBrowser?: boolean
}

interface NativeUpdate {
  gotAppUpdatePager(configure: Configure, downloadUrl: string, customNotification?: object): void
}

const native = getNativeModule<NativeUpdate>('KAVXAppUpdateModule')

/** False in the browser, where a reload brings the newest version. */
export const canUpdate = () => !system.isBrowser

export async function gotAppUpdatePager(update: Update & {configure: Configure}) {
  const {configure, downloadUrl, customNotification, isJumpToBrowser} = update
  // An iPhone, a missing native method and `isJumpToBrowser` all end at the link below. The native
  // method returns nothing, so this promise resolves when the update has been handed over, not
  // when it is installed.
  if (!isJumpToBrowser && system.isAndroid && native?.gotAppUpdatePager) {
    native.gotAppUpdatePager(configure, downloadUrl, customNotification)
    return
  }
  // Without an address nothing happens. A link that can't be opened is only logged, so the
  // caller's promise still resolves.
  if (downloadUrl) await links.open(downloadUrl).catch((error) => console.error('An error occurred', error))
}

export function gotAppUpdatePagerDefault(options: Update & {isUpdateInNotify?: boolean; useInternalStorage?: boolean}) {
  // Progress shows in one place only: with `isUpdateInNotify` true, `showNotification` is true and
  // `showDownloading` false, and without it the other way round.
  const {isUpdateInNotify = false, useInternalStorage = false, customNotification, ...update} = options
  return gotAppUpdatePager({
    ...update,
    customNotification: isUpdateInNotify ? customNotification : undefined,
    configure: {
      forceUpdate: false,
      silentDownload: false,
      forceReDownload: false,
      showDownloading: !isUpdateInNotify,
      showNotification: isUpdateInNotify,
      showDownloadFailed: true,
      directDownload: true,
      useInternalStorage,
    },
  })
}
