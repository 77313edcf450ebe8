import {startChannel} from '@/platform/channel'
import {prepareOneClickLogin} from '@/services/one-click-login'

/**
 * Starts the libraries that may learn who the person is. Call it only after the person has agreed to the privacy terms.
 */
export async function initSdksAfterConsent() {
  await startChannel().catch(console.error)
  prepareOneClickLogin()
}
