import {getApiBasicMobileAppStartup} from '@/api/basic/app'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {readStoredJson} from '@/utils/stored-json'
import {FileManager} from './file-manager'

export {FileManager}

/** Emitted to the phone's side when the advertisement has run out or was skipped. */
export const ADVERTISEMENT_EVENT_KEY = '_SKIP_ADVERTISEMENT_EVENT'

const STORED_ADVERTISEMENT = 'advertisement'

interface Advertisement {
  /** Where a press leads. */
  startUpURL?: string
  /** The picture's address. */
  startUpImage: string
  /** The operator has taken it down: it shows once more. */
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
  const startUpImage = answer.image.startsWith('http') ? answer.image : `https:${answer.image}`
  // A record without its picture would show three blank seconds.
  if (!(await FileManager.prefetch(startUpImage))) return
  await store({startUpURL: answer.url, startUpImage})
  // This start may be showing the last picture right now: it goes when the next start finds nothing newer.
  await FileManager.keepOnly([startUpImage, last?.startUpImage])
}

/** Makes ready what the next start shows first. A failure leaves things as they are. */
export const prepareAdvertisement = () => fetchAdvertisement().catch(() => {})

/** What this start shows, or null. `picture` is the downloaded file. */
export async function findAdvertisement() {
  const advertisement = await readAdvertisement()
  const picture = advertisement && (await FileManager.queryCache(advertisement.startUpImage))
  return picture ? {...advertisement, picture} : null
}

/** The same for the page that shows it: what the operator has taken down is forgotten now. */
export async function takeAdvertisement() {
  const found = await findAdvertisement()
  if (found?.delete) await storage.remove(STORED_ADVERTISEMENT)
  return found
}
