import {findAdvertisement} from '@/services/advertisement'
import {getFirstSteps} from '@/services/consent'

/** The screen that the app shows before its tabs. Undefined if there is none. */
export async function initialRouteName() {
  const {needsConsent, needsGuide, knowsVersion} = await getFirstSteps()
  if (needsConsent) return 'Privacy'
  if (needsGuide) return 'Guide'
  return knowsVersion && (await findAdvertisement()) ? 'Advertisement' : undefined
}
