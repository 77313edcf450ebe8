import {getApiBasicMobileAppStartup} from '@/api/basic/app'
import {withHttps} from '@/platform/own-endpoints'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {readStoredJson} from '@/utils/stored-json'
import {FileManager} from './file-manager'

export {FileManager}

/** The event that the advertisement's page sends when it is over or was skipped. */
export const ADVERTISEMENT_EVENT_KEY = '_SKIP_ADVERTISEMENT_EVENT'

const STORED_ADVERTISEMENT = 'advertisement'

interface Advertisement {
  startUpURL?: string
  startUpImage: string
  /** The operator has taken the advertisement down. It is shown once more, and then deleted. */
  delete?: boolean
}

const readAdvertisement = () => readStoredJson<Advertisement | null>(STORED_ADVERTISEMENT, null)
const store = (advertisement: Advertisement) => storage.set(STORED_ADVERTISEMENT, JSON.stringify(advertisement))

async function fetchAdvertisement() {
  const answer = await getApiBasicMobileAppStartup({type: system.os.toUpperCase()}, {quiet: true})
  const last = await readAdvertisement()
  if (!answer?.image) {
    if (last && !last.delete) await store({...last, delete: true})
    return
  }
  const startUpImage = withHttps(answer.image)
  // Without its picture, the advertisement would be three blank seconds.
  if (!(await FileManager.prefetch(startUpImage))) return
  await store({startUpURL: answer.url, startUpImage})
  // This start may still show the last picture. The next start deletes it.
  await FileManager.keepOnly([startUpImage, last?.startUpImage])
}

export const prepareAdvertisement = () => fetchAdvertisement().catch(() => {})

/** The advertisement for this start, or null. `picture` is the downloaded file. */
export async function findAdvertisement() {
  const advertisement = await readAdvertisement()
  const picture = advertisement && (await FileManager.queryCache(advertisement.startUpImage))
  return picture ? {...advertisement, picture} : null
}

/**
 * Like `findAdvertisement`, for the page that shows it. An advertisement that the operator has taken down is deleted
 * here.
 */
export async function takeAdvertisement() {
  const found = await findAdvertisement()
  if (found?.delete) await storage.remove(STORED_ADVERTISEMENT)
  return found
}
