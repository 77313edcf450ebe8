import {findAdvertisement} from '@/services/advertisement'
import {getFirstSteps} from '@/services/consent'

/** What the app shows before the tabs, if anything. */
export async function initialRouteName() {
  const {needsConsent, needsGuide, knowsVersion} = await getFirstSteps()
  if (needsConsent) return 'Privacy'
  if (needsGuide) return 'Guide'
  return knowsVersion && (await findAdvertisement()) ? 'Advertisement' : undefined
}
