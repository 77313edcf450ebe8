import {startChannel} from '@/platform/channel'
import {uroraPhoneVerificationInit} from '@/services/one-click-login'

/** Starts what may learn who the person is. Only after they have agreed to the privacy terms. */
export async function initSdksAfterConsent() {
  await startChannel().catch(console.error)
  uroraPhoneVerificationInit()
}
